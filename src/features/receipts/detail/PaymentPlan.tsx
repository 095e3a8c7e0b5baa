/*
 * Draws a payment history as a cash section and a credit section, each left out when it has no
 * rows. `cashRows` and `creditGroups` do the filtering, the same functions that `hasAnyPayment`
 * counts with, so a history that passes that check gives at least one section here.
 */
import { Fragment } from 'react';

import { AppText, FormSection } from '@/design';

import { cashRows, creditGroups, type PaymentHistory } from './paymentHistory';
import { PaymentRow } from './PaymentRow';

/**
 * Titles and the opening sentence come from the server, with fixed texts for null. Credit has one
 * more level than cash: each group prints its own title above its rows.
 */
export function PaymentPlan({ history }: { history: PaymentHistory }) {
  const cash = cashRows(history.cash);
  const groups = creditGroups(history);
  return (
    <>
      <AppText tone="secondary">
        {history.description ?? 'روش پرداختی که از سمت مشتری انتخاب شده است، به شرح زیر است:'}
      </AppText>
      {cash.length > 0 && (
        <FormSection title={history.cash?.title ?? 'پرداخت نقدی'}>
          {cash.map((item, place) => (
            <PaymentRow key={place} item={item} />
          ))}
        </FormSection>
      )}
      {groups.length > 0 && (
        <FormSection title={history.credit?.title ?? 'پرداخت اعتباری'}>
          {groups.map(({ title, list }, groupPlace) => (
            <Fragment key={groupPlace}>
              <AppText variant="label" tone="secondary">
                {title}
              </AppText>
              {list.map((item, place) => (
                <PaymentRow key={place} item={item} />
              ))}
            </Fragment>
          ))}
        </FormSection>
      )}
    </>
  );
}
