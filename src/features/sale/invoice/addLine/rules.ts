import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';

import type { ItemSearchRow, OrderLine } from '../../records';
import { minOrderOf } from '../amounts';
import type { NewLine } from '../lines/service';

export function orderQtyError(qty: number | null, item: ItemSearchRow, noun: string): string | undefined {
  // Catches null and 0 alike, so the minimum is compared only with a real quantity. With a minimum
  // of 5, 4 gives the second message and 5 passes.
  if (!qty) return 'تعداد درخواست را وارد کنید.';
  const minimum = minOrderOf(item);
  return qty < minimum ? `حداقل تعداد خرید برای این ${noun} ${toPersianDigits(minimum)} است.` : undefined;
}

export function itemTerms({ mrq, salePrice }: ItemSearchRow): string {
  return `حداقل سفارش: ${toPersianDigits(mrq ?? 0)} · قیمت: ${formatMoney(salePrice ?? 0)}`;
}

/** Used for a new line until the invoice's lines include it. */
export function provisionalLine(orderDetailId: string, { item, orderQty }: NewLine): OrderLine {
  return {
    orderDetailId,
    itemNumber: item.ownerMarketSourceBaseItemId,
    partNumber: item.partNumber,
    itemDesc: item.itemDesc ?? item.baseItemName,
    qty: orderQty,
    price: item.salePrice,
  };
}
