/*
 * Checks two rules of the form: which fields `validate` reports, and which delivery results from
 * the entered one and the offered choices. Each row changes a few values of a valid or empty base,
 * so it shows just what matters to its case.
 */
import { DEFAULT_DELIVERY, EMPTY_NEW_CUSTOMER, type NewCustomerValues } from '../buyers/rules';
import { effectiveDelivery, FIRST_FORM, type NewSaleForm, validate } from './form';

/**
 * Shipping has to be set explicitly, since the default delivery is face to face.
 */
const shipped = { ...DEFAULT_DELIVERY, isFaceToFace: false };
/**
 * Enough for a valid company. The mobile number has no leading 0 and is still accepted.
 */
const company = { nationalId: '10123456789', shopName: 'آریا', mobileNumber: '9121234567', address: 'کرج' };

// The columns are the name, the changes to the form, the changes to its values, and the fields in
// error. Without a buyer, shipping reports the buyer alone, as the warehouse can't be picked yet.
test.each<[string, Partial<NewSaleForm>, Partial<NewCustomerValues>, string[]]>([
  [
    'a careless walk-in',
    { saleType: 'walkIn' },
    { walkInName: ' ', mobileNumber: '0912' },
    ['walkInName', 'mobileNumber'],
  ],
  ['no buyer', { delivery: shipped }, {}, ['buyer']],
  ['shipping without a warehouse', { buyer: {}, delivery: shipped }, {}, ['warehouseId']],
  [
    'a new person',
    { buyerMode: 'new' },
    { nationalCode: '123456789' },
    ['nationalCode', 'firstName', 'provinceId', 'cityId', 'mobileNumber', 'address'],
  ],
  [
    'a new company, which needs no city or warehouse',
    { buyerMode: 'new', kind: 'juridical', delivery: shipped },
    company,
    [],
  ],
  [
    'a landline without its 0',
    { buyerMode: 'new', kind: 'juridical' },
    { ...company, tellNumber: '2112345678' },
    ['tellNumber'],
  ],
])('the errors for %s', (_, form, values, fields) => {
  // `toEqual` on arrays compares the order too, so the expected fields must stand in the order of
  // the checks.
  expect(
    Object.keys(validate({ ...FIRST_FORM, ...form, values: { ...EMPTY_NEW_CUSTOMER, ...values } })),
  ).toEqual(fields);
});

// The columns after the name are face to face, the offered warehouses, the offered sources, and
// the expected warehouse and source.
test.each([
  ['the only warehouse is chosen', false, ['w'], ['s'], 'w', 's'],
  ['of two warehouses, none is chosen, and so no source', false, ['w', 'v'], ['s'], null, null],
  ['a source that is no longer offered is dropped', false, ['w'], ['t'], 'w', null],
  ['at the counter, there is neither', true, ['w'], ['s'], null, null],
])('%s', (_, isFaceToFace, warehouses, sources, warehouseId, requestedOwnerSourceId) => {
  const choices = (ids: string[]) => ids.map(value => ({ value }));
  // No warehouse is picked and source `s` is entered in all rows. A `w` in the result was
  // therefore filled in, and a null source was dropped.
  const entered = { isFaceToFace, warehouseId: null, requestedOwnerSourceId: 's' };
  expect(effectiveDelivery(entered, choices(warehouses), choices(sources))).toEqual({
    isFaceToFace,
    warehouseId,
    requestedOwnerSourceId,
  });
});
