/*
 * Checks which rows a person and a company get, and in which order.
 */
import { profileRows } from './rules';

test.each([
  [
    'a person',
    { firstName: 'مینا', lastName: 'رحیمی', nationalCode: '0012345678', mobileNumber: '09120000001' },
    ['نام و نام خانوادگی=مینا رحیمی', 'کد ملی=0012345678', 'شماره موبایل=09120000001'],
  ],
  [
    'a company without a number',
    { firstName: 'پخش آریا', nationalId: '10101' },
    ['نام شرکت=پخش آریا', 'شناسه ملی=10101', 'شماره موبایل=undefined'],
  ],
])('%s', (_title, profile, rows) => {
  // A missing number still yields a row, and the template turns its undefined value into the text
  // "undefined".
  expect(profileRows(profile).map(({ label, value }) => `${label}=${value}`)).toEqual(rows);
});
