/*
 * Shows what came of a confirmed action once it is done or has failed. After success it gives the
 * order and receipt numbers in green, with a button for each record that has an id. After a
 * failure just the order buttons remain, as some orders may exist already.
 */
import { isolateCode } from '@/core/format/digits';
import { arrayOf } from '@/core/server/lists';
import { AppButton, useTheme } from '@/design';
import { Caption, useMoves } from '@/patterns';

import type { AssistantActionResult } from '../payloads';

interface ActionOutcomeProps {
  result: AssistantActionResult;
  /** The card's test id. */
  testID: string;
}

/** Shows the numbers of the new records, with buttons to open them. Even a failed result may contain new orders. */
export function ActionOutcome({ result, testID }: ActionOutcomeProps) {
  const { color } = useTheme();
  const { push } = useMoves();
  const { status, receipt_no, receipt_id, image_name } = result;
  // Any other status renders nothing. The return stands after the hooks, because React needs the
  // same hooks on each render.
  if (status !== 'done' && status !== 'failed') return null;

  const isDone = status === 'done';
  const orders = arrayOf(result.orders);
  // Orders without a number are dropped before joining, so no stray separator appears. If none has
  // one, the text is empty and the caption gets no number.
  const numbers = orders.flatMap(({ po_no }) => isolateCode(po_no) || []).join('، ');
  const green = { color: color.statusSuccessText };

  return (
    <>
      <Caption text={isDone && numbers && `شماره سفارش: ${numbers}`} variant="label" style={green} />
      {isDone && !!receipt_no && (
        <>
          <Caption text={`شماره رسید: ${isolateCode(receipt_no)}`} variant="label" style={green} />
          <Caption text={!image_name && 'تصویر وچر به رسید پیوست نشد.'} />
        </>
      )}
      {orders.map(
        ({ po_no, order_header_id: id }, place) =>
          !!id && (
            <AppButton
              key={place}
              title={`نمایش درخواست خرید ${isolateCode(po_no)}`.trim()}
              variant="secondary"
              onPress={() => push({ pathname: '/orders/[id]', params: { id, kind: 'purchase' } })}
              testID={`${testID}-order-${place}`}
            />
          ),
      )}
      {isDone && !!receipt_id && (
        <AppButton
          title="نمایش رسید دریافت"
          variant="secondary"
          onPress={() => push({ pathname: '/receipts/[id]', params: { id: receipt_id } })}
          testID={`${testID}-receipt`}
        />
      )}
    </>
  );
}
