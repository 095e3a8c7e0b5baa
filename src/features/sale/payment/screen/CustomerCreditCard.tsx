/*
 * Shows the customer's credit figures in a card whose summary is the remaining active credit, so
 * the main figure is visible without opening it. Until there is data, the card is left out, with
 * no loading or error state of its own.
 */
import { formatCode } from '@/core/format/money';
import { Badge, CollapsibleCard } from '@/design';
import { FactRows, useRenewOnReturn } from '@/patterns';

import { useCustomerCredit } from '../queries';

export function CustomerCreditCard({ ownerNetworkId }: { ownerNetworkId: string }) {
  const read = useCustomerCredit(ownerNetworkId);
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  useRenewOnReturn(read);
  const credit = read.data;
  if (!credit) return null;

  const remaining = formatCode(credit.remainingActiveCreditStr);
  // The colour follows the numeric field, while the label uses the server's text. A missing number
  // counts as 0, and 0 is already shown as danger.
  const isAvailable = (credit.remainingActiveCredit ?? 0) > 0;
  return (
    <CollapsibleCard
      testID="payment-credit"
      title="اعتبار مشتری"
      summary={<Badge label={remaining} tone={isAvailable ? 'success' : 'danger'} />}
    >
      <FactRows
        facts={[
          { label: 'اعتبار فعال', value: formatCode(credit.activeCreditStr) },
          { label: 'مانده بستانکار', value: formatCode(credit.creditorBalanceStr) },
          { label: 'اعتبار مصرف‌شده', value: formatCode(credit.usedCreditStr) },
          { label: 'چک‌های پاس نشده', value: formatCode(credit.debtWithUnclearedChequeStr) },
          { label: 'اعتبار رزروشده', value: formatCode(credit.reservedCreditStr) },
          { label: 'مانده اعتبار فعال', value: remaining, isMain: true },
        ]}
      />
    </CollapsibleCard>
  );
}
