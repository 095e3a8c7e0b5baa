/*
 * Makes the server calls for paying an invoice, and turns the answers into the shapes that the
 * screens use. Reads fill gaps as they map: missing remainders are derived from the amounts, and
 * list rows become value and label pairs. Writes resolve to nothing, so a caller that needs the
 * new state has to read the header again. Errors aren't caught here and reach the caller.
 */
import { isolateCode } from '@/core/format/digits';
import { api } from '@/core/server/api';
import { AS_FORM } from '@/core/server/httpClient';
import { arrayOf, listOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';
import { appendFile, type PickedImage } from '@/design/pictures';
import type { CustomerCredit } from '@/features/credit/rules';

import { attachmentFields, uploadFileName } from './attachment/rules';
import type { ChequeBody } from './cheque';
import type {
  AccountChoice,
  CashBoxBody,
  Choice,
  NesiehBody,
  InvoiceToPay,
  PaymentHeader,
  PosBody,
  Share,
  VoucherBody,
} from './records';

const FACE_TO_FACE_UPLOAD_URL = 'orderPayment/faceToFace/upload';

/**
 * A list row whose fields may be missing or null, which is why the mappers below pass ids and
 * names through `textOf`.
 */
type Entry = Record<string, string | null | undefined>;

/**
 * An empty `shopGradeId` is left out of the body altogether, not sent as an empty or null field.
 */
function invoiceFields({ orderHeaderId, shopGradeId }: InvoiceToPay) {
  return { orderHeaderId, ...(shopGradeId && { shopGradeId }) };
}

/** If the server sends no remainder, the whole amount counts as unpaid. */
function filledShare<Filled extends Share>(share: Filled | null | undefined): Filled | null {
  // A missing share stays null, so it can be told apart from a share with nothing left to pay.
  if (!share) return null;
  const list = arrayOf(share.list).map(part => ({
    ...part,
    remain: Number(part.remain ?? part.amount ?? 0),
    paymentDetailList: arrayOf(part.paymentDetailList),
  }));
  // Only a missing remainder falls back to the amount: no remainder with an amount of 900 gives
  // 900, while a remainder of 0 stays 0 and means paid. The parts above follow the same rule.
  return { ...share, remain: Number(share.remain ?? share.amount ?? 0), list };
}

/** Reads the header. If there is a payment term, the server applies it first. */
export async function createPaymentHeader(
  invoice: InvoiceToPay,
  paymentTermId: string | null,
  signal?: AbortSignal,
): Promise<PaymentHeader | null> {
  // Unlike `shopGradeId`, the payment term is sent even when it is null.
  const body = { ...invoiceFields(invoice), paymentTermId };
  const { data } = await api.root.post<PaymentHeader | null>('orderPayment/faceToFace/createHeader', body, {
    signal,
  });
  // With an empty answer, a chosen term still gives a header that carries it, so the choice isn't
  // lost. Without a term there is nothing to keep, and the result is null.
  if (!data) return paymentTermId ? { paymentTermId } : null;
  return {
    ...data,
    paymentTermId: data.paymentTermId || paymentTermId,
    cash: filledShare(data.cash),
    credit: filledShare(data.credit),
  };
}

export async function fetchPaymentTerms(invoice: InvoiceToPay, signal: AbortSignal): Promise<Choice[]> {
  const { data } = await api.root.post(
    'orderPayment/list',
    { ...invoiceFields(invoice), isFaceToFace: true },
    { signal },
  );
  // Empty parts are dropped before joining, so an entry with only a description has no stray dash
  // in its label.
  return listOf<Entry>(data).map(({ paymentTermId, shopGradeName, description }) => ({
    value: textOf(paymentTermId),
    label: [shopGradeName, description].filter(Boolean).join(' - '),
  }));
}

export async function deleteAllPayments(orderHeaderId: string): Promise<void> {
  // The id becomes part of the path, so it is encoded to keep a slash or a question mark from
  // changing the route.
  await api.root.delete(`orderPayment/delete/faceToFace/withDetails/${encodeURIComponent(orderHeaderId)}`);
}

export async function saveNesieh(body: NesiehBody): Promise<void> {
  await api.root.post('orderPayment/faceToFace/nesieh', body);
}

export async function saveCashBox(body: CashBoxBody): Promise<void> {
  // A put, unlike the posts that add payments, because it replaces the invoice's one cash amount.
  await api.fin.put('receipt', body);
}

export async function addPos(body: PosBody): Promise<void> {
  await api.fin.post('posPayment', body);
}

export async function deletePos(posPaymentId: string): Promise<void> {
  await api.fin.post('posPayment/del', { posPaymentId });
}

export async function addVoucher(body: VoucherBody): Promise<void> {
  await api.fin.post('voucher', body);
}

export async function deleteVoucher(voucherId: string, orderHeaderId: string): Promise<void> {
  await api.fin.post('voucher/del', { voucherId, orderHeaderId });
}

export async function addCheque(body: ChequeBody): Promise<void> {
  await api.fin.post('cheque', body);
}

export async function deleteCheque(chequeId: string, orderHeaderId: string): Promise<void> {
  await api.fin.post('cheque/del', { chequeId, orderHeaderId });
}

export async function fetchPosList(signal: AbortSignal): Promise<Choice[]> {
  const { data } = await api.fin.post('pos/list', {}, { signal });
  // The strict comparison also drops terminals whose `isActive` is missing or null.
  return listOf<Record<string, unknown>>(data)
    .filter(({ isActive }) => isActive === true)
    .map(({ detailId, detailName, terminalNo }) => ({
      value: textOf(detailId),
      label: `${textOf(detailName)} | شماره ترمینال: ${isolateCode(textOf(terminalNo))}`,
    }));
}

export async function fetchCashBoxes(signal: AbortSignal): Promise<Choice[]> {
  const { data } = await api.fin.post('cash/list', undefined, { signal });
  return listOf<Entry>(data).map(({ detailId, detailName }) => ({
    value: textOf(detailId),
    label: textOf(detailName),
  }));
}

export async function fetchBankAccounts(signal: AbortSignal): Promise<AccountChoice[]> {
  const { data } = await api.fin.post('ownerbank/payable/list', { ownerNetworkId: null }, { signal });
  // The three numbers are taken out so that they can be returned as received besides being
  // formatted in the label. VoucherDraft formats them again for its hint. In the label, an empty
  // number shows as a dash.
  return listOf<Entry>(data).map(({ sheba, cardNo, accountNo, ...account }) => ({
    value: textOf(account.ownerBankDetailId),
    label: [
      textOf(account.bankName),
      `شعبه ${textOf(account.branchName)}`,
      `کد شعبه ${isolateCode(textOf(account.branchNo))}`,
      textOf(account.bankAccountOwnerName),
      `شبا: ${isolateCode(sheba) || '-'}`,
      `کارت: ${isolateCode(cardNo) || '-'}`,
      `حساب: ${isolateCode(accountNo) || '-'}`,
    ].join(' | '),
    sheba,
    cardNo,
    accountNo,
  }));
}

export async function fetchCustomerCredit(
  ownerNetworkId: string,
  signal: AbortSignal,
): Promise<CustomerCredit | null> {
  const { data } = await api.buz.get('ownerNetworkCredit', { params: { ownerNetworkId }, signal });
  // The answer is treated as a list, and only the entry with the requested id counts. If there is
  // none, the result is null, not another customer's credit.
  return listOf<CustomerCredit>(data).find(entry => entry.ownerNetworkId === ownerNetworkId) ?? null;
}

export async function uploadPaymentImage(
  orderHeaderId: string,
  paymentId: string,
  slot: number,
  image: PickedImage,
): Promise<void> {
  const form = new FormData();
  // Awaited so that the file is in the form before the text fields are added and the form is sent.
  await appendFile(form, 'file', {
    uri: image.uri,
    name: uploadFileName(image.mimeType),
    type: image.mimeType,
  });
  Object.entries(attachmentFields(orderHeaderId, paymentId, slot)).forEach(([name, text]) =>
    form.append(name, text),
  );
  await api.root.post(FACE_TO_FACE_UPLOAD_URL, form, AS_FORM);
}
