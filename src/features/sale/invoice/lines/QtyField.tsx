/*
 * Lets the user type a line's quantity or change it in steps; both go through one typed value. A
 * fixed quantity is shown in a box.
 */
import { digitsOnly, toPersianDigits } from '@/core/format/digits';
import { parseQty } from '@/core/format/numberInput';
import { Stepper, useTypedValue } from '@/patterns';

import type { OrderLine } from '../../records';
import { Box } from './Box';
import { useLineValue } from './changes';

const LABELS = { input: 'تعداد', plus: 'افزایش تعداد', minus: 'کاهش تعداد' };

interface QtyFieldProps {
  orderHeaderId: string;
  line: OrderLine;
  isFixed: boolean;
}

export function QtyField({ orderHeaderId, line, isFixed }: QtyFieldProps) {
  const qty = useLineValue(orderHeaderId, line, 'orderQty');
  // The `||` turns a 0 into null, so '0' isn't taken as a quantity while '3' is.
  const field = useTypedValue(qty, text => parseQty(text) || null, isFixed);
  const testID = `input-line-qty-${line.orderDetailId}`;
  if (isFixed) return <Box text={toPersianDigits(line.qty ?? 0)} />;
  // A step counts from the current value and stops at 1: minus at 1 gives max(1, 0) = 1.
  return (
    <Stepper
      look="joined"
      testID={testID}
      inputTestID={testID}
      labels={LABELS}
      value={field.typed ?? qty.value}
      onType={text => field.type(digitsOnly(text))}
      onBlur={field.commit}
      onStep={by => field.set(Math.max(1, qty.value + by))}
    />
  );
}
