/*
 * Lays out the credit share: a summary, then one collapsible card per month with its cheques and,
 * where deferral is allowed, the option to go without a cheque. The summary leaves out deferred
 * months: if 600 is unpaid and a month with 300 of it is deferred, it shows 300.
 */
import { toPersianDigits } from '@/core/format/digits';
import { formatCode, formatMoney, rialText } from '@/core/format/money';
import { CollapsibleCard } from '@/design';

import type { InvoiceToPay, Share } from '../records';
import { creditRemainOf, effectiveRemain } from '../rules';
import { ChequeSection } from '../sections/ChequeSection';
import { NoChequeSection } from '../sections/NoChequeSection';
import { ShareSummary } from './ShareSummary';

interface CreditShareCardsProps {
  invoice: InvoiceToPay;
  credit: Share;
  canDefer: boolean;
}

export function CreditShareCards({ invoice, credit, canDefer }: CreditShareCardsProps) {
  // Sorts a copy, because sorting in place would reorder the list inside the header that was
  // passed in. A month without a period counts as 0 and comes first.
  const months = [...credit.list].sort((one, other) => (one.period ?? 0) - (other.period ?? 0));
  return (
    <>
      <ShareSummary title="پرداخت اعتباری" amount={credit.amount} remain={creditRemainOf(credit)} />
      {months.map((month, place) => {
        // Payments are registered under the month's own id. In a deferred month the subtitle shows
        // 0 left, but the cheque section still gets the raw remainder.
        const target = { ...invoice, orderPaymentId: month.orderPaymentId };
        return (
          <CollapsibleCard
            key={month.orderPaymentId}
            testID={`payment-credit-month-${place}`}
            title={`ماه ${toPersianDigits(place + 1)} — ${rialText(month.amount)}`}
            subtitle={`باقیمانده: ${formatMoney(effectiveRemain(month))} · سررسید: ${formatCode(month.paymentDate)}`}
            defaultExpanded={place === 0}
          >
            <ChequeSection
              target={target}
              remain={month.remain}
              payments={month.paymentDetailList}
              withDate={false}
            />
            {canDefer && <NoChequeSection target={target} month={month} />}
          </CollapsibleCard>
        );
      })}
    </>
  );
}
