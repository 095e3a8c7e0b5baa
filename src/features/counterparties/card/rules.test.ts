/*
 * Checks the card's plain functions, without rendering: merging, periods, amounts, delays, ledger
 * search and invoice views. Most cases are tables whose rows each pin down one rule or fallback.
 */
import { dayOf } from '../rules';
import { isZeroAmount, overdueView, rialOf, roleBalanceOf } from './display';
import { openInvoiceViews } from './invoices/rules';
import { filterLedgerRows, showsAccountOf, statementRoleOptionsOf } from './ledger/rules';
import { rangeOfDates, rangeProblemOf } from './period';
import { mergeCustomerCard } from './rules';

// The details carry a counterparty here that must not get through: the summary has none, so the
// result is null.
test('the details replace the summary, except for the counterparty', () => {
  const parts = (city: string) => ({ header: { city }, financial: {}, credit: {} });
  const details = { ...parts('details'), counterparty: { overall: {}, roles: [] } };
  expect(mergeCustomerCard(parts('summary'), details)).toEqual({ ...parts('details'), counterparty: null });
  expect(mergeCustomerCard(undefined, undefined)).toBeUndefined();
});

// Times are dropped before comparing, so an end at 18:00 on the starting day is not reversed. The
// date with slashes is read as missing, which leaves one date and asks for both.
test.each([
  ['2026-05-01', '2026-05-01T18:00', ['2026-05-01T00:00:00', '2026-05-01T00:00:00'], undefined],
  ['2026-05-02', '2026-05-01', [null, null], 'پیش از شروع'],
  ['05/03/2024', '2026-05-01', [null, null], 'هر دو تاریخ'],
  [null, null, [null, null], undefined],
])('the period from %s to %s', (from, to, [fromDate, toDate], problem) => {
  const dates = { fromDate: dayOf(from), toDate: dayOf(to) };
  expect(rangeOfDates(dates)).toEqual({ fromDate, toDate });
  expect(rangeProblemOf(dates)).toEqual(problem && expect.stringContaining(problem));
});

// The number wins over the text "9", even when it is 0. With neither, the amount shows a dash,
// while the balance of a role falls back to zero.
test.each([
  ['9', 1500, '۱٬۵۰۰ ریال', '۱٬۵۰۰', false],
  ['9', 0, '۰ ریال', '۰', true],
  [' 12 ', null, '۱۲ ریال', '۱۲', false],
  ['0,000', null, '۰,۰۰۰ ریال', '۰,۰۰۰', true],
  [' ', null, '—', '۰', true],
])('the amount with the text %p and the number %p', (balance, balanceVal, rial, ofRole, isZero) => {
  expect(rialOf(balance, balanceVal)).toBe(rial);
  expect(roleBalanceOf({ role: 1, balance, balanceVal })).toBe(ofRole);
  expect(isZeroAmount(balance, balanceVal)).toBe(isZero);
});

// The tone follows the days even where the server's text is shown: "3 روز" with 0 days stays
// "success". A blank text gives way to the text made from the days.
test.each([
  [' ', 12, '۱۲ روز تأخیر', 'danger'],
  [null, 0, 'سررسید نشده', 'success'],
  ['3 روز', 0, '۳ روز', 'success'],
  [null, null, '—', 'neutral'],
])('a delay told as %p and %p days', (said, days, text, tone) => {
  expect(overdueView(said, days)).toEqual({ text, tone });
});

describe('the ledger', () => {
  // One row has its amount only as a number, the other only as text, so both sources have to be
  // searchable.
  const rows = [
    { rowNumber: 1, regDateStr: '1405/01/12', debitVal: 1_500_000, accountCodeStr: '11' },
    { rowNumber: 2, description: 'چک برگشتی', credit: '۱٬۲۰۰', accountCodeStr: '' },
  ];

  // "12" finds row 1 by its date and row 2 within 1200. Words may come in any order and in Arabic
  // letters or digits, but must all be in the same row. A lone comma folds to nothing and so
  // filters nothing.
  test.each([
    ['1500000', [1]],
    ['۱٬۵۰۰٬۰۰۰', [1]],
    ['1,200', [2]],
    ['12', [1, 2]],
    ['برگشتي ١٢٠٠ چك', [2]],
    ['چک 1500000', []],
    [',', [1, 2]],
  ])('is searched for %p', (query, found) => {
    expect(filterLedgerRows(rows, query).map(({ rowNumber }) => rowNumber)).toEqual(found);
  });

  test('shows the accounts for all roles, or if they differ', () => {
    expect(showsAccountOf({ role: 0, rows })).toBe(true);
    // The empty code of row 2 is ignored, which leaves "11" as the only account.
    expect(showsAccountOf({ role: 1, rows })).toBe(false);
    expect(showsAccountOf({ role: 1, rows: [...rows, { rowNumber: 3, accountCodeStr: '12' }] })).toBe(true);
  });

  // A role that isn't marked visible is left out, and with none left the customer chip stands in.
  // A role without a description is labelled with its number.
  test.each([
    [[{ role: 2, roleDesc: 'خرید' }], ['مشتری', 'همه']],
    [[{ role: 2, isVisible: true }], ['2', 'همه']],
  ])('offers chips for the roles %j', (roles, labels) => {
    expect(statementRoleOptionsOf(roles).map(({ label }) => label)).toEqual(labels);
  });
});

test('an invoice lists its items only if it has several', () => {
  // The blank cheque state must give way to the description.
  const returned = { sourceId: 'a', chequeStateDesc: ' ', description: 'قسط', returnAmountVal: 250_000 };
  const items = [returned, { sourceId: 'b', returnAmountVal: 0 }];
  // The second invoice has one item, so its list stays empty, and its key comes from its place, 1.
  // Fields not named here are ignored, but the arrays must match in length.
  expect(
    openInvoiceViews([{ orderHeaderId: 'o', invoiceNoStr: '7', items }, { items: [returned] }]),
  ).toMatchObject([
    {
      title: '۷',
      items: [
        { key: 'o-a', subtitle: 'قسط', returnText: 'برگشت از فروش ۲۵۰٬۰۰۰ ریال' },
        { subtitle: null, returnText: null },
      ],
    },
    { key: 'standalone-1', title: 'چک مستقل', items: [] },
  ]);
});
