/*
 * Sends the receipt requests and shapes their answers for the query hooks. Empty answers are
 * turned into a null row, an empty list or an empty object, so readers needn't handle a missing
 * body. Nothing is caught here, so a failed request reaches the query as its error. The signal is
 * handed to each request, which lets React Query cancel it.
 */
import { api } from '@/core/server/api';
import { type ColumnDescription, flattenMeta, type TableRow } from '@/core/server/columns';
import { arrayOf, listOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type { PaymentHistory } from './detail/paymentHistory';
import {
  instrumentColumns,
  type InstrumentKind,
  type InstrumentList,
  type ReceiptAttachment,
} from './instruments';
import type { Names, PaymentReceipt, DescribedReceipt } from './rules';

type Described = { meta?: ColumnDescription } | null;

/**
 * A list endpoint serves a single receipt, so the first row is taken. No row gives null, which
 * differs from the undefined data of a read that hasn't finished.
 */
export async function fetchReceipt(receiptId: string, signal: AbortSignal): Promise<DescribedReceipt> {
  const { data } = await api.fin.post<Described>('receipt/list', { receiptId, isReceipt: true }, { signal });
  return { row: listOf<PaymentReceipt>(data)[0] ?? null, meta: arrayOf(data?.meta) };
}

/**
 * The kind supplies the endpoint, and its key and title travel with the rows, so each list can be
 * told apart after the reads are merged.
 */
export async function fetchInstrumentList(
  { key, title, path }: InstrumentKind,
  receiptId: string,
  signal: AbortSignal,
): Promise<InstrumentList> {
  const { data } = await api.fin.post<Described>(path, { receiptId }, { signal });
  return { key, title, columns: instrumentColumns(flattenMeta(data?.meta)), rows: listOf(data) };
}

export async function fetchReceiptAttachments(
  receiptId: string,
  signal: AbortSignal,
): Promise<ReceiptAttachment[]> {
  const { data } = await api.root.post<unknown>('receiptAttachment/list', { receiptId }, { signal });
  return arrayOf(data);
}

export async function fetchPaymentHistory(
  orderHeaderId: string,
  shopGradeId: string,
  signal: AbortSignal,
): Promise<PaymentHistory> {
  const body = { orderHeaderId, shopGradeId };
  const { data } = await api.root.post<PaymentHistory | null>('orderPayment/v1/list', body, { signal });
  // A null body becomes a history without payments.
  return data ?? {};
}

export async function fetchAccountNames(signal: AbortSignal): Promise<Names> {
  const { data } = await api.fin.post<unknown>('account/list', { isActive: null, level: 3 }, { signal });
  return namesOf(data, 'accountId', 'fullAccountName');
}

export async function fetchCashNames(signal: AbortSignal): Promise<Names> {
  const { data } = await api.fin.post<unknown>('cash/list', {}, { signal });
  return namesOf(data, 'detailId', 'detailName');
}

/**
 * Rows without an id or a name are dropped, so a lookup finds undefined rather than an empty
 * label. If an id occurs twice, the later name wins: 1 with 'A' and then 1 with 'B' gives { 1: 'B'
 * }.
 */
function namesOf(data: unknown, idField: string, nameField: string): Names {
  const entries = listOf<TableRow>(data).map(row => [textOf(row[idField]), textOf(row[nameField])]);
  return Object.fromEntries(entries.filter(([id, name]) => id && name));
}
