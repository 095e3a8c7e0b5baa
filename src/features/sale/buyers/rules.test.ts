/*
 * Pins down the request bodies and labels that the buyer rules build. The cases share one set of
 * form values and two delivery helpers, and call the rules directly, with no server or rendering.
 */
import {
  changeCustomerLabel,
  DEFAULT_DELIVERY,
  EMPTY_NEW_CUSTOMER,
  findWalkInMatches,
  invoiceForExistingBuyer,
  invoiceForNewBuyer,
  invoiceForWalkIn,
  newBuyerBody,
} from './rules';

const values = {
  ...EMPTY_NEW_CUSTOMER,
  walkInName: '  علی   رضایی ',
  firstName: 'علی',
  managerFirstName: 'مینا',
  shopName: 'آریا',
};
/**
 * Starts from the counter default and switches to shipping, so a case differs only in its
 * warehouse.
 */
const shipped = (warehouseId: string | null) => ({ ...DEFAULT_DELIVERY, isFaceToFace: false, warehouseId });
/**
 * The id differs from the `w` in the deliveries, so the result shows which of the two warehouses
 * was used.
 */
const registration = { shopNetworkId: 'new', warehouseId: 'own' };

test.each([
  ['a walk-in buyer', invoiceForWalkIn(values, 'goods'), undefined],
  ['goods over the counter', invoiceForExistingBuyer('private', {}, DEFAULT_DELIVERY, 'goods'), null],
  ['a service', invoiceForExistingBuyer('private', {}, shipped('w'), 'service'), null],
  ['shipped goods', invoiceForExistingBuyer('private', {}, shipped('w'), 'goods'), 'w'],
  ['shipped goods without a warehouse', invoiceForExistingBuyer('private', {}, shipped(null), 'goods'), ''],
  [
    'goods shipped to a new buyer',
    invoiceForNewBuyer('private', values, registration, shipped('w'), 'goods'),
    'own',
  ],
  [
    'a new buyer at the counter',
    invoiceForNewBuyer('private', values, registration, DEFAULT_DELIVERY, 'goods'),
    null,
  ],
])('the warehouse of %s', (_, body, warehouseId) => {
  // `toBe` keeps undefined, null and an empty string apart, and the three mean different things in
  // an invoice.
  expect(body.warehouseId).toBe(warehouseId);
});

test('extra spaces in a walk-in name are removed', () => {
  expect(invoiceForWalkIn(values, 'goods').fullName).toBe('علی رضایی');
});

test('a person and a company are registered with their own fields', () => {
  // The private name keeps a trailing space: the last name is empty, and the parts are joined
  // without trimming.
  expect(newBuyerBody('private', values)).toMatchObject({
    legalType: 1,
    shopName: 'علی ',
    nationalCode: '',
    nationalId: null,
    cityId: '',
  });
  const company = newBuyerBody('juridical', { ...values, economicCode: '۴۱۱', registeredNumber: '۱۲' });
  expect(company).toMatchObject({ legalType: 2, shopName: 'آریا', firstName: 'مینا', nationalId: '' });
  // Both codes were given in Persian digits and must be sent in Latin ones.
  expect(company).toMatchObject({ economicCode: '411', registeredNumber: '12' });
  expect(company).not.toHaveProperty('nationalCode');
});

test('a walk-in number matches whole numbers only, each buyer once', () => {
  const buyers = [
    { shopNetworkId: 'a', mobileNumber: '0912' },
    { shopNetworkId: 'a', mobileNumber: '0912' },
    { shopNetworkId: 'b', mobileNumber: '09123' },
    { shopNetworkId: 'c', mobileNumber: '' },
  ];
  expect(findWalkInMatches(' 0912 ', buyers)).toEqual([buyers[0]]);
  // A blank number must match nobody, not even buyer `c`, whose own number is empty.
  expect(findWalkInMatches(' ', buyers)).toEqual([]);
});

// A `remDebit` of 0 selects the debtor text, and a city without a province leaves no stray
// separator.
test('missing fields of a buyer are empty in the label', () => {
  expect(
    changeCustomerLabel({ detailCode: null, fullName: 'آریا', city: 'کرج', remDebit: 0, remCreditStr: null }),
  ).toBe(' - آریا | کرج | مانده بدهکار:  ریال');
});
