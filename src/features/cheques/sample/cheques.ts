import { formatJalaliDate, formatTime } from '@/core/format/dates';
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { bankAccounts } from '@/features/sampleBusiness/bankAccounts';
import { serverNow } from '@/features/sampleBusiness/days';
import { matchesWords } from '@/features/sampleBusiness/grid';
import { sampleId } from '@/features/sampleBusiness/ids';
import {
  allCheques,
  type ChequeState,
  type LivingCheque,
  moveCheque,
  stateOf,
} from '@/features/sampleBusiness/living/chequeBook';
import { documentOfCheque } from '@/features/sampleBusiness/living/documentBook';
import { fullName, staff } from '@/features/sampleBusiness/people';

import { type ChequeAction, chequeActionsFor, type ChequeOperationBody, OPERATION_OF } from '../actions';
import type { ChequeEditBody } from '../editForm';
import type { ChequeHistoryRow } from '../history';
import {
  BLANK_STATE,
  type ChequeListBody,
  type ChequeRow,
  DEPOSITED_TO_BANK_STATE,
  ENDORSED_STATE,
  GUARANTEE_RECEIPT_KIND,
  ISSUED_STATE,
  RECALLED_STATE,
  RECEIVED_STATE,
} from '../rules';

export const CHEQUE_STATES: Record<ChequeState, { id: string; meaning: string }> = {
  received: { id: RECEIVED_STATE, meaning: 'دریافت‌شده' },
  deposited: { id: DEPOSITED_TO_BANK_STATE, meaning: 'واگذار به بانک' },
  collected: { id: sampleId('other', 201), meaning: 'وصول‌شده' },
  recalled: { id: RECALLED_STATE, meaning: 'مستردشده' },
  endorsed: { id: ENDORSED_STATE, meaning: 'خرج‌شده' },
  blank: { id: BLANK_STATE, meaning: 'سفید' },
  issued: { id: ISSUED_STATE, meaning: 'صادرشده' },
  passed: { id: sampleId('other', 202), meaning: 'پاس‌شده' },
  bounced: { id: sampleId('other', 203), meaning: 'برگشتی' },
  voided: { id: sampleId('other', 204), meaning: 'باطل‌شده' },
};

const STATE_AFTER: Record<Exclude<ChequeAction, 'revert'>, ChequeState> = {
  reject: 'recalled',
  handover: 'deposited',
  accept: 'collected',
  passed: 'passed',
  returned: 'bounced',
  removed: 'voided',
  receive: 'received',
};

function rowOf(cheque: LivingCheque): ChequeRow {
  const state = CHEQUE_STATES[stateOf(cheque)];
  const { documentId, documentNo } = documentOfCheque(cheque);
  return {
    chequeId: cheque.chequeId,
    chequeSerial: cheque.serial,
    chequeSeries: cheque.series,
    chequeSayadi: cheque.sayadi,
    chequeDate: cheque.dueDate,
    chequeAmount: cheque.amount,
    chequeState: state.id,
    chequeStateDesc: state.meaning,
    receiptKind: cheque.isGuarantee ? GUARANTEE_RECEIPT_KIND : null,
    detailName: cheque.party?.businessName,
    detailCode: cheque.party?.detailCode,
    chequeDescription: cheque.description || null,
    documentId,
    documentNoStr: String(documentNo),
    bankAccountBankName: cheque.bankName,
    bankAccountBranchName: cheque.branchName,
    bankAccountBranchNo: cheque.branchCode,
  };
}

function chequeBy(chequeId: string): LivingCheque {
  const cheque = allCheques().find(each => each.chequeId === chequeId);
  if (!cheque) throw new DevFixtureRefusal(404);
  return cheque;
}

export function listCheques({ isReceipt, chequeState, detailId, searchText }: ChequeListBody): ChequeRow[] {
  return allCheques()
    .filter(
      ({ isIncoming, party }) => isIncoming === isReceipt && (!detailId || party?.detailId === detailId),
    )
    .filter(({ serial, sayadi, party, bankName }) =>
      matchesWords(searchText, [serial, sayadi, party?.businessName, bankName]),
    )
    .filter(cheque => chequeState.length === 0 || chequeState.includes(CHEQUE_STATES[stateOf(cheque)].id))
    .map(rowOf);
}

export function historyOf(chequeId: string): ChequeHistoryRow[] {
  return chequeBy(chequeId).steps.map(({ from, to, at, reason }, place) => ({
    rowNumber: place + 1,
    stage: 'چک',
    fromState: from && CHEQUE_STATES[from].meaning,
    toState: CHEQUE_STATES[to].meaning,
    changeDateStr: formatJalaliDate(at),
    changeTimeStr: formatTime(at),
    changeUserName: fullName(staff[0]),
    reason,
  }));
}

export function operate({ chequeId, operation, bankDetailId, currentState }: ChequeOperationBody): void {
  const cheque = chequeBy(chequeId);
  const row = rowOf(cheque);
  if (row.chequeState !== currentState)
    throw new DevFixtureRefusal(409, 'وضعیت چک در این فاصله تغییر کرده است.');

  const offered = chequeActionsFor(row, cheque.isIncoming ? 'incoming' : 'outgoing');
  const action = offered.find(name => OPERATION_OF[name] === operation);
  if (!action) throw new DevFixtureRefusal(400, 'این عملیات در وضعیت فعلی چک مجاز نیست.');
  if (action === 'revert') return revert(cheque);

  const account = bankAccounts.find(({ detailId }) => detailId === bankDetailId);
  if (action === 'handover' && !account) throw new DevFixtureRefusal(400, 'حساب بانکی معتبر نیست.');
  moveCheque(cheque, STATE_AFTER[action], account && `بانک: ${account.bankName}`);
}

function revert(cheque: LivingCheque): void {
  if (cheque.states.length < 2) throw new DevFixtureRefusal(400, 'این چک مرحلهٔ قبلی ندارد.');
  const from = cheque.states.pop();
  cheque.steps.push({ from, to: stateOf(cheque), at: serverNow(), reason: 'بازگشت به مرحله قبل' });
}

export function correct(body: ChequeEditBody): void {
  const cheque = chequeBy(body.chequeId);
  const { amount, chequeSerial: serial, chequeDateTime: dueDate } = body;
  if (!amount) throw new DevFixtureRefusal(400, 'مبلغ چک باید بیشتر از صفر باشد.');
  const description = body.chequeDescription ?? '';
  Object.assign(cheque, { serial, series: body.chequeSeries, amount, dueDate, description });
  if (cheque.payment) Object.assign(cheque.payment, { number: serial, amount, dueDate, description });
}
