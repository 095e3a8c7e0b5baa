/*
 * Lets the user type a discount for a line, with a hint below the field. If the line is locked or
 * has no allocated amount, the stored discount is shown in a box instead.
 */
import { formatMoney } from '@/core/format/money';
import { Caption, useTypedValue } from '@/patterns';

import type { OrderLine } from '../../records';
import { lineDiscountHint, parseNumberText } from '../amounts';
import { Box } from './Box';
import { useLineDiscount } from './changes';
import { CommitField } from './CommitField';
import { discountInRial, partNumberOf } from './rules';

interface DiscountFieldProps {
  orderHeaderId: string;
  line: OrderLine;
  isLocked: boolean;
}

export function DiscountField({ orderHeaderId, line, isLocked }: DiscountFieldProps) {
  const base = line.assignmentAmt ?? 0;
  const isFixed = isLocked || base <= 0;
  const discount = useLineDiscount(orderHeaderId, line);
  // Passes on the text, not the parsed number, because `useLineDiscount` converts it when it is
  // sent. This return must stay below the hooks, which React needs in the same order on each
  // render.
  const field = useTypedValue(discount, text => (parseNumberText(text) === null ? null : text), isFixed);
  if (isFixed) return <Box text={formatMoney(line.discount ?? 0)} />;

  const amount = discountInRial(discount.value, base);
  const hint = lineDiscountHint(field.typed, amount, base);
  return (
    <>
      <CommitField
        testID={`input-line-discount-${line.orderDetailId}`}
        accessibilityLabel={`تخفیف ${partNumberOf(line)}`.trim()}
        keyboardType="decimal-pad"
        field={field}
        value={amount}
      />
      <Caption text={hint} numberOfLines={1} />
    </>
  );
}
