import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { formatMoney, rialText } from '@/core/format/money';

import type { ItemSearchRow, OrderLine } from '../../records';
import { itemDiscountAmountOf } from '../amounts';
import type { LineField } from './service';

export const FIELD_WORDS: Record<LineField, string> = { orderQty: 'تعداد', price: 'قیمت', discount: 'تخفیف' };

/** The names of these fields in an `OrderLine`. */
export const STORED_FIELDS = { orderQty: 'qty', price: 'price', discount: 'discount' } as const;

export function storedValue(line: OrderLine, field: LineField): number {
  return line[STORED_FIELDS[field]] ?? 0;
}

/** How much a line's quantity has grown; for a new line, its whole quantity. */
export function growthOf({ orderDetailId, qty }: OrderLine, linesBefore: readonly OrderLine[]): number {
  return (qty ?? 0) - (linesBefore.find(line => line.orderDetailId === orderDetailId)?.qty ?? 0);
}

export function linesOfItem(lines: readonly OrderLine[], item: ItemSearchRow): OrderLine[] {
  return lines.filter(({ itemNumber }) => itemNumber === item.ownerMarketSourceBaseItemId);
}

/** The line to which the quantity was added. An invoice may have several lines of one item. */
export function extendedLine(
  lines: readonly OrderLine[],
  linesBefore: readonly OrderLine[],
  item: ItemSearchRow,
): OrderLine | undefined {
  const own = linesOfItem(lines, item);
  return own.find(line => growthOf(line, linesBefore) > 0) ?? own.at(0);
}

/** Only a typed text can be a percentage: a stored 50 means 50 Rial. */
export function discountInRial(discount: number | string, base: number): number {
  return typeof discount === 'number' ? discount : (itemDiscountAmountOf(discount, base) ?? 0);
}

export function revertedText(field: LineField, stored: number): string {
  const value = field === 'orderQty' ? toPersianDigits(stored) : formatMoney(stored);
  return `ثبت انجام نشد؛ ${FIELD_WORDS[field]} به مقدار قبلی برگشت: ${value}`;
}

export function partNumberOf({ partNumber }: Pick<OrderLine, 'partNumber'>): string {
  return toPersianDigits(partNumber ?? '');
}

/** For a Persian sentence, which would otherwise reverse the order of «۱۲-۳۴». */
export function partNumberInText(item: Pick<OrderLine, 'partNumber'>): string {
  return isolateCode(partNumberOf(item));
}

export function restoreLabel(basePrice: number): string {
  return `بازگشت به قیمت پایه ${rialText(basePrice)}`;
}
