import { DEFAULT_DELIVERY, EMPTY_NEW_CUSTOMER, type NewCustomerValues } from '../buyers/rules';
import { effectiveDelivery, FIRST_FORM, type NewSaleForm, validate } from './form';

const shipped = { ...DEFAULT_DELIVERY, isFaceToFace: false };
const company = { nationalId: '10123456789', shopName: 'آریا', mobileNumber: '9121234567', address: 'کرج' };

test.each<[string, Partial<NewSaleForm>, Partial<NewCustomerValues>, string[]]>([
  [
    'a careless walk-in',
    { saleType: 'walkIn' },
    { walkInName: ' ', mobileNumber: '0912' },
    ['walkInName', 'mobileNumber'],
  ],
  ['no buyer', { delivery: shipped }, {}, ['buyer']],
  ['shipping to nowhere', { buyer: {}, delivery: shipped }, {}, ['warehouseId']],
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
])('what is wrong with %s', (_, form, values, fields) => {
  expect(
    Object.keys(validate({ ...FIRST_FORM, ...form, values: { ...EMPTY_NEW_CUSTOMER, ...values } })),
  ).toEqual(fields);
});

test.each([
  ['an only warehouse is chosen', false, ['w'], ['s'], 'w', 's'],
  ['of two none is, and without one nothing is pulled', false, ['w', 'v'], ['s'], null, null],
  ['a source that is no longer offered is dropped', false, ['w'], ['t'], 'w', null],
  ['over the counter there is neither', true, ['w'], ['s'], null, null],
])('%s', (_, isFaceToFace, warehouses, sources, warehouseId, requestedOwnerSourceId) => {
  const choices = (ids: string[]) => ids.map(value => ({ value }));
  const entered = { isFaceToFace, warehouseId: null, requestedOwnerSourceId: 's' };
  expect(effectiveDelivery(entered, choices(warehouses), choices(sources))).toEqual({
    isFaceToFace,
    warehouseId,
    requestedOwnerSourceId,
  });
});
