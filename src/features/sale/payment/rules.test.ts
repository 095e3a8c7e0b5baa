/*
 * Checks the payment rules that need no screen: when an invoice can be finished, which days a
 * deferral may have, when another payment row may be added, and how cheques and pictures are
 * checked and sent. Most cases are tables whose last column is the expected result. The records
 * hold only the fields that a rule reads, and the current time is passed in, so the results don't
 * depend on the day of the run.
 */
import { attachmentFields, invalidIdField, storedImageOf } from './attachment/rules';
import { chequeBody, type ChequeDraft, chequeErrors, EMPTY_CHEQUE } from './cheque';
import type { Instalment } from './records';
import { canAddRow, confirmBlockReason, isNesiehDayAllowed, sectionTotal } from './rules';
import { isRecordOf } from './sections/paymentKinds';

/**
 * A month of the credit share. With a dueDate, its remainder counts as registered without a
 * cheque.
 */
const month = (remain: number, dueDate?: string): Instalment => ({
  orderPaymentId: 'm',
  remain,
  dueDate,
  paymentDetailList: [],
});

// A term without shares doesn't count as chosen. If both shares have a remainder, cash is reported
// first. A due date or an overpayment settles the cash share, but each credit month needs its own
// date: of 501, the 1 without a date still blocks.
it.each([
  [{ paymentTermId: 't' }, 'ابتدا روش پرداخت را انتخاب کنید.'],
  [
    { cash: { remain: 1, list: [] }, credit: { remain: 5, list: [] } },
    'ماندهٔ پرداخت نقدی هنوز صفر نشده است.',
  ],
  [{ cash: { remain: 1_000, dueDate: '2026-03-05', list: [] } }, null],
  [{ cash: { remain: -200, list: [] } }, null],
  [
    { credit: { remain: 501, list: [month(500, '2026-04-05'), month(1)] } },
    'ماندهٔ پرداخت اعتباری هنوز صفر نشده است.',
  ],
  [{ credit: { remain: 500, list: [month(500, '2026-04-05')] } }, null],
])('finishing with %j: %s', (header, reason) => {
  expect(confirmBlockReason(header)).toBe(reason);
});

// Three days from 30 December reach 2 January. An undefined limit gives the same result as 3,
// while null allows only the day itself. Past days and an empty text are refused.
it.each([
  ['2026-01-02T00:00:00', 3, true],
  ['2026-01-02', undefined, true],
  ['2026-01-03', undefined, false],
  ['2025-12-30', null, true],
  ['2025-12-31', null, false],
  ['2025-12-29', 3, false],
  ['', 3, false],
])('late on 30 December, %s within %s days: %s', (day, maxDays, isAllowed) => {
  // Months count from 0, so 11 is December. Ten minutes before midnight, the rule must count
  // calendar days and not spans of 24 hours.
  expect(isNesiehDayAllowed(day, maxDays, new Date(2025, 11, 30, 23, 50))).toBe(isAllowed);
});

// If a picture is needed, only the last row must have one: a picture in the first row doesn't
// help. The back of a cheque is enough. With nothing left to pay, no row can be added.
it.each([
  [1_000, [{}], true, false],
  [1_000, [{}], false, true],
  [1_000, [], true, true],
  [1_000, [{}, { imageNames: ['', 'back.jpg'] }], true, true],
  [1_000, [{ imageName: 'slip.jpg' }, {}], true, false],
  [0, [], false, false],
])('with %i left after %j, a picture needed: %s', (remain, rows, needsImage, canAdd) => {
  const payments = rows.map(row => ({ paymentId: 'p', ...row }));
  expect(canAddRow(false, remain, payments, needsImage)).toBe(canAdd);
});

// Plain addition would join the texts instead of adding them; null counts as 0.
it('adds up amounts that are texts or missing', () => {
  expect(sectionTotal(['12', null, 30].map(amount => ({ paymentId: 'p', amount })))).toBe(42);
});

describe('a cheque', () => {
  // Valid as it stands, so each case below changes one field and expects an error for that field
  // alone.
  const cheque: ChequeDraft = {
    amount: '5000',
    paymentDate: new Date(2026, 2, 5),
    chequeSeries: 'AB/12',
    chequeSerial: '778899',
    chequeSayadi: '1234567890123456',
    bankNameId: 'b1',
    branchCode: '۱۲',
    branchName: 'بازار',
  };

  it.each([
    [{}, {}],
    [{ chequeSeries: 'AB 12' }, { chequeSeries: 'سری چک نامعتبر است.' }],
    [{ chequeSeries: '12345678901' }, { chequeSeries: 'سری چک حداکثر ۱۰ کاراکتر است.' }],
    [{ chequeSerial: '' }, { chequeSerial: 'سریال چک الزامی است.' }],
    [{ chequeSayadi: '123456789012345' }, { chequeSayadi: 'شماره صیادی باید ۱۶ رقم باشد.' }],
  ])('with %j', (change, errors) => {
    expect(chequeErrors({ ...cheque, ...change }, true)).toEqual(errors);
  });

  it('has a date of its own only in the cash share', () => {
    // Compares the order too, so chequeErrors must list its fields in the order of EMPTY_CHEQUE.
    expect(Object.keys(chequeErrors(EMPTY_CHEQUE, true))).toEqual(Object.keys(EMPTY_CHEQUE));
    expect(chequeErrors(EMPTY_CHEQUE, false)).not.toHaveProperty('paymentDate');
    expect(chequeBody(cheque, 'm', true).chequeDateTime).toBe('2026-03-05T00:00:00');
    expect(chequeBody(cheque, 'm', false)).not.toHaveProperty('chequeDateTime');
  });

  it('goes out with its branch code in Latin digits', () => {
    expect(chequeBody(cheque, 'm', false).branchCode).toBe('12');
  });
});

describe('pictures', () => {
  // Has letters in both cases, as the id check ignores case.
  const guid = '0A1B2C3D-0000-4000-8000-00000000000f';

  it('are sent with their side, and only for payments that the server knows', () => {
    expect(attachmentFields(guid, guid, 0)).not.toHaveProperty('slot');
    expect(attachmentFields(guid, guid, 2).slot).toBe('2');
    expect(invalidIdField(attachmentFields(guid, guid, 1))).toBeUndefined();
    // The order's id is valid, so the search goes on to the payment's.
    expect(invalidIdField(attachmentFields(guid, '123', 1))).toBe('id');
  });

  // An empty front falls back to imageName, but a missing back doesn't. Only the scheme is put in
  // lower case; the rest of the address keeps its capitals.
  it.each([
    [{ imageName: 'one.jpg', imageNames: ['', 'back.jpg'] }, 1, 'one.jpg'],
    [{ imageName: 'one.jpg' }, 2, ''],
    [{ imageName: 'HTTPS://files.test/A.jpg' }, 0, 'https://files.test/A.jpg'],
  ])('%j holds in slot %i "%s"', (images, slot, path) => {
    expect(storedImageOf({ paymentId: 'p', ...images }, slot)).toBe(path);
  });
});

// Numbers above 2^53 lose precision: 9999000011112221 becomes 9999000011112220, and must still
// match. A missing number or type doesn't rule a row out, a different one does.
it.each([
  ['as it was sent', { chequeSayadi: '9999000011112221' }, true],
  ['with its number rounded, as a long one is in JSON', { chequeSayadi: Number('9999000011112221') }, true],
  ['without its number', {}, true],
  ['under another number', { chequeSayadi: '1111000011112221' }, false],
  ['of another amount', { amount: 501 }, false],
  ['of another kind', { paymentType: 'pos' as const }, false],
])('whether a lost cheque is found in a row %s', (_, fields, isFound) => {
  // The amount is sent as text and comes back as a number, so '500' must equal 500.
  const sent = { amount: '500', chequeSayadi: '9999000011112221' };
  expect(isRecordOf('cheque', { paymentId: 'p', amount: 500, ...fields }, sent)).toBe(isFound);
});
