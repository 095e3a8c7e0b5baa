import { Caption } from '@/patterns';

import { useLineDiscount } from './changes';
import { CommitField } from './CommitField';
import { discountInRial, partNumberOf } from './rules';
import { useTypedValue } from './useTypedValue';
import type { OrderLine } from '../../records';
import { lineDiscountHint, parseNumberText } from '../amounts';

export function DiscountField({ orderHeaderId, line }: { orderHeaderId: string; line: OrderLine }) {
  const base = line.assignmentAmt ?? 0;
  const discount = useLineDiscount(orderHeaderId, line);
  const field = useTypedValue(discount, text => (parseNumberText(text) === null ? null : text));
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
