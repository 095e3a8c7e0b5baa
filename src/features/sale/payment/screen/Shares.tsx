/*
 * Shows the cash and credit shares of an invoice, one at a time, with a switch between them if
 * both exist. Without shares it shows a hint to choose a term, or a skeleton while a term is being
 * changed. Shares that are already there stay visible but locked during such a change.
 */
import { useState } from 'react';

import { InlineMessage, SegmentedControl, Skeleton } from '@/design';
import { BeingRenewed, FieldsLock } from '@/patterns';

import type { InvoiceToPay, PaymentHeader } from '../records';
import { creditRemainOf, effectiveRemain, hasShares, remainderText } from '../rules';
import { CashShareCards } from './CashShareCards';
import { CreditShareCards } from './CreditShareCards';

interface SharesProps {
  invoice: InvoiceToPay;
  header: PaymentHeader | null;
  /** The payment of a pull order can't be deferred. */
  isPullOrder: boolean;
  isChangingTerm: boolean;
}

export function Shares({ invoice, header, isPullOrder, isChangingTerm }: SharesProps) {
  const [tab, setTab] = useState<'cash' | 'credit'>('cash');

  if (!hasShares(header)) {
    if (isChangingTerm) return <Skeleton height={160} />;
    return <InlineMessage text="روش پرداخت را انتخاب کنید تا سهم‌های نقدی و اعتباری ساخته شوند." />;
  }
  const { cash, credit } = header;
  // A payableNesieh of 0 counts as not deferrable, just like a missing one.
  const canDefer = !!header.payableNesieh && !isPullOrder;
  // The tab outlives a change of term, so it can name a share that is gone. With no credit the
  // cash cards show even on the credit tab, and with no cash the credit cards show even on the
  // cash tab.
  const isCreditShown = !!credit && (tab === 'credit' || !cash);

  return (
    <FieldsLock isLocked={isChangingTerm}>
      <BeingRenewed isRenewing={isChangingTerm}>
        {cash && credit && (
          <SegmentedControl
            testID="seg-payment-share"
            accessibilityLabel="سهم‌های پرداخت"
            options={[
              { value: 'cash', label: `نقدی (${remainderText(effectiveRemain(cash))})` },
              { value: 'credit', label: `اعتباری (${remainderText(creditRemainOf(credit))})` },
            ]}
            value={tab}
            onChange={setTab}
          />
        )}
        {isCreditShown ? (
          <CreditShareCards invoice={invoice} credit={credit} canDefer={canDefer} />
        ) : (
          cash && (
            <CashShareCards
              invoice={invoice}
              cash={cash}
              canDefer={canDefer}
              maxDays={header.nesiehMaxDays}
            />
          )
        )}
      </BeingRenewed>
    </FieldsLock>
  );
}
