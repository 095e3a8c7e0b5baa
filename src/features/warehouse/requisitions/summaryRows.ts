/*
 * Turns a requisition into labelled rows for a summary card. `allRowsOf` builds the full set as an
 * object, and `summaryRowsOf` picks from it by name, so labels and fallbacks are the same wherever
 * a row is shown. Values that are missing stay null, undefined or empty here; apart from
 * `billEvenIfNone`, no row puts a text of its own in their place.
 */
import { formatCode } from '@/core/format/money';

import { dateTimeText } from '../kit';
import { destinationOf, originOf, type RequisitionRow } from './rules';
import { freightText } from './transport';

/**
 * Zero and an empty string count as no code, too: a `referenceId` of 0 gives null, not a formatted
 * zero.
 */
function codeOrNone(code: string | number | null | undefined): string | null {
  return code ? formatCode(code) : null;
}

/** All rows that a requisition's summary card can have. */
function allRowsOf(row: RequisitionRow) {
  // Each call builds all rows, even those that the screen didn't ask for, so every value has to
  // cope with fields that are missing from the row.
  return {
    reference: { label: 'شماره مرجع', value: codeOrNone(row.referenceId) },
    invoice: { label: 'شماره فاکتور', value: codeOrNone(row.invoiceNo) },
    customer: { label: 'مشتری', value: row.detailOwnerBusinessName },
    sender: { label: 'انبار ارسال کننده', value: row.fromWarehouseName },
    receiver: { label: 'انبار مقصد', value: row.toWarehouseName },
    address: { label: 'آدرس مقصد', value: row.toWarehouseAddress || row.warehouseAddress },
    date: { label: 'تاریخ', value: dateTimeText(row.insertDate) },
    counts: {
      label: 'اقلام / مجموع',
      value: `${formatCode(row.rdCountRows)} قلم، ${formatCode(row.rdSumQty)} عدد`,
    },
    mobile: { label: 'موبایل', value: codeOrNone(row.buyerMobile) },
    destination: { label: 'مقصد', value: destinationOf(row) },
    origin: { label: 'مبدا', value: originOf(row) },
    registrar: { label: 'ثبت‌کننده', value: row.referenceInsertUserName },
    warehouseNote: { label: 'توضیحات انبار', value: row.warehouseDesc },
    bill: { label: 'شماره بارنامه', value: codeOrNone(row.billOfLanding) },
    billEvenIfNone: { label: 'شماره بارنامه', value: codeOrNone(row.billOfLanding) ?? 'ثبت نشده' },
    billDate: { label: 'تاریخ', value: dateTimeText(row.orderDate) },
    billWarehouse: { label: 'انبار', value: row.warehouseName || row.toWarehouseName },
    carrier: { label: 'باربری', value: row.transporterCompanyName },
    freight: { label: 'مبلغ کرایه', value: freightText(row) },
    description: { label: 'توضیحات', value: row.description },
  };
}

/**
 * Derived from the object above: a key added there is a valid name at once, and a misspelled name
 * doesn't compile.
 */
export type SummaryRowName = keyof ReturnType<typeof allRowsOf>;

/** Each screen chooses its rows and their order. */
export function summaryRowsOf(row: RequisitionRow, names: readonly SummaryRowName[]) {
  // `map` follows `names`, so the order of the keys in `allRowsOf` has no effect on the screen.
  const rows = allRowsOf(row);
  return names.map(name => rows[name]);
}
