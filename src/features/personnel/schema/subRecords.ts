/*
 * Describes, as data, the kinds of rows that belong to an employee, so that one set of list, form
 * and delete components can serve them all. A spec gives the request path, the name of the id
 * property, the Persian words for the screen and the fields that the form edits and the row texts
 * read. PERSONNEL_TABS groups the specs under tabs. Since the id property differs from spec to
 * spec, callers go through rowIdOf instead of reading it themselves.
 */
import { textOf } from '@/core/server/records';

import { fullNameOf, type PersonnelRecord } from '../rules';
import { field, type FieldList } from './fields';

/** One kind of row that belongs to an employee. */
export interface SubRecordSpec {
  /** The first part of the paths of its requests. */
  endpoint: string;
  /**
   * Name of the row property that holds the id. An edit sends the id back under the same name, so
   * it has to match the server's spelling in both directions.
   */
  idField: string;
  title: string;
  singular: string;
  /**
   * May return an empty string if the row lacks the data; headlineOf then shows `singular`
   * instead.
   */
  rowLabel: (row: PersonnelRecord) => string;
  /**
   * The order matters beyond the form: summaryOf takes the first three filled fields of the kinds
   * it accepts.
   */
  fields: FieldList;
}

/**
 * Shared by the family and the insurance spec, so a change here alters both forms and both row
 * summaries.
 */
const RELATIVE_FIELDS: FieldList = [
  field('firstName', 'نام', 'text', { required: true, maxLength: 100 }),
  field('lastName', 'نام خانوادگی', 'text', { required: true, maxLength: 100 }),
  field('fatherName', 'نام پدر', 'text', { required: true, maxLength: 100 }),
  field('nationalCode', 'کدملی', 'digits', { required: true, exactLength: 10 }),
  field('birthDate', 'تاریخ تولد', 'date', { required: true, pastOnly: true }),
  field('genderId', 'جنسیت', 'select', { required: true, options: 'Gender' }),
  field('relationshipTypeId', 'نسبت', 'select', { required: true, options: 'Employees.RelationshipType' }),
];

export const FAMILY_SPEC: SubRecordSpec = {
  endpoint: 'dependent',
  idField: 'dependentId',
  title: 'اعضای خانواده',
  singular: 'عضو خانواده',
  rowLabel: fullNameOf,
  fields: RELATIVE_FIELDS,
};

/**
 * Differs from FAMILY_SPEC only in endpoint, id property and wording. The endpoint goes into the
 * query key, which keeps the two lists apart although their fields are the same.
 */
const HEALTH_INSURANCE_SPEC: SubRecordSpec = {
  endpoint: 'healthInsurance',
  idField: 'healthInsuranceId',
  title: 'بیمه تکمیلی',
  singular: 'بیمه‌شده',
  rowLabel: fullNameOf,
  fields: RELATIVE_FIELDS,
};

export const EDUCATION_SPEC: SubRecordSpec = {
  endpoint: 'education',
  idField: 'educationId',
  title: 'مدارک تحصیلی',
  singular: 'مدرک تحصیلی',
  // Blank parts are dropped before joining, so no dash is left dangling: two filled parts give
  // "field - institution", one gives just that part, and none gives an empty string.
  rowLabel: row => [row.fieldOfStudy, row.institutionName].map(textOf).filter(Boolean).join(' - '),
  fields: [
    field('institutionName', 'نام موسسه/دانشگاه', 'text', { required: true, maxLength: 200 }),
    field('fieldOfStudy', 'رشته تحصیلی', 'text', { required: true, maxLength: 200 }),
    field('degreeLevelId', 'مقطع تحصیلی', 'select', {
      required: true,
      options: 'EducationalBackgrounds.DegreeLevel',
    }),
    field('averageGrade', 'معدل', 'decimal', { maxLength: 5, numeric: true }),
    field('graduationDate', 'تاریخ فارغ التحصیلی', 'date', { pastOnly: true }),
  ],
};

const CERTIFICATION_SPEC: SubRecordSpec = {
  endpoint: 'cert',
  idField: 'certificationId',
  title: 'دوره‌ها',
  singular: 'دوره',
  rowLabel: row => textOf(row.name),
  fields: [
    field('name', 'عنوان دوره', 'text', { required: true, maxLength: 200 }),
    field('provider', 'برگزارکننده', 'text', { required: true, maxLength: 200 }),
    field('completionDate', 'تاریخ تکمیل دوره', 'date', { required: true, pastOnly: true }),
    field('description', 'توضیحات', 'textarea', { maxLength: 500 }),
  ],
};

/**
 * Neither date is marked `pastOnly` or `required`, unlike the dates of certificates, because an
 * expiry date normally lies ahead.
 */
export const LICENSE_SPEC: SubRecordSpec = {
  endpoint: 'license',
  idField: 'licenseId',
  title: 'مجوزها',
  singular: 'مجوز',
  rowLabel: row => textOf(row.name),
  fields: [
    field('name', 'عنوان مجوز', 'text', { required: true, maxLength: 200 }),
    field('issuingAuthority', 'صادرکننده', 'text', { required: true, maxLength: 200 }),
    field('licenseTypeId', 'نوع مجوز', 'select', { required: true, options: 'Licenses.LicenseType' }),
    field('issueDate', 'تاریخ صدور', 'date'),
    field('expiryDate', 'تاریخ انقضاء', 'date'),
  ],
};

export const JOB_CHANGE_SPEC: SubRecordSpec = {
  endpoint: 'jobChangeLog',
  idField: 'jobChangeLogId',
  title: 'تغییرات شغلی',
  singular: 'تغییر شغلی',
  // The form edits `changeTypeId`, which is no text to show, so the headline reads the description
  // that the row carries beside it.
  rowLabel: row => textOf(row.changeTypeDesc) || 'تغییر شغلی',
  fields: [
    field('changeTypeId', 'نوع تغییر', 'select', { required: true, options: 'JobChangeLogs.ChangeType' }),
    field('effectiveDate', 'تاریخ اجرا', 'date'),
    field('leaveAnnouncementDate', 'تاریخ اعلام مرخصی', 'date'),
    field('leaveReturnDate', 'تاریخ بازگشت', 'date'),
    field('transferDetails', 'جزئیات انتقال', 'text', { maxLength: 500 }),
    field('promotionDetails', 'جزئیات ارتقاء', 'text', { maxLength: 500 }),
    field('description', 'توضیحات', 'textarea', { maxLength: 500 }),
  ],
};

/**
 * The description is a textarea, a kind that summaryOf skips, so the summary of such a row has at
 * most the title line.
 */
export const MEDICAL_SPEC: SubRecordSpec = {
  endpoint: 'medicalRecord',
  idField: 'medicalRecordId',
  title: 'سوابق پزشکی',
  singular: 'سابقه پزشکی',
  rowLabel: row => textOf(row.title),
  fields: [
    field('title', 'عنوان بیماری', 'text', { required: true, maxLength: 200 }),
    field('description', 'توضیحات', 'textarea', { maxLength: 500, keepEmpty: true }),
  ],
};

/**
 * The order is that of the tabs, and within a tab that of its specs. An empty `specs` means that
 * the tab has no sub-records.
 */
export const PERSONNEL_TABS: readonly { id: string; label: string; specs: readonly SubRecordSpec[] }[] = [
  { id: 'basic', label: 'اطلاعات پایه', specs: [] },
  { id: 'family', label: 'خانواده و بیمه', specs: [FAMILY_SPEC, HEALTH_INSURANCE_SPEC] },
  { id: 'education', label: 'تحصیلات و مهارت', specs: [EDUCATION_SPEC, CERTIFICATION_SPEC, LICENSE_SPEC] },
  { id: 'jobChanges', label: 'تغییرات شغلی', specs: [JOB_CHANGE_SPEC] },
  { id: 'health', label: 'سلامت', specs: [MEDICAL_SPEC] },
];

/**
 * Returns text so that ids from separate fetches can be compared with ===. An empty result means
 * that the row has no usable id, and SubRecordSection then falls back to the row's position for
 * its key.
 */
export function rowIdOf({ idField }: SubRecordSpec, row: PersonnelRecord): string {
  return textOf(row[idField]);
}
