/*
 * Checks the rules for purchase invoices: when one can be registered, which fields are wrong, what
 * is sent and which suppliers are offered. The dates are built from local parts, because the
 * expected day is the local one.
 */
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';

import {
  canRegisterPurchase,
  purchaseErrors,
  type PurchaseForm,
  purchaseOrderBody,
  purchasePresetOf,
  sourceChoices,
} from './rules';

/**
 * Months count from 0, so the 2 stands for March.
 */
const now = new Date(2026, 2, 5, 9);
/**
 * Valid as it stands, so each case breaks only what it names. The Persian digit in `refNo` is
 * there to be converted.
 */
const form: PurchaseForm = {
  ownerSourceId: 's',
  refNo: '۷',
  warehouseId: 'w',
  issueDate: now,
  factorDescription: '',
};

test.each([
  [{}, true],
  [{ purchaseNo: 'PO-1' }, false],
  [{ hasPurchaseOrder: true }, false],
  [{ orderState: PROFORMA_STATE_ID }, false],
])('a purchase can be registered for %j: %s', (summary, can) => {
  expect(canRegisterPurchase({ orderHeaderId: '1', ...summary })).toBe(can);
});

// 23:00 on the same day passes although it is later than `now`, as only the days are compared.
test.each<[string, Partial<PurchaseForm>, boolean, string[]]>([
  ['later today', { issueDate: new Date(2026, 2, 5, 23) }, false, []],
  ['tomorrow', { issueDate: new Date(2026, 2, 6) }, false, ['issueDate']],
  [
    'goods with blanks for a number and no warehouse',
    { refNo: ' ', warehouseId: null },
    false,
    ['refNo', 'warehouseId'],
  ],
  ['a service without warehouse or date', { warehouseId: null, issueDate: null }, true, []],
])('the errors for %s', (_, change, service, fields) => {
  // This also fixes the order of the keys, which is that of the checks.
  expect(Object.keys(purchaseErrors({ ...form, ...change }, service, now))).toEqual(fields);
});

test('the day is sent as its local midnight; a cleared one, and the warehouse of a service, are left out', () => {
  expect(purchaseOrderBody('1', form, 'goods')).toMatchObject({
    issueDate: '2026-03-05T00:00:00',
    warehouseId: 'w',
    refNo: '7',
  });
  // JSON drops undefined keys, so the search runs over what would really be sent.
  expect(JSON.stringify(purchaseOrderBody('1', { ...form, issueDate: null }, 'service'))).not.toMatch(
    /issueDate|warehouseId/,
  );
});

test('the supplier of a pull order is offered even if the list lacks it', () => {
  const preset = purchasePresetOf({
    orderHeaderId: '1',
    orderOriginType: 'Pull',
    requestedOwnerSourceId: 'p',
    requestedOwnerSourceName: 'پایا',
  });
  expect(sourceChoices([{ ownerSourceId: 's', detailCode: 7, nickName: 'توکا' }], preset)).toEqual([
    { value: 'p', label: 'پایا' },
    { value: 's', label: '7 - توکا' },
  ]);
});
