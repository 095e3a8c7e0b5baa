import { isolateCode, rightToLeft, withIsolatedCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';

import { type ItemSearchRow, minQtyOf } from '../rules';
import { amountText } from '../texts';

/** The quantity with which a found item starts. It may be below the minimum order. */
export function startQtyOf({ currentQty, mrq }: ItemSearchRow): number {
  return currentQty || mrq || 1;
}

export function orderMinOf(item: ItemSearchRow): number {
  return minQtyOf(item) || 1;
}

export function titleOf({ display, itemPartNumber }: ItemSearchRow): string {
  return withIsolatedCode(display || MISSING, itemPartNumber);
}

export function originOf({ itemPartNumber, producer }: ItemSearchRow): string {
  return rightToLeft([isolateCode(itemPartNumber), producer].filter(Boolean).join(' | '));
}

export function priceTextOf({ hasDisplayColor, salePriceDisplay, salePrice }: ItemSearchRow): string {
  return hasDisplayColor ? salePriceDisplay || 'سیاست فروش' : amountText(salePriceDisplay, salePrice);
}

/** The price of the whole quantity; zero if the seller hides the price. */
export function valueTextOf({ hasDisplayColor, salePrice }: ItemSearchRow, qty: number): string {
  return amountText(null, hasDisplayColor ? 0 : qty * (salePrice ?? 0));
}
