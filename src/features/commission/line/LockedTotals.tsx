/*
 * Ends the detail of a locked line with its commission, the sum of its adjustments and the payable
 * amount. All three are read from the line and none is calculated here; a missing adjustment sum
 * is shown as 0.
 */
import { formatMoney } from '@/core/format/money';
import { Money, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import type { CommissionLine } from '../rules';
import { SignedAmount } from './SignedAmount';

export function LockedTotals({ line, testID }: { line: CommissionLine; testID: string }) {
  const { color } = useTheme();
  return (
    <>
      <FactRow isRuled label="پورسانت" value={formatMoney(line.commission)} />
      <FactRow label="جمع تعدیل" value={<SignedAmount value={line.adjustmentTotal ?? 0} />} />
      <FactRow
        testID={`${testID}-payable`}
        label="قابل پرداخت"
        value={
          <Money amount={line.payable} unit="ریال" kind="review" variant="heading5" color={color.textLink} />
        }
      />
    </>
  );
}
