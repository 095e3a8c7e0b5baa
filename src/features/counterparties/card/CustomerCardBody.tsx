/*
 * Puts a counterparty's card together from two reads, a summary and the details, which
 * useCustomerCard offers along with one combined card. The period and role are kept here and
 * passed into that hook, so a choice in the filter bar changes what is read. Each read has its own
 * error message and retry button, which lets the sections of one stay in view when the other
 * fails.
 */
import { useState } from 'react';

import { useToday } from '@/core/device/useToday';
import { ErrorState, Screen, Skeleton } from '@/design';
import { Answer, BeingRenewed, usePullToRefresh } from '@/patterns';

import { CustomerCardFilterBar } from './CustomerCardFilterBar';
import { CustomerCardOpenInvoicesCard } from './invoices/CustomerCardOpenInvoicesCard';
import { CustomerCardLedgerCard } from './ledger/CustomerCardLedgerCard';
import { statementRoleOptionsOf } from './ledger/rules';
import { datesOf, FISCAL_PERIOD, rangeOfDates } from './period';
import { ROLE } from './records';
import { CARD_FAILURE_TEXT, cardNameOf } from './rules';
import { CounterpartyRolesCard } from './sections/CounterpartyRolesCard';
import { CustomerCardAgingCard } from './sections/CustomerCardAgingCard';
import { CustomerCardCreditCard } from './sections/CustomerCardCreditCard';
import { CustomerCardFinancialCard } from './sections/CustomerCardFinancialCard';
import { CustomerCardHeaderCard } from './sections/CustomerCardHeaderCard';
import { CustomerCardPerformanceCard } from './sections/CustomerCardPerformanceCard';
import { useCustomerCard } from './useCustomerCard';

interface CustomerCardBodyProps {
  detailId: string;
  /** The name in the list, shown if the card has none. */
  listedName: string;
}

export function CustomerCardBody({ detailId, listedName }: CustomerCardBodyProps) {
  // Holds the chosen period and not its dates. Those are worked out on each render from the choice
  // and today's date, so they can move on when the day changes.
  const [period, setPeriod] = useState(FISCAL_PERIOD);
  // Typed as a plain number, because the options in the filter bar come from the counterparty's
  // own roles and the choice isn't limited to the customer role it starts with.
  const [role, setRole] = useState<number>(ROLE.customer);
  const { card, summary, details, hasSummaryFailed, hasDetailsFailed, areDetailsPending } = useCustomerCard(
    detailId,
    rangeOfDates(datesOf(period, useToday())),
    role,
  );
  // Takes both reads, so that pulling the screen down concerns the whole card and not just one
  // half.
  const pull = usePullToRefresh(summary, details);

  // The financial, credit and later sections sit in BeingRenewed, which learns from
  // isPlaceholderData that the details shown aren't yet those of the current choice. The header,
  // the filter bar and the roles stay outside it. Performance has a skeleton of its own, while
  // aging, open invoices and the ledger share the one at the end. Once the details are no longer
  // pending, a part that is missing simply leaves no trace, so a new section needs the same check
  // before it is drawn.
  return (
    <Screen testID="screen-customer-card" insetTop={false} {...pull}>
      <Answer
        read={card}
        heights={[120, 220, 320]}
        failureText={CARD_FAILURE_TEXT}
        errorTestID="customer-card-error"
      >
        {({ header, counterparty, financial, credit, performance, aging, openInvoices, statement }) => (
          <>
            <CustomerCardHeaderCard
              name={cardNameOf(header, listedName)}
              header={header}
              isPending={areDetailsPending}
            />
            <CustomerCardFilterBar
              period={period}
              onPeriodChange={setPeriod}
              roleOptions={statementRoleOptionsOf(counterparty?.roles)}
              role={role}
              onRoleChange={setRole}
            />
            {hasSummaryFailed && (
              <ErrorState
                testID="customer-card-summary-error"
                message="وضعیت کلی و بُعدهای طرف مقابل بارگذاری نشد."
                retrying={summary.isFetching}
                onRetry={() => void summary.refetch()}
              />
            )}
            {counterparty && <CounterpartyRolesCard roles={counterparty.roles} />}
            <BeingRenewed testID="customer-card-details" isRenewing={details.isPlaceholderData}>
              <CustomerCardFinancialCard
                counterparty={counterparty}
                financial={financial}
                credit={credit}
                isPending={areDetailsPending}
              />
              {performance ? (
                <CustomerCardPerformanceCard performance={performance} />
              ) : (
                areDetailsPending && <Skeleton height={180} />
              )}
              <CustomerCardCreditCard credit={credit} isPending={areDetailsPending} />
              {hasDetailsFailed && (
                <ErrorState
                  testID="customer-card-details-error"
                  message="بدهی‌ها، عملکرد و گردش حساب بارگذاری نشد."
                  retrying={details.isFetching}
                  onRetry={() => void details.refetch()}
                />
              )}
              {aging && <CustomerCardAgingCard aging={aging} />}
              {openInvoices && <CustomerCardOpenInvoicesCard invoices={openInvoices} />}
              {statement && <CustomerCardLedgerCard statement={statement} />}
              {areDetailsPending && <Skeleton height={220} />}
            </BeingRenewed>
          </>
        )}
      </Answer>
    </Screen>
  );
}
