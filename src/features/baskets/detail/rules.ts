/*
 * Turns an order line into the price texts of its card and into a catalogue item for the
 * information sheet.
 */
import type { GalleryItem } from '@/features/catalogue/rules';

import { isSalePolicyLine, type OrderLine } from '../rules';
import { amountText } from '../texts';

export function priceTextOf(line: OrderLine): string {
  // The seller's text is returned untouched; a blank one, even of spaces only, gives the fixed
  // label.
  if (isSalePolicyLine(line)) return line.priceStr?.trim() ? line.priceStr : 'سیاست فروش';
  return amountText(line.priceStr, line.price);
}

export function netValueTextOf(line: OrderLine): string {
  if (isSalePolicyLine(line)) return amountText(null, 0);
  const { netAmountStr, amountStr, netAmount, amount } = line;
  // Text and number fall back separately, and `??` skips only null and undefined: an empty
  // `netAmountStr` is passed on and `amountStr` is not tried.
  return amountText(netAmountStr ?? amountStr, netAmount ?? amount);
}

/** The line as a catalogue item, with the fields that the basket knows. */
export function itemOfLine(line: OrderLine): GalleryItem {
  // `itemId` becomes the line's own id, not one from the catalogue.
  const { orderDetailId, itemDesc, partNumber, producer, price, msbiId, mrq } = line;
  return {
    itemId: orderDetailId,
    title: itemDesc,
    partNumber,
    producer,
    price,
    isSalePolicy: isSalePolicyLine(line),
    marketSourceBaseItemId: msbiId,
    mrq,
  };
}
