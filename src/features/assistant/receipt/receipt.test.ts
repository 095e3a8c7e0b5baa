/*
 * Tests how a reading becomes rows, a form and a question, mostly with one shared set of fields.
 */
import { formOf, questionOf } from './receiptForm';
import { hasFieldToCheck, receiptViewOf } from './receiptView';

/**
 * Each entry is an edge case: an unknown key, Persian digits, a blank value, an amount with
 * separators and decimals, and a date with a time.
 */
const fields = {
  odd: { value: '' },
  tracking_number: { value: '۱۲۳' },
  rrn: { value: ' ' },
  amount_rial: { value: '1,250,000.00', needs_review: true },
  paid_at: { value: '1403/05/12 14:35' },
};

test('a receipt shows its amount separately, and its fields in their fixed order', () => {
  const view = receiptViewOf({ index: 2, fields, missing: ['bank'] });
  expect(view).toMatchObject({
    title: 'رسید ۲',
    kindLabel: 'رسید',
    amount: '۱٬۲۵۰٬۰۰۰ ریال',
    missing: ['بانک'],
  });
  // `odd` comes first in the fixture but last here, since it has no fixed place.
  expect(view.rows.map(({ key }) => key)).toEqual(['paid_at', 'rrn', 'tracking_number', 'odd']);
  expect(view.rows.at(-1)).toMatchObject({ label: 'odd', value: '—' });
});

test('a terminal’s report shows its summary, and has to be checked if one transaction has to', () => {
  const report = {
    index: 1,
    kind: 'batch_summary',
    summary: { total_rial: { value: 900 }, count: { value: 1 } },
  };
  expect(receiptViewOf({ ...report, transactions: [fields] })).toMatchObject({
    amount: '۹۰۰ ریال',
    rows: [{ key: 'count' }],
    transactions: [{ title: 'تراکنش ۱' }],
  });
  // The second report has to be checked because of `amount_rial` in its only transaction.
  expect([report, { ...report, transactions: [fields] }].map(hasFieldToCheck)).toEqual([false, true]);
});

test('the form starts with what was read', () => {
  // The blank `rrn` is passed over, so the number comes from `tracking_number`.
  expect(formOf({ index: 1, fields })).toEqual({ number: '123', date: '1403/05/12', amount: '۱٬۲۵۰٬۰۰۰' });
});

test.each([
  [{ field: 'account' }, 'account'],
  [{ missing: ['bank_account'] }, 'account'],
  [{ field: 'payer', missing: ['account'] }, 'counterparty'],
])('what the question %j is about', (answer, field) => {
  expect(questionOf(answer).field).toBe(field);
});
