/*
 * Turns a proforma row from the server into Persian display texts. `proformaTexts` settles the
 * fallbacks once, and `summaryRows` builds the labelled facts of the sheet on top of it, so both
 * places show the same seller, date and amount. Every row field except the id may be null or
 * absent.
 */
import { formatJalaliDate } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { formatCode, MISSING, rialText } from '@/core/format/money';

export const BUYER_PROFORMA_MENU_PATH = '/buyer/buyer-order-list';

export type ProformaTab = 'underReview' | 'rejected';

/**
 * `isRejected` is the flag that the list query takes, so a tab leads straight to its request.
 */
export const PROFORMA_TABS: { value: ProformaTab; label: string; isRejected: boolean }[] = [
  { value: 'underReview', label: 'در حال بررسی', isRejected: false },
  { value: 'rejected', label: 'بازگشت خورده', isRejected: true },
];

export interface OrderSummaryRow {
  orderHeaderId: string;
  poNo?: number | null;
  sellerBusinessName?: string | null;
  /** Shown if the seller's name is empty. */
  ownerBusinessName?: string | null;
  insertDate?: string | null;
  itemCount?: number | null;
  totalNetAmt?: number | null;
  totalDiscount?: number | null;
  vat?: number | null;
  totalNetAssignmentPayableAmt?: number | null;
  /** Shown if the payable amount is missing. */
  totalNetAssignmentAmt?: number | null;
  warehouseCity?: string | null;
  warehouseAddress?: string | null;
  /** Why the seller took the proforma back. */
  editStateBackDesc?: string | null;
}

/** The texts that the card and the sheet of a proforma share. */
export function proformaTexts(row: OrderSummaryRow) {
  // The seller falls back with `||`, because an empty name must give way to the next one. The
  // payable amount uses `??`, so a real 0 stays: 0 beside a net of 1,250,000 shows 0, while null
  // shows 1,250,000.
  return {
    number: formatCode(row.poNo),
    seller: row.sellerBusinessName || row.ownerBusinessName || MISSING,
    date: formatJalaliDate(row.insertDate),
    itemCount: toPersianDigits(row.itemCount ?? 0),
    payable: rial(row.totalNetAssignmentPayableAmt ?? row.totalNetAssignmentAmt),
  };
}

export function summaryRows(row: OrderSummaryRow): { label: string; value: string }[] {
  const { seller, date, itemCount, payable } = proformaTexts(row);
  // Empty parts are dropped before joining, so a lone address gets no separator. With neither
  // part, the joined text is empty and the dash is shown.
  const warehouse = [row.warehouseCity, row.warehouseAddress].filter(Boolean).join('، ');
  return [
    { label: 'فروشنده', value: seller },
    { label: 'تاریخ', value: date },
    { label: 'تعداد اقلام', value: itemCount },
    { label: 'جمع ناخالص', value: rial(row.totalNetAmt) },
    { label: 'تخفیف', value: rial(row.totalDiscount) },
    { label: 'مالیات', value: rial(row.vat) },
    { label: 'خالص قابل پرداخت', value: payable },
    { label: 'انبار', value: warehouse || MISSING },
  ];
}

/**
 * A missing amount is shown as zero rial, not as a dash.
 */
function rial(amount: number | null | undefined): string {
  return rialText(amount ?? 0);
}
