import { parseQty } from '@/core/format/numberInput';

import { useLineValue } from './changes';
import { useTypedValue } from './useTypedValue';
import type { OrderLine } from '../../records';
import { Stepper } from '../parts/Stepper';

const LABELS = { input: 'تعداد', plus: 'افزایش تعداد', minus: 'کاهش تعداد' };

export function QtyField({ orderHeaderId, line }: { orderHeaderId: string; line: OrderLine }) {
  const qty = useLineValue(orderHeaderId, line, 'orderQty');
  const field = useTypedValue(qty, text => parseQty(text) || null);
  const testID = `input-line-qty-${line.orderDetailId}`;
  return (
    <Stepper
      testID={testID}
      inputTestID={testID}
      labels={LABELS}
      text={field.typed ?? String(qty.value)}
      onType={field.type}
      onLeave={field.commit}
      onStep={by => field.set(Math.max(1, qty.value + by))}
    />
  );
}
