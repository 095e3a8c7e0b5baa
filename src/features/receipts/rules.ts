/*
 * Holds the shape of a receipt row and the rules for showing it: which columns go to the summary,
 * the flags or the amounts, and which texts the header form and the bank accounts get. The column
 * functions filter one flat list by the same field lists, so a column lands in at most one of the
 * three groups. Texts come from the row itself, except for account and cash box names, which are
 * looked up by id in maps that the caller passes.
 */
import { isolateCode } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { type ColumnMeta, jalaliText, type LeafColumn, type TableRow } from '@/core/server/columns';
import { arrayOf } from '@/core/server/lists';
import { CONFIRMED_RECEIPT_STATE } from '@/core/server/receiptStates';
import { textOf } from '@/core/server/records';
import type { AccessRule } from '@/core/session/access';

interface VoucherBankAccount {
  bankName?: string | null;
  sheba?: string | null;
  accountNo?: string | null;
  cardNo?: string | null;
}

/** It also has the fields that its column description names. */
export interface PaymentReceipt extends TableRow {
  receiptId?: string | null;
  receiptNoStr?: string | null;
  receiptState?: string | null;
  receiptStateDesc?: string | null;
  creationTypeDesc?: string | null;
  receiptDate?: string | null;
  insertUserName?: string | null;
  /** The counterparty. */
  receiptDetailDesc?: string | null;
  receiptKindDesc?: string | null;
  /** Rial. */
  cash?: number | null;
  receiptAccountId?: string | null;
  receiptCashDetailId?: string | null;
  receiptDesc?: string | null;
  orderHeaderId?: string | null;
  poNoStr?: string | null;
  ownerGradeId?: string | null;
  /** Missing until the receipt has been entered in the books. */
  regNumber?: string | number | null;
  documentId?: string | null;
  voucherBanks?: string | null;
  voucherBankAccounts?: VoucherBankAccount[] | null;
}

export interface DescribedReceipt {
  row: PaymentReceipt | null;
  meta: ColumnMeta[];
}

/** By id. */
export type Names = Record<string, string | undefined>;

/**
 * Either map may be absent, for instance while its list is loading or after that read has failed.
 */
interface ReceiptNames {
  accounts?: Names;
  cashBoxes?: Names;
}

export const FULL_VIEW_RULE: AccessRule = {
  anyRole: [
    'AccountingIncomingReceiptEdit',
    'AccountingIncomingReceiptFinalize',
    'AccountingIncomingReceiptDelete',
    'AccountingIncomingReceiptReturnToDraft',
  ],
};

/** Fields that the header shows, or that aren't shown at all. */
const HEADER_FIELDS = [
  'rowNumber',
  'action',
  'receiptNoStr',
  'receiptNo',
  'receiptDate',
  'receiptStateDesc',
  'receiptDetailDesc',
];
const AMOUNT_FIELDS = ['receiptAmountStr', 'payableAmountStr'];
const FLAG_FIELDS = ['hasCash', 'hasCheque', 'hasVoucher', 'hasPos'];
export const VOUCHER_BANKS_FIELD = 'voucherBanks';

/**
 * A missing row counts as unconfirmed.
 */
export function isConfirmedReceipt(row: PaymentReceipt | null | undefined): boolean {
  return row?.receiptState === CONFIRMED_RECEIPT_STATE;
}

/**
 * A column that is in none of the field lists falls through to the summary, so a new column from
 * the server appears there without a change here. Adding a field to one of the lists removes it
 * from the summary.
 */
export function summaryColumns(columns: readonly LeafColumn[]): LeafColumn[] {
  const shownElsewhere = [...HEADER_FIELDS, ...AMOUNT_FIELDS, ...FLAG_FIELDS];
  return columns.filter(({ field }) => !shownElsewhere.includes(field));
}

export function flagColumns(columns: readonly LeafColumn[]): LeafColumn[] {
  return columns.filter(({ field }) => FLAG_FIELDS.includes(field));
}

export function amountColumns(columns: readonly LeafColumn[]): LeafColumn[] {
  return columns.filter(({ field }) => AMOUNT_FIELDS.includes(field));
}

/**
 * Anything but text gives an empty list. Names are trimmed before the Set sees them, or 'A' and '
 * A' would both remain: ' A، B,, A ' becomes ['A', 'B'], in the order of first appearance.
 */
function splitVoucherBanks(text: unknown): string[] {
  if (typeof text !== 'string') return [];
  return [...new Set(text.split(/[،,]/).map(name => name.trim()))].filter(Boolean);
}

/**
 * Blank parts are left out together with their separator: bank B with a blank sheba and account
 * number 12 gives 'B | 12', and an account without any text gives ''.
 */
function voucherAccountLabel({ bankName, sheba, accountNo, cardNo }: VoucherBankAccount): string {
  return [bankName, ...[sheba, accountNo, cardNo].map(isolateCode)]
    .filter(part => textOf(part).trim())
    .join(' | ');
}

/** The receipt's bank accounts; if it has none, only the names of its banks. */
export function bankAccountLinesOf(row: PaymentReceipt): string[] {
  // The number of accounts decides, not their labels. [{}] therefore ends as an empty list once
  // its empty label is filtered out, and the bank names aren't used.
  const accounts = arrayOf(row.voucherBankAccounts);
  return accounts.length > 0
    ? accounts.map(voucherAccountLabel).filter(Boolean)
    : splitVoucherBanks(row.voucherBanks);
}

export function hasBankAccounts(row: PaymentReceipt): boolean {
  return arrayOf(row.voucherBankAccounts).length > 0 || splitVoucherBanks(row.voucherBanks).length > 0;
}

/**
 * Returns the same seven rows in a fixed order, leaving it to the caller to drop those without a
 * value. Cash is compared with null rather than tested for truth, so an amount of 0 still gets a
 * text. An id whose name isn't known gives undefined, never the bare id.
 */
export function headerFormRows(row: PaymentReceipt, { accounts, cashBoxes }: ReceiptNames) {
  const { receiptDate, cash, receiptAccountId, receiptCashDetailId } = row;
  return [
    { label: 'نوع', value: row.receiptKindDesc },
    { label: 'تاریخ', value: receiptDate && jalaliText(receiptDate) },
    { label: 'طرف مقابل', value: row.receiptDetailDesc },
    { label: 'مبلغ نقد', value: cash == null ? null : formatMoney(cash) },
    { label: 'حساب معین', value: receiptAccountId ? accounts?.[receiptAccountId] : null },
    { label: 'صندوق', value: receiptCashDetailId ? cashBoxes?.[receiptCashDetailId] : null },
    { label: 'شرح', value: row.receiptDesc },
  ];
}
