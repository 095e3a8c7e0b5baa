/*
 * Describes the basic part of an employee's record as data: which fields there are, how they are
 * grouped into cards, and the rules for each. The form draws the sections in this order, and the
 * save and register changes build their payloads from the flat list made of them. A field's `name`
 * is its key in the form, the request and the server's record at once, so renaming one here
 * changes what is read and sent.
 */
import { field, type FieldList } from './fields';

/**
 * Names have to be unique across the sections, since the form keeps its errors by name. Codes such
 * as `nationalCode` stay texts, because a number would lose the leading zeros of "0074125896".
 * Amounts are sent as numbers, and their 15 digits stay below 2^53, so they remain exact. The user
 * types 24 digits for `bankIban`; the "IR" is just shown before them. In a select, `options` has
 * to match a key of the option lists or the exact name of a lookup domain.
 */
export const BASIC_SECTIONS: readonly { title: string; fields: FieldList }[] = [
  {
    title: 'اطلاعات هویتی',
    fields: [
      field('nationalCode', 'کدملی', 'digits', { required: true, exactLength: 10 }),
      field('firstName', 'نام', 'text', { required: true, maxLength: 100 }),
      field('lastName', 'نام خانوادگی', 'text', { required: true, maxLength: 100 }),
      field('personnelNumber', 'شماره پرسنلی', 'text', { required: true, maxLength: 50 }),
      field('phoneNumber', 'شماره موبایل', 'digits', { required: true, maxLength: 13 }),
      field('genderId', 'جنسیت', 'select', { required: true, options: 'Gender' }),
      field('birthPlace', 'محل تولد', 'select', { required: true, options: 'city' }),
      field('workOfficeId', 'محل خدمت', 'select', { required: true, options: 'office' }),
      field('detailCode', 'کد تفصیلی', 'digits', { maxLength: 9, numeric: true }),
    ],
  },
  {
    title: 'اطلاعات شناسنامه‌ای و خانوادگی',
    fields: [
      field('identityNo', 'شماره شناسنامه', 'digits', { maxLength: 10 }),
      field('birthDate', 'تاریخ تولد', 'date', { pastOnly: true }),
      field('nationalityId', 'ملیت', 'select', { options: 'Employees.Nationality' }),
      field('fatherName', 'نام پدر', 'text', { maxLength: 100 }),
      field('motherName', 'نام مادر', 'text', { maxLength: 100 }),
      field('bloodGroupId', 'گروه خونی', 'select', { options: 'Employees.BloodGroup' }),
      field('maritalStatusId', 'وضعیت تأهل', 'select', { options: 'Employees.MaritalStatus' }),
      field('marriedDate', 'تاریخ ازدواج', 'date', { pastOnly: true }),
      field('numberOfChildren', 'تعداد فرزندان', 'digits', { maxLength: 2, numeric: true }),
      field('militaryStatusId', 'وضعیت سربازی', 'select', { options: 'Employees.MilitaryStatus' }),
    ],
  },
  {
    title: 'اطلاعات شغلی',
    fields: [
      field('hireDate', 'تاریخ استخدام', 'date', { pastOnly: true }),
      field('departmentId', 'واحد سازمانی', 'select', { options: 'department' }),
      field('postId', 'پست', 'select', { options: 'post' }),
      field('jobId', 'شغل', 'select', { options: 'job' }),
      field('jobLevelId', 'سطح شغل', 'select', { options: 'Employees.JobLevel' }),
      field('contractTypeId', 'نوع قرارداد', 'select', { options: 'Employees.ContractType' }),
      field('jobStatusId', 'وضعیت کاری', 'select', { options: 'Employees.JobStatus' }),
      field('companyEmail', 'ایمیل سازمانی', 'email', { maxLength: 200 }),
      field('baseSalary', 'حقوق پایه', 'amount', { maxLength: 15, numeric: true }),
      field('monthlySalary', 'حقوق ماهانه', 'amount', { maxLength: 15, numeric: true }),
      field('exitTypeId', 'علت خروج', 'select', {
        options: 'Employees.ExitType',
        helper: 'فقط هنگام خروج پرسنل تکمیل شود',
      }),
    ],
  },
  {
    title: 'اطلاعات تماس و آدرس',
    fields: [
      field('personalEmail', 'ایمیل شخصی', 'email', { maxLength: 200 }),
      field('emergencyContactInfo', 'شماره اضطراری', 'text', { maxLength: 100 }),
      field('postalCode', 'کد پستی', 'digits', { exactLength: 10 }),
      field('address', 'آدرس', 'textarea', { maxLength: 500 }),
    ],
  },
  {
    title: 'اطلاعات بانکی',
    fields: [
      field('bankId', 'بانک', 'select', { options: 'bank' }),
      field('bankAccountNumber', 'شماره حساب', 'text', { maxLength: 14 }),
      field('bankCardNumber', 'شماره کارت', 'digits', { exactLength: 16 }),
      field('bankIban', 'شماره شبا', 'digits', { exactLength: 24, prefix: 'IR' }),
    ],
  },
  {
    title: 'بیمه و سلامت',
    fields: [
      field('insuranceNumber', 'شماره بیمه', 'text', { maxLength: 50 }),
      field('insuranceType', 'بیمه پایه', 'select', { options: 'Employees.InsuranceType' }),
      field('healthStatusId', 'وضعیت سلامت', 'select', { options: 'Employees.HealthStatus' }),
      field('chronicDiseases', 'بیماری خاص', 'text', { maxLength: 500 }),
      field('hasHealthInsurance', 'بیمه تکمیلی', 'switch'),
    ],
  },
];

/**
 * Keeps the order of the sections, which is also the order in which the form lists the labels of
 * wrong fields. A field added to a section reaches the form's state and the payloads through this
 * list, with no second place to register it.
 */
export const BASIC_FIELDS: FieldList = BASIC_SECTIONS.flatMap(({ fields }) => fields);

/** These fields can't be changed after the registration, but every change has to send them. */
export const LOCKED_FIELDS = ['nationalCode', 'detailCode'];
