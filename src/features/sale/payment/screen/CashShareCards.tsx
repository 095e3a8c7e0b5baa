/*
 * Lays out the cash share of an invoice: a summary, then a collapsible card for deferral, cash
 * box, card terminal, transfer and cheque. All sections write to the share's single instalment,
 * whose id is put into the common `target`. The saved rows of that instalment are split by payment
 * type, and each section gets its own rows along with the remainder. Card subtitles show what is
 * already saved, so a closed card still tells its total.
 */
import { Fragment } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { rialText } from '@/core/format/money';
import { CollapsibleCard } from '@/design';

import type { CashShare, InvoiceToPay, PaymentDetail } from '../records';
import { cashIn, effectiveRemain, groupPaymentDetails, sectionTotal } from '../rules';
import { CashBoxSection } from '../sections/CashBoxSection';
import { ChequeSection } from '../sections/ChequeSection';
import { NesiehSection } from '../sections/NesiehSection';
import { PosSection } from '../sections/PosSection';
import { VoucherSection } from '../sections/VoucherSection';
import { ShareSummary } from './ShareSummary';

interface CashShareCardsProps {
  invoice: InvoiceToPay;
  cash: CashShare;
  canDefer: boolean;
  /**
   * Keep null and undefined apart when passing this on: nesiehDayRange gives them different
   * limits.
   */
  maxDays: number | null | undefined;
}

export function CashShareCards({ invoice, cash, canDefer, maxDays }: CashShareCardsProps) {
  const term = cash.list.at(0);
  // Without an instalment there is no id to register payments under, so nothing is shown.
  if (!term) return null;

  const target = { ...invoice, orderPaymentId: term.orderPaymentId };
  // Zero once the share is deferred. The payment sections get this figure, while the deferral
  // section gets the raw `cash.remain`: with 500,000 unpaid and a due date set, they see 0 and
  // 500,000.
  const remain = effectiveRemain(cash);
  // Zero stands for no saved cash, so the card then has no subtitle.
  const savedCash = cashIn({ cash });
  const { pos, voucher, cheque } = groupPaymentDetails(term.paymentDetailList);

  return (
    // The key drops all drafts when the payment term changes.
    <Fragment key={term.orderPaymentId}>
      <ShareSummary title="پرداخت نقدی" amount={cash.amount} remain={remain} />
      {canDefer && (
        <CollapsibleCard
          testID="payment-nesieh"
          title="نسیه"
          subtitle={cash.dueDate ? rialText(cash.remain) : undefined}
          defaultExpanded
        >
          <NesiehSection target={target} remain={cash.remain} savedDueDate={cash.dueDate} maxDays={maxDays} />
        </CollapsibleCard>
      )}
      <CollapsibleCard
        testID="payment-cash-box"
        title="نقدی (صندوق)"
        subtitle={savedCash ? rialText(savedCash) : undefined}
        defaultExpanded
      >
        <CashBoxSection
          target={target}
          remain={remain}
          savedAmount={savedCash}
          savedBoxId={cash.cash?.receiptCashDetailId ?? null}
        />
      </CollapsibleCard>
      <CollapsibleCard testID="payment-pos" title="کارتخوان" subtitle={tallyOf(pos)} defaultExpanded>
        <PosSection target={target} remain={remain} payments={pos} />
      </CollapsibleCard>
      <CollapsibleCard testID="payment-voucher" title="حواله" subtitle={tallyOf(voucher)}>
        <VoucherSection target={target} remain={remain} payments={voucher} />
      </CollapsibleCard>
      <CollapsibleCard testID="payment-cheque" title="چک" subtitle={tallyOf(cheque)}>
        <ChequeSection target={target} remain={remain} payments={cheque} withDate />
      </CollapsibleCard>
    </Fragment>
  );
}

/**
 * Counts and adds up the saved rows for a card's subtitle: rows of 200 and 300 give a count of 2
 * and a total of 500.
 */
function tallyOf(rows: readonly PaymentDetail[]): string | undefined {
  const total = sectionTotal(rows);
  // Only an empty list gives null. Rows that add up to 0 still get a subtitle, because they exist
  // and can matter to the user.
  return total === null ? undefined : `${toPersianDigits(rows.length)} مورد · ${rialText(total)}`;
}
