/*
 * Tests the checks of the form, the request made from it, and the choice of alerts, totals and
 * header text. The cases lie on the borders of the rules: the first and last day of a year, times
 * within one day, missing dates, and amounts of 0 or null.
 */
import { DEFAULT_STATEMENT_FORM, statementRequestOf, validateStatementRange } from './form';
import { alertsOf, appliedTextOf, type StatementLine, totalLinesOf } from './rules';

const YEAR = {
  fiscalYearId: 'y',
  fiscalYear: 1405,
  startFiscalDate: '2026-03-21T00:00:00',
  finishFiscalDate: '2027-03-20T00:00:00',
};
/**
 * The texts have a time but no zone, so they are read as local time, like the dates a user picks.
 */
const at = (text: string | null) => (text ? new Date(text) : null);
/**
 * By default a line is an outermost formula with an amount, so it counts as a total unless a field
 * or its code prevents that.
 */
const line = (lineCode: string, fields: Partial<StatementLine> = {}): StatementLine => ({
  rowNumber: 1,
  label: '',
  lineType: 3,
  amount: 1,
  lineCode,
  ...fields,
});

// The first two cases pass: the year's last day counts up to its end, and an earlier time on the
// same day is not an earlier day. The next two are one day outside the year. Without a fiscal year
// any year is accepted, and a reversed period is reported as such.
test.each([
  ['2026-03-21T00:00', '2027-03-20T23:00', YEAR, undefined],
  ['2026-05-01T18:00', '2026-05-01T09:00', YEAR, undefined],
  ['2026-03-20T23:00', '2026-05-01T00:00', YEAR, 'همان سال مالی'],
  ['2026-05-01T00:00', '2027-03-21T00:00', YEAR, 'همان سال مالی'],
  ['2020-05-01T00:00', '2020-06-01T00:00', undefined, undefined],
  ['2026-05-02T00:00', '2026-05-01T23:00', YEAR, 'پیش از تاریخ شروع آن'],
  ['2020-05-01T00:00', null, YEAR, 'هر دو تاریخ'],
])('a comparison from %s to %s', (from, to, year, words) => {
  const form = {
    ...DEFAULT_STATEMENT_FORM,
    withCompare: true,
    compareFromDate: at(from),
    compareToDate: at(to),
  };
  // Without `words` the expected value is undefined, which means that there must be no message.
  expect(validateStatementRange(form, year).compare).toEqual(words && expect.stringContaining(words));
  expect(statementRequestOf(form).compareToDate).toBe(to && `${to.slice(0, 10)}T00:00:00`);
});

test('a comparison that is switched off is neither checked nor sent', () => {
  // The main period is reversed so that its own message is expected, while the incomplete
  // comparison must not add one. The request still carries the reversed date, as it is made
  // without checking.
  const form = {
    ...DEFAULT_STATEMENT_FORM,
    fromDate: at('2026-05-02T10:00'),
    toDate: at('2026-05-01T10:00'),
    compareFromDate: at('2020-01-01T00:00'),
  };
  expect(validateStatementRange(form, YEAR)).toEqual({ period: 'تاریخ پایان نباید پیش از تاریخ شروع باشد.' });
  expect(statementRequestOf(form)).toMatchObject({ fromDate: '2026-05-02T00:00:00', compareFromDate: null });
});

test.each([
  [-1, ['BALANCE_CHECK', 'A_DIR', 'B_DIRECT']],
  [0, ['A_DIR', 'B_DIRECT']],
  [null, ['A_DIR', 'B_DIRECT']],
])('the alerts with a balance check of %p', (amount, codes) => {
  // DIRECT_COST has the word at the start and must not match, as only the end of a code counts.
  // The balance check is last here but has to come first among the alerts.
  const lines = [
    line('A_DIR', { amount: null }),
    line('DIRECT_COST'),
    line('B_DIRECT'),
    line('BALANCE_CHECK', { amount }),
  ];
  expect(alertsOf(lines).map(alert => alert.line.lineCode)).toEqual(codes);
});

test('the totals are the first six outermost formulas that have an amount', () => {
  // Each of these fails exactly one condition: the code, the indent, the amount or the type.
  const others = [
    line('BALANCE_CHECK'),
    line('x', { indent: 1 }),
    line('y', { amount: null }),
    line('z', { lineType: 2 }),
  ];
  // Seven candidates show the limit of six, and their amount of 0 shows that zero is not treated
  // as missing.
  const totals = [...'abcdefg'].map(code => line(code, { amount: 0 }));
  expect(totalLinesOf([...others, ...totals])).toEqual(totals.slice(0, 6));
});

test('the applied text leaves out a measure that has no name', () => {
  // The missing end date appears as a dash, while the unknown measure disappears together with its
  // separator.
  expect(
    appliedTextOf({ fiscalYear: 1405, measure: 9, fromDate: YEAR.startFiscalDate, isBalancedOnly: true }),
  ).toBe('سال مالی ۱۴۰۵ · از ۱۴۰۵/۰۱/۰۱ تا — · فقط اسناد تراز');
});
