/*
 * Checks the dashboards' pure rules with plain values: which view opens, what a request contains,
 * how refusals are recognised, and how figures are summed, ranked, rounded and toned. Nothing is
 * rendered or fetched. Most cases sit on a boundary, such as a tie, a null or an exact limit, so a
 * changed expectation usually means a changed rule.
 */
import { debtorRisk } from './accountant/rules';
import { ordersInProgress, PIPELINE_TONES, provinceRows, queueTotals, todayChange } from './executive/rules';
import { dashboardRequest, isNoDashboardMessage, isNotAllowedMessage, pickView, viewsOf } from './kinds';
import { barLengths, knownEntries, kpiChange } from './rules';
import { collectionRate, initialsOf, sellerName } from './sales/rules';

// Each rejected kind fails differently: 2 is allowed but not available, 9 is available but not
// allowed, and 10 is in both lists but has no title.
test('the views are the known kinds that are allowed and available, in the server’s order', () => {
  expect(viewsOf({ allowed: [7, 1, 10, 2, 5], available: [1, 5, 7, 9, 10] })).toEqual([7, 1, 5]);
});

// In the third row neither 3 nor 4 is among the views, so the first view, 1, is shown. With no
// views at all, the server's kind stands.
test.each([
  [5, [1, 5], 1, 5],
  [3, [1, 5], 5, 5],
  [3, [1, 5], 4, 1],
  [null, [], 4, 4],
])('remembered %p among %p, with the server naming %p, shows %p', (remembered, views, serverKind, shown) => {
  expect(pickView(remembered, views, serverKind)).toBe(shown);
});

test.each([
  [5, ['w1'], {}],
  [1, [], { compareWithPrevious: true }],
  [9, [], { warehouseIds: null }],
  [9, ['w1'], { warehouseIds: ['w1'] }],
])('kind %p with warehouses %p adds %p to the period', (kind, ids, added) => {
  const days = { fromDate: '2026-03-01', toDate: '2026-03-07' };
  // Unlike `toEqual`, the strict form also fails on a key that is present but undefined, so kind 5
  // must leave out both optional keys even though a warehouse was passed.
  expect(dashboardRequest(kind, { preset: 'last7', ...days }, ids)).toStrictEqual({ ...days, ...added });
});

// The message has a doubled space, two vowel marks and a zero-width non-joiner, which are stripped
// from both the message and the phrase before they are compared.
test('the server’s refusals are recognised however they are spelled', () => {
  const message = 'این داشبورد برای  نقشِ شما مُجاز\u200cنیست.';
  expect([message, '', null].map(isNotAllowedMessage)).toEqual([true, false, false]);
  expect([message, 'داشبوردی تعریف\u200cنشده است'].map(isNoDashboardMessage)).toEqual([false, true]);
});

test('sums count every entry, bars only the first of each known key', () => {
  const entry = (key: string, count: number | null) => ({ key, title: key, count });
  const pipeline = [
    entry('invoice', 200),
    entry('returned', 900),
    entry('draft', 10),
    entry('draft', 4),
    entry('proforma', null),
  ];
  // The order of the keys in `PIPELINE_TONES` decides the order of the bars, which is why the
  // invoices come last here although they are first in the input.
  const drawn = knownEntries(pipeline, Object.keys(PIPELINE_TONES));
  // Both drafts count and the null counts as 0: 10 + 4 + 0 = 14. The invoiced and returned entries
  // are not in progress.
  expect(ordersInProgress(pipeline)).toBe(14);
  expect(drawn.map(({ key }) => key)).toEqual(['draft', 'proforma', 'invoice']);
  // The longest bar is 200, so the first draft's 10 gives 5 percent; the second draft isn't drawn.
  expect(barLengths(drawn.map(({ count }) => count))).toEqual([5, 0, 100]);
});

test('provinces beyond the five largest are summed', () => {
  // The second parameter is the array index, so the keys run from p0 to p6 in input order, not by
  // size.
  const provinces = [10, 70, 30, 70, 50, 20, 60].map((saleAmount, rank) => ({
    key: `p${rank}`,
    label: '',
    rank,
    saleAmount,
    sharePercent: saleAmount / 10,
  }));
  const rows = provinceRows(provinces);
  // The two provinces with 70 keep their input order, p1 before p3. The remaining 10 and 20 make
  // up the last row: 30 in amount and 1 + 2 = 3 percent in share.
  expect(rows.map(({ key }) => key)).toEqual(['p1', 'p3', 'p6', 'p4', 'p2', '__other']);
  expect(rows[5]).toMatchObject({ saleAmount: 30, sharePercent: 3 });
  expect(provinceRows(provinces.slice(0, 5))).toHaveLength(5);
});

// Half of 5 is 2.5, which rounds up to 3 late. A share of 150 percent is held at all 4, and -10
// percent at none. In the last case each queue has 0.4 late and rounds to 0, whereas rounding the
// sum of 0.8 would give 1.
test.each([
  ['half an order is late', [[5, 50, 1]], { within: 2, over: 3, attention: 0 }],
  [
    'shares stay within bounds',
    [
      [4, 150, 4],
      [6, -10, 1],
    ],
    { within: 6, over: 4, attention: 4 },
  ],
  [
    'each queue is rounded alone',
    [
      [2, 20, 1],
      [2, 20, 2],
    ],
    { within: 4, over: 0, attention: 2 },
  ],
])('queue totals: %s', (_, queues, totals) => {
  expect(
    queueTotals(queues.map(([openCount, overSlaPercent, status]) => ({ openCount, overSlaPercent, status }))),
  ).toEqual(totals);
});

test.each([
  [null, 5, { note: 'جدید', tone: 'accent' }],
  [{}, -12.5, { note: '▼ ۱۲٫۵٪', tone: 'danger' }],
  [{}, 0, { note: '▲ ۰٪', tone: 'success' }],
])('today after %p, changed by %p', (previous, saleAmountChangePercent, look) => {
  const kpi = { previous, saleAmountChangePercent };
  expect(todayChange(kpi)).toEqual(look);
  // An empty previous period still counts as one to compare with; only a null one leaves
  // `kpiChange` without a result.
  expect(kpiChange(kpi, saleAmountChangePercent) === null).toBe(previous === null);
});

test('a debtor’s risk follows the longest delay', () => {
  // The limits are exclusive: 60 days is still a warning and 61 is a danger, while 0 and null both
  // mean no delay.
  expect([61, 60, 1, 0, null].map(days => debtorRisk(days).tone)).toEqual([
    'danger',
    'warning',
    'warning',
    'success',
    'success',
  ]);
});

test('a salesperson’s rate and name', () => {
  // 1400 / 1900 is 0.73684, which becomes 737 thousandths and then 73.7.
  expect([collectionRate(1400, 1900), collectionRate(5, 0)]).toEqual([73.7, null]);
  expect(sellerName('علی', '00000000-0000-0000-0000-000000000000')).toBe('نامشخص');
  // At most two words are used, and the empty pieces left by leading or doubled spaces are dropped
  // first.
  expect([' سید  علی رضایی', 'علی', ' '].map(initialsOf)).toEqual(['س ع', 'ع', '؟']);
});
