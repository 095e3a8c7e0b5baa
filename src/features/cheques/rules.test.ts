/*
 * Covers the rules for cheques: the actions a cheque offers and what they send, the edit form, the
 * list request, the bank lines and the history entries. One sample cheque serves as the base, and
 * the cases override only the fields they are about. Several cases use toStrictEqual because a
 * property that is absent must not turn into one that is undefined.
 */
import { formatMoney, formatMoneyInput } from '@/core/format/money';

import { buildOperationBody, chequeActionsFor, confirmTextOf, operationProblem } from './actions';
import { buildChequeEditBody, chequeEditDirty, chequeEditErrors, chequeEditFormOf } from './editForm';
import { chequeHistoryEntries } from './history';
import {
  BLANK_STATE,
  buildChequeListBody,
  chequeBankLinesOf,
  type ChequeRow,
  DEPOSITED_TO_BANK_STATE,
  ENDORSED_STATE,
  GUARANTEE_RECEIPT_KIND,
  ISSUED_STATE,
  RECALLED_STATE,
  RECEIVED_STATE,
} from './rules';

/**
 * The due date has a time and a fraction of a second on purpose, so the edit cases can show that
 * an unchanged day sends this exact text back.
 */
const cheque: ChequeRow = {
  chequeId: 'c1',
  chequeSerial: '4512',
  chequeSeries: '12/A',
  chequeDate: '2026-03-05T14:30:00.1234567',
  chequeAmount: 1_500_000,
  chequeState: RECEIVED_STATE,
};
/**
 * Months count from zero, so this is 9 April. The time just before midnight shows that the local
 * day is sent, with its time cut off.
 */
const day = new Date(2026, 3, 9, 23, 50);

describe('actions', () => {
  // The actions depend on direction and state together: a received state offers three actions on
  // an incoming cheque, but only revert on an outgoing one. A guarantee receipt loses the
  // handover, and an endorsed cheque offers nothing.
  it.each([
    ['incoming', RECEIVED_STATE, null, ['reject', 'handover', 'revert']],
    ['incoming', DEPOSITED_TO_BANK_STATE, null, ['reject', 'accept', 'revert']],
    ['incoming', RECALLED_STATE, null, ['receive', 'revert']],
    ['incoming', RECEIVED_STATE, GUARANTEE_RECEIPT_KIND, ['reject', 'revert']],
    ['incoming', ENDORSED_STATE, null, []],
    ['incoming', null, null, ['revert']],
    ['outgoing', ISSUED_STATE, null, ['passed', 'returned', 'revert']],
    ['outgoing', BLANK_STATE, null, ['removed', 'revert']],
    ['outgoing', RECEIVED_STATE, null, ['revert']],
  ] as const)('an %s cheque in %s of kind %s offers %j', (direction, chequeState, receiptKind, actions) => {
    expect(chequeActionsFor({ ...cheque, chequeState, receiptKind }, direction)).toEqual(actions);
  });

  // A handover without account and date reports the account first. Passed needs neither.
  it.each([
    ['handover', 'حساب بانکی را انتخاب کنید.'],
    ['reject', 'تاریخ استرداد چک را وارد کنید.'],
    ['passed', null],
  ] as const)('%s with nothing chosen: %s', (action, problem) => {
    expect(operationProblem(action, null, null)).toBe(problem);
  });

  // Each action gets the bank b1, but only the handover sends it. Revert gets a date as well and
  // must leave passedDate out entirely.
  it.each([
    ['handover', day, { operation: 1, bankDetailId: 'b1', passedDate: '2026-04-09T00:00:00' }],
    ['passed', null, { operation: 3, bankDetailId: null }],
    ['revert', day, { operation: 7, bankDetailId: null }],
  ] as const)('%s sends only what belongs to it', (action, date, fields) => {
    const expected = { chequeId: 'c1', currentState: RECEIVED_STATE, ...fields };
    expect(buildOperationBody(action, cheque, 'b1', date)).toStrictEqual(expected);
  });

  // A chequeAmount of zero is still a value, so the 7 in amount isn't used, and the question then
  // names no amount. Null does fall back to amount.
  it.each([
    [{ chequeAmount: 0, amount: 7 }, 'از وصول چک با شماره ۴۵۱۲ اطمینان دارید؟'],
    [{ chequeAmount: null, amount: 7_000 }, 'از وصول چک با شماره ۴۵۱۲ و مبلغ ۷٬۰۰۰ ریال اطمینان دارید؟'],
  ])('the question for %j', (amounts, question) => {
    expect(confirmTextOf('accept', { ...cheque, ...amounts }, formatMoney)).toBe(question);
  });
});

describe('editing', () => {
  const initial = chequeEditFormOf(cheque, formatMoneyInput);

  // Compares meaning for amounts and dates: the same number without separators, or the same day at
  // another time, is no change. A trailing space in the serial is one.
  it.each([
    [{ amount: '1500000', chequeDate: new Date(2026, 2, 5) }, false],
    [{ chequeSerial: '4512 ' }, true],
    [{ chequeDate: day }, true],
  ])('%j is a change: %s', (change, isDirty) => {
    expect(chequeEditDirty({ ...initial, ...change }, initial)).toBe(isDirty);
  });

  it('reports all empty fields at once, and accepts zero as an amount', () => {
    const form = { ...initial, chequeSerial: ' ', amount: '', chequeDate: null };
    expect(Object.keys(chequeEditErrors(form))).toEqual(['chequeSerial', 'amount', 'chequeDate']);
    expect(chequeEditErrors({ ...initial, amount: '۰' })).toEqual({});
  });

  // An unchanged day sends the original date text, and a new day is sent as midnight. Persian
  // digits and slashes in an amount are read as a number. An empty description is sent as null if
  // the cheque had none, but as '' if it had one, which makes the removal explicit.
  it.each([
    [
      { chequeDate: new Date(2026, 2, 5) },
      {},
      { chequeDateTime: cheque.chequeDate, chequeDescription: null },
    ],
    [{ chequeDate: day }, {}, { chequeDateTime: '2026-04-09T00:00:00' }],
    [{ chequeSerial: ' ۹۸ ', amount: '۲/۰۰۰/۰۰۰' }, {}, { chequeSerial: '98', amount: 2_000_000 }],
    [{}, { chequeDescription: 'پیشین' }, { chequeDescription: '' }],
  ])('%j of a cheque with %j', (change, listed, sent) => {
    expect(buildChequeEditBody({ ...initial, ...change }, { ...cheque, ...listed })).toMatchObject(sent);
  });
});

// The unknown x is dropped, and c and a come out as a and c. The search of two spaces must leave
// no searchText property at all.
it('requests only states of the lookup, in its order, and leaves out a blank search', () => {
  const lookup = ['a', 'b', 'c'].map(id => ({ id, meaning: id }));
  expect(buildChequeListBody('outgoing', ['c', 'x', 'a'], lookup, null, '  ')).toStrictEqual({
    isReceipt: false,
    chequeState: ['a', 'c'],
    detailId: null,
  });
});

// A branch number without a branch name isn't shown, so the first account line is null. The
// account title stands in for a missing bank name.
it.each([
  [
    { bankAccountTitle: 'جاری', bankAccountBranchNo: '7' },
    { bank: 'جاری', account: null },
  ],
  [
    { bankAccountBranchName: 'بازار', bankAccountBranchNo: '7', bankAccountNo: '55' },
    { bank: '', account: 'شعبه بازار (7) · حساب 55' },
  ],
])('the bank lines of %j', (fields, lines) => {
  expect(chequeBankLinesOf({ ...cheque, ...fields })).toEqual(lines);
});

// Only the last bank part moves to the reference; an earlier one stays in the reason. If nothing
// else is left, the reason is undefined.
it.each([
  ['بانک: سپهر', undefined, 'رسید · بانک: سپهر'],
  ['دیر شد', 'دیر شد', 'رسید'],
  ['دیر شد · بانک: الف · بانک: ب', 'دیر شد · بانک: الف', 'رسید · بانک: ب'],
  [null, undefined, 'رسید'],
])('the bank in the reason %s moves to the reference', (text, reason, reference) => {
  const [entry] = chequeHistoryEntries([{ rowNumber: 1, referenceTitle: 'رسید', reason: text }]);
  expect(entry).toMatchObject({ id: '1-0', reason, reference });
});
