/*
 * Checks which problem of a form is reported first, and how the body for a new customer differs
 * from that for a stored one. The tests share one valid company, turned into a form once, and each
 * case changes a copy of it.
 */
import { buildAddBuyerBody, buildUpdateBuyerBody } from './bodies';
import { type Buyer, buyerFormOf, buyerFormProblem } from './rules';

/**
 * The Persian digits and the spaces around the shop name are deliberate input for the cleaning
 * checked below. The names, phone and postal code are missing, so the form holds them as empty
 * text.
 */
const company: Buyer = {
  shopId: 's1',
  userId: 'u1',
  legalType: 2,
  mobileNumber: '۰۹۱۲۳۴۵۶۷۸۹',
  shopName: ' آریا ',
  nationalId: '10123456789',
  registeredNumber: '1234567890',
  economicCode: '411112345678901',
  provinceId: 'p1',
  province: 'فارس',
  cityId: 'c1',
  city: 'شیراز',
  shopGradeId: 'g1',
  shopGrade: 'فروشگاه',
  address: 'خیابان زند',
  isActive: true,
};
const form = buyerFormOf(company);

// Many cases break two neighbouring rules at once and expect the message of the earlier one, which
// fixes the order of the checks. With a blank `shopName` and an empty `nationalId`, the shop name
// is reported.
it.each([
  [{}, 2, null],
  [{ mobileNumber: '989123456789', provinceId: '' }, 2, 'شماره موبایل معتبر نیست (۱۱ رقم، با ۰۹).'],
  [{ provinceId: '', cityId: '' }, 2, 'استان را انتخاب کنید.'],
  [{ cityId: '', address: '' }, 2, 'شهر را انتخاب کنید.'],
  [{ address: ' ', shopName: '' }, 2, 'آدرس را وارد کنید.'],
  [{ shopName: ' ', nationalId: '' }, 2, 'نام شرکت را وارد کنید.'],
  [{ nationalId: '1', registeredNumber: '' }, 2, 'شناسه ملی باید ۱۱ رقم باشد.'],
  [{ registeredNumber: '1', economicCode: '' }, 2, 'شماره ثبت باید ۱۰ رقم باشد.'],
  [{ economicCode: '1' }, 2, 'کد اقتصادی باید ۱۵ رقم باشد.'],
  [{}, 1, 'نام را وارد کنید.'],
  [{ firstName: 'علی' }, 1, 'نام خانوادگی را وارد کنید.'],
  [{ firstName: 'علی', lastName: 'نوری' }, 1, 'کد ملی باید ۱۰ رقم باشد.'],
])('%j as legal type %i: %s', (change, legalType, problem) => {
  expect(buyerFormProblem({ ...form, ...change }, legalType)).toBe(problem);
});

it('leaves out missing fields of a new customer, and sends them as null for a stored one', () => {
  const added = buildAddBuyerBody(form, 2);
  const updated = buildUpdateBuyerBody(form, company);
  expect(added).toMatchObject({
    mobileNumber: '09123456789',
    shopName: 'آریا',
    firstName: '',
    nickName: null,
    province: 'فارس',
    city: 'شیراز',
    shopGrade: 'فروشگاه',
  });
  // Spreading `added` demands that the update carries every field of the new customer's body with
  // the same value, beside the fields sent as null.
  expect(updated).toMatchObject({ ...added, tell: null, postalCode: null, nationalCode: null, fullName: '' });
  // `toMatchObject` ignores extra keys, so the absence of these fields needs its own check.
  expect(
    Object.keys(added).filter(field => ['tell', 'postalCode', 'nationalCode', 'fullName'].includes(field)),
  ).toEqual([]);
  // As a private customer the same form loses its company numbers. `nationalCode` is then an empty
  // string instead of null, because the form has none.
  expect(buildUpdateBuyerBody(form, { ...company, legalType: 1 })).toMatchObject({
    nationalId: null,
    nationalCode: '',
  });
});
