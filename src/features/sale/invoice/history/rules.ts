/*
 * Prepares the texts and tiles of an item's sales history. Three small builders give counts,
 * percentages and prices their format and tone, and historyTiles puts them in order. For the list
 * below the tiles, saleTexts reduces each sale to four texts, leaving out the parts that are
 * missing.
 */
import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { formatMoney, MISSING, rialText } from '@/core/format/money';
import type { ItemSale, ItemSalesAnalytics } from '@/core/server/itemSales';
import type { StatTile } from '@/design';

import type { OrderLine } from '../../records';

export interface ItemHistoryTarget {
  /** The seller's item id. */
  partId: string;
  partNumber: string | null | undefined;
  productName: string | null | undefined;
}

/**
 * The history is looked up by itemNumber, while partNumber and the description only name the item
 * in the sheet's title. A line without an itemNumber gives an empty partId.
 */
export function historyTargetOf({ itemNumber, partNumber, itemDesc }: OrderLine): ItemHistoryTarget {
  return { partId: itemNumber ?? '', partNumber, productName: itemDesc };
}

const count = (key: string, label: string, qty: number): StatTile => ({
  key,
  label,
  value: formatMoney(qty),
  tone: 'info',
});

/**
 * The figure arrives as text, so "0" is truthy and shows as ۰٪. Null and an empty text show the
 * mark for missing values.
 */
const percent = (key: string, label: string, text: string | null): StatTile => ({
  key,
  label,
  value: text ? `${toPersianDigits(text)}٪` : MISSING,
  tone: 'warning',
});

/**
 * The unit is set even if the amount is null.
 */
const price = (key: string, label: string, amount: number | null): StatTile => ({
  key,
  label,
  value: formatMoney(amount),
  unit: 'ریال',
  tone: 'neutral',
});

/**
 * The discounts follow the counts in the same order of customer, city and year, and the two prices
 * come last. Without a city, the label itself says that it is unknown.
 */
export function historyTiles(history: ItemSalesAnalytics): StatTile[] {
  return [
    count('customer', 'تعداد فروش به این مشتری', history.customerAssignmentQty),
    count(
      'city',
      `تعداد فروش در ${history.customerCity || 'شهر مشتری نامشخص است'}`,
      history.cityAssignmentQty,
    ),
    count('year', 'تعداد فروش امسال', history.yearAssignmentQty),
    percent('customerDiscount', 'میانگین تخفیف این مشتری', history.customerAvgDiscountPercentStr),
    percent('cityDiscount', 'میانگین تخفیف شهر', history.cityAvgDiscountPercentStr),
    percent('yearDiscount', 'میانگین تخفیف امسال', history.yearAvgDiscountPercentStr),
    price('min', 'کمترین قیمت (۱۰ فروش اخیر)', history.minPrice),
    price('max', 'بیشترین قیمت (۱۰ فروش اخیر)', history.maxPrice),
  ];
}

export function saleTexts(sale: ItemSale) {
  const { insertDateStr, saleType, invoiceNo, sellerUserName, discountPercent, discountPercentStr } = sale;
  // Empty parts are filtered out before joining, so no separator is left standing alone. A missing
  // invoiceNo also drops the word in front of it.
  const circumstances = [
    insertDateStr,
    saleType,
    invoiceNo && `فاکتور ${isolateCode(invoiceNo)}`,
    sellerUserName,
  ];
  // A discount of 0 or null adds nothing to the terms. Otherwise the server's text is preferred,
  // and the number is used only if that text is null or undefined.
  const discount = discountPercent
    ? ` · تخفیف ${toPersianDigits(discountPercentStr ?? discountPercent)}٪`
    : '';
  return {
    buyer: sale.buyerFullName || sale.buyerBusinessName || MISSING,
    circumstances: toPersianDigits(circumstances.filter(Boolean).join(' · ')),
    price: rialText(sale.price),
    terms: `${formatMoney(sale.assignmentQty)} عدد${discount}`,
  };
}
