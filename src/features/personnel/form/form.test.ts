/*
 * Follows a personnel form from the typed text through validation to the payload that is sent. The
 * cases use the real field lists of the schema, so a changed limit or rule there can make them
 * fail.
 */
import { BASIC_FIELDS } from '../schema/basicRecord';
import { EDUCATION_SPEC, LICENSE_SPEC, MEDICAL_SPEC } from '../schema/subRecords';
import { validateFields } from './validation';
import { editedPayload, toFormValues, typedValue } from './values';

/**
 * A fixed day keeps the date cases independent of the clock: this day still passes as a birth
 * date, and the next one is in the future.
 */
const TODAY = '2026-03-05';
const ALL_FIELDS = [...BASIC_FIELDS, ...EDUCATION_SPEC.fields, ...LICENSE_SPEC.fields];
/**
 * Takes the first match, so a name that occurs in several lists is tested with its earliest spec.
 */
const fieldOf = (name: string) => ALL_FIELDS.find(field => field.name === name)!;

// Shows what is cut while typing. The second phone number has 14 digits and keeps 13, and the
// grade is cut to "17.45", not rounded. The national code keeps its 11th digit, so validation can
// report the wrong length.
test.each([
  ['phoneNumber', '۰۹۱۲ ۱۱۱-۰۰۰۱', '09121110001'],
  ['phoneNumber', '00989121110001', '0098912111000'],
  ['nationalCode', '00123456789', '00123456789'],
  ['baseSalary', '250,000,000.00', '250000000'],
  ['averageGrade', '۱۷٫۴۵۶', '17.45'],
  ['averageGrade', '1,2.3', '1.23'],
  ['firstName', ' علی ۲', ' علی ۲'],
])('%s turns "%s" into "%s"', (name, typed, kept) => {
  expect(typedValue(fieldOf(name), typed)).toBe(kept);
});

// "5." passes because `Number` reads it as 5, while "." gives NaN. The number starting with 0941
// fails at the digit after the 9.
test.each([
  ['nationalCode', ' ', 'کدملی را وارد کنید'],
  ['nationalCode', '123', 'کدملی باید ۱۰ رقم باشد'],
  ['postalCode', '', undefined],
  ['firstName', 'ن'.repeat(101), 'نام حداکثر ۱۰۰ نویسه است'],
  ['companyEmail', 'a'.repeat(201), 'ایمیل سازمانی حداکثر ۲۰۰ نویسه است'],
  ['companyEmail', 'a@b', 'ایمیل سازمانی معتبر نیست'],
  ['averageGrade', '.', 'معدل عدد معتبر نیست'],
  ['averageGrade', '5.', undefined],
  ['phoneNumber', '', 'شماره موبایل را وارد کنید'],
  ['phoneNumber', '09412345678', 'شماره موبایل معتبر نیست'],
  ['phoneNumber', '۹۱۲۱۱۱۰۰۰۱', undefined],
  ['phoneNumber', '00989121110001', undefined],
  ['birthDate', TODAY, undefined],
  ['birthDate', '2026-03-06', 'تاریخ تولد نمی‌تواند در آینده باشد'],
  ['expiryDate', '2030-01-01', undefined],
])('%s, case %#', (name, value, message) => {
  expect(validateFields([fieldOf(name)], { [name]: value }, TODAY)[name]).toBe(message);
});

test('a record is sent with all its fields, including the edits', () => {
  const record = {
    nationalCode: '0012345678',
    detailCode: 3001,
    birthDate: '1990-01-31T00:00:00',
    address: 'کرج',
  };
  // Fifteen nines are still below the largest integer that a number holds exactly. The personnel
  // number mixes Arabic and Persian digits on purpose, as both must become Latin.
  const payload = editedPayload(BASIC_FIELDS, record, {
    baseSalary: '۹'.repeat(15),
    address: ' ',
    firstName: ' علی ',
    personnelNumber: '٢٠٠۱',
    chronicDiseases: 'دیابت نوع ۲',
  });

  // Counts every field of `BASIC_FIELDS`, edited or not, so adding a field there changes this
  // number.
  expect(Object.keys(payload)).toHaveLength(43);
  expect(payload).toMatchObject({
    nationalCode: '0012345678',
    detailCode: 3001,
    birthDate: '1990-01-31',
    baseSalary: 999_999_999_999_999,
    firstName: 'علی',
    personnelNumber: '2001',
    chronicDiseases: 'دیابت نوع ۲',
    address: null,
    bankId: null,
    hasHealthInsurance: false,
  });
  // A blank title is sent as null, but the description as an empty text.
  expect(editedPayload(MEDICAL_SPEC.fields, undefined, {})).toEqual({ title: null, description: '' });
});

test('only a true boolean turns a switch on', () => {
  expect(toFormValues(BASIC_FIELDS, { hasHealthInsurance: 'true' }).hasHealthInsurance).toBe(false);
});
