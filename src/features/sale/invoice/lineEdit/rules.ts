import type { OrderLine } from '../../records';
import { itemDiscountAmountOf, parseNumberText } from '../amounts';
import { storedValue } from '../lines/rules';
import type { LineField } from '../lines/service';

/** Only the fields that the user has changed. The others show the line's values. */
export type LineTexts = Partial<Record<LineField, string>>;

export interface LineChange {
  field: LineField;
  value: number;
}

export function qtyError({ orderQty = '' }: LineTexts): string | undefined {
  return (parseNumberText(orderQty) ?? 1) < 1 ? 'تعداد درخواست باید دست‌کم ۱ باشد.' : undefined;
}

/** The values that differ from the line, in the order in which they are sent. */
export function lineChanges(line: OrderLine, texts: LineTexts, isPriceLocked: boolean): LineChange[] {
  const { orderQty = '', price = '', discount = '' } = texts;
  const base = line.assignmentAmt ?? 0;
  const wanted: [LineField, number | null][] = [
    ['orderQty', parseNumberText(orderQty)],
    ['price', isPriceLocked ? null : parseNumberText(price)],
    ['discount', base > 0 ? itemDiscountAmountOf(discount, base) : null],
  ];
  return wanted.flatMap(([field, value]) =>
    value === null || value === storedValue(line, field) ? [] : { field, value },
  );
}
