/*
 * Checks the credit rules as plain functions, without rendering or a server. Most tests are tables
 * in which a row changes a few fields of the shared `record` or `form` and names the expected
 * result. Cases that break two rules at once also fix which one is reported first.
 */
import { CONFIRMED_RECEIPT_STATE } from '@/core/server/receiptStates';

import { buildUpdateCreditBody, type CreditForm, creditFormProblem } from './form/rules';
import {
  CREDIT_ROLES,
  creditPermissions,
  creditRowActions,
  filterCustomers,
  GUARANTEE_CHEQUE_CREDIT_TYPE,
  sortCustomers,
  statusOf,
} from './rules';

/**
 * The amount is text with decimals, which the update test expects to become '5000000'.
 */
const record = { creditId: 'c1', ownerNetworkId: 'n1', creditType: 'stored', amount: '5000000.00' };
/**
 * A valid form to start from. Persian digits with a separator, equal dates and spaces around the
 * description are all accepted input.
 */
const form: CreditForm = {
  creditType: 'open',
  amount: '۱٬۲۰۰',
  fromDate: '2026-03-05',
  toDate: '2026-03-05',
  creditDesc: ' شرح ',
  isActive: true,
};

// Missing figures count as 0, so `{}` is active and `{ activeCredit: 1 }` has nothing remaining.
// Without any active credit a negative remainder does not limit, and `isActive: false` outranks
// the figures.
it.each([
  [{}, 'active'],
  [{ activeCredit: 0, remainingActiveCredit: -5 }, 'active'],
  [{ activeCredit: 1 }, 'limited'],
  [{ activeCredit: 1, isActive: false }, 'inactive'],
])('a customer with %j is %s', (figures, status) => {
  expect(statusOf({ ownerNetworkId: 'n1', ...figures })).toBe(status);
});

it('gives no rights to a user without the right to add', () => {
  expect(Object.values(creditPermissions(role => role !== CREDIT_ROLES.addCredit))).not.toContain(true);
  expect(creditPermissions(role => role !== CREDIT_ROLES.endCredit)).toEqual({
    canAdd: true,
    canEdit: true,
    canDelete: true,
    canEnd: false,
  });
});

it.each([
  [null, true, true, true],
  [null, false, true, false],
  ['draft', true, true, false],
  [CONFIRMED_RECEIPT_STATE, true, false, true],
  [CONFIRMED_RECEIPT_STATE, false, false, false],
])('receipt %s, active %s: delete %s, end %s', (receiptState, isActive, canDelete, canEnd) => {
  // A null state also makes `receiptId` null, so the first two rows describe a credit without a
  // receipt.
  const credit = { ...record, receiptId: receiptState && 'r1', receiptState, isActive };
  expect(creditRowActions(credit)).toMatchObject({ canDelete, canEnd });
});

// The second row lacks both type and amount and expects the type message; the fifth has a zero
// amount and no start date and expects the amount message. The guarantee cheque type is refused
// only when adding.
it.each([
  [{}, true, null],
  [{ creditType: null, amount: '' }, true, 'نوع اعتبار را انتخاب کنید.'],
  [{ creditType: GUARANTEE_CHEQUE_CREDIT_TYPE }, true, expect.stringContaining('نسخهٔ وب')],
  [{ creditType: GUARANTEE_CHEQUE_CREDIT_TYPE }, false, null],
  [{ amount: '۰', fromDate: '' }, true, 'مقدار اعتبار را وارد کنید.'],
  [{ amount: '۱٫۵' }, true, 'عدد اعشاری مجاز نیست.'],
  [{ fromDate: '', toDate: '' }, true, 'از تاریخ را انتخاب کنید.'],
  [{ toDate: '' }, true, 'تا تاریخ را انتخاب کنید.'],
  [{ toDate: '2026-03-04' }, true, 'تا تاریخ نباید پیش از از تاریخ باشد.'],
])('a form with %j, adding: %s', (change, adding, problem) => {
  // `toEqual` is needed because one expected value is a `stringContaining` matcher, which `toBe`
  // would compare by identity.
  expect(creditFormProblem({ ...form, ...change }, { adding })).toEqual(problem);
});

// Without a receipt the form's type and amount are sent, '۱٬۲۰۰' as '1200'. With one, the record's
// own values are sent instead of the form's.
it.each([
  [null, 'open', '1200'],
  ['r1', 'stored', '5000000'],
])('with receipt %s, an update sends type %s and amount %s', (receiptId, creditType, amount) => {
  const sent = { ...form, creditId: 'c1', ownerNetworkId: 'n1', creditType, amount, creditDesc: 'شرح' };
  expect(buildUpdateCreditBody(form, { ...record, receiptId })).toEqual(sent);
});

it('finds a code in any digits, and sorts names by the Persian alphabet', () => {
  const customers = [
    { ownerNetworkId: 'a', detailOwnerBusinessName: 'تهران', detailCode: 1204, remainingActiveCredit: -1 },
    { ownerNetworkId: 'b', detailOwnerBusinessName: ' ', detailOwnerFullDesc: 'پارس' },
  ];
  // '۱۲۰' with spaces around it finds code 1204, so part of a code is enough.
  expect(filterCustomers(customers, 'all', ' ۱۲۰ ')).toEqual([customers[0]]);
  // The second customer's business name is blank, so it sorts as 'پارس', before 'تهران'. By
  // balance it also leads, because its missing figure counts as 0 against -1.
  expect(sortCustomers(customers, 'name')[0]).toBe(customers[1]);
  expect(sortCustomers(customers, 'balance')[0]).toBe(customers[1]);
});
