/*
 * Turns a product row into label and value rows for prices and for stock, with the numbers already
 * formatted as text. Both exported functions keep a fixed order and leave out optional rows that
 * have no value. Price rows go through amountRow, which adds the currency unit, and purchase
 * prices may also carry a toned profit note.
 */
import { formatMoney } from '@/core/format/money';

import { type ProductRow, profitView, type PurchasePrice, type TonedText } from '../rules';

export interface InfoRow {
  key: string;
  label: string;
  value: string;
  unit?: string;
  note?: TonedText;
}

export function priceRows(row: ProductRow): InfoRow[] {
  const { salePrice, lastPrice, averagePrice, maxWarehouseAvgPrice } = row;
  const rows = [amountRow('sale', 'قیمت فروش', salePrice)];
  // The last purchase row appears whenever the record exists, even if its prc is null. The average
  // rows below need an actual amount, and there 0 counts as one.
  if (lastPrice) {
    rows.push({ ...amountRow('last', 'آخرین قیمت خرید', lastPrice.prc), note: profitNote(lastPrice) });
  }
  if (averagePrice?.prc != null) {
    rows.push({
      ...amountRow('average', 'میانگین قیمت خرید', averagePrice.prc),
      note: profitNote(averagePrice),
    });
  }
  if (maxWarehouseAvgPrice?.avgPrice != null) {
    const { warehouseName, avgPrice } = maxWarehouseAvgPrice;
    const label = `بالاترین میانگین انبار${warehouseName ? ` (${warehouseName})` : ''}`;
    rows.push(amountRow('maxWarehouse', label, avgPrice));
  }
  return rows;
}

export function stockRows(row: ProductRow): InfoRow[] {
  const figure = (key: string, label: string, qty: number | null | undefined): InfoRow => ({
    key,
    label,
    value: formatMoney(qty),
  });
  // A packing figure that is 0, null or undefined stays in the array as that value until the
  // filter below removes it. With mrq 0, batchSize 12 and no cartonQty, only the batchSize row
  // follows the four stock rows, which are always present.
  const packing = [
    row.mrq && figure('mrq', 'حداقل سفارش', row.mrq),
    row.batchSize && figure('batchSize', 'تعداد در بسته', row.batchSize),
    row.cartonQty && figure('cartonQty', 'تعداد در کارتن', row.cartonQty),
  ];
  return [
    figure('stock', 'موجودی', row.stock),
    figure('blocked', 'تخصیص یافته', row.blockQty),
    figure('inTransit', 'موجودی در راه', row.inTransitQty),
    figure('total', 'جمع موجودی و در راه', row.totalWithInTransitQty),
    ...packing.filter(entry => !!entry),
  ];
}

function amountRow(key: string, label: string, amount: number | null | undefined): InfoRow {
  return { key, label, value: formatMoney(amount), unit: 'ریال' };
}

/**
 * Gives undefined when profitView has no result, so the row simply has no note.
 */
function profitNote(purchase: PurchasePrice): TonedText | undefined {
  const profit = profitView(purchase);
  return profit ? { label: `سود ${profit.text}`, tone: profit.tone } : undefined;
}
