/*
 * Provides the sample choices for the select fields: lookup domains, offices and flat lists. Ids
 * are numbered by position, so inserting a text in the middle shifts the ids after it.
 */
import { sampleId } from '@/features/sampleBusiness/ids';
import { staff } from '@/features/sampleBusiness/people';

const DOMAINS: Record<string, string[]> = {
  Gender: ['مرد', 'زن'],
  'Employees.Nationality': ['ایرانی', 'اتباع خارجی'],
  'Employees.BloodGroup': ['A مثبت', 'A منفی', 'B مثبت', 'B منفی', 'AB مثبت', 'AB منفی', 'O مثبت', 'O منفی'],
  'Employees.MaritalStatus': ['مجرد', 'متأهل'],
  'Employees.MilitaryStatus': ['پایان خدمت', 'معاف', 'مشمول'],
  'Employees.JobLevel': ['کارمند', 'کارشناس', 'سرپرست', 'مدیر'],
  'Employees.ContractType': ['رسمی', 'قراردادی', 'ساعتی'],
  'Employees.JobStatus': ['شاغل', 'در مرخصی', 'غیرفعال'],
  'Employees.ExitType': ['استعفا', 'پایان قرارداد', 'بازنشستگی'],
  'Employees.InsuranceType': ['تأمین اجتماعی', 'بیمهٔ سلامت'],
  'Employees.HealthStatus': ['سالم', 'نیازمند مراقبت'],
  'Employees.RelationshipType': ['همسر', 'فرزند', 'پدر', 'مادر'],
  'EducationalBackgrounds.DegreeLevel': ['دیپلم', 'کاردانی', 'کارشناسی', 'کارشناسی ارشد'],
  'Licenses.LicenseType': ['گواهی‌نامهٔ رانندگی', 'پروانهٔ کار'],
  'JobChangeLogs.ChangeType': ['ارتقاء', 'انتقال', 'مرخصی بدون حقوق'],
};

/**
 * The 47 meanings take the numbers 30,000 to 30,046. They must stay below 30,100, where the
 * offices begin in the same "other" series.
 */
export const lookups = Object.entries(DOMAINS)
  .flatMap(([domain, meanings]) => meanings.map(meaning => ({ domain, meaning })))
  .map((entry, index) => ({ id: sampleId('other', 30_000 + index), ...entry }));

/**
 * Searches all domains and takes the first match, so a meaning has to be unique across them. An
 * unknown one gives undefined.
 */
export function lookupId(meaning: string): string | undefined {
  return lookups.find(entry => entry.meaning === meaning)?.id;
}

/**
 * The reverse of `lookupId`, with null for an id that no entry has.
 */
export function meaningOf(id: unknown): string | null {
  return lookups.find(entry => entry.id === id)?.meaning ?? null;
}

function flatList(firstNumber: number, texts: string[]) {
  return texts.map((text, index) => ({ value: sampleId('other', firstNumber + index), text }));
}

export const offices = flatList(30_100, ['دفتر مرکزی تهران', 'شعبهٔ کرج', 'انبار اصفهان']);

/**
 * Several staff members may share a job, so the `Set` keeps each title once.
 */
export const flatLists = {
  department: flatList(30_200, ['فروش', 'مالی', 'انبار', 'اداری']),
  job: flatList(30_300, [...new Set(staff.map(({ job }) => job))]),
  post: flatList(30_400, ['مدیر واحد', 'سرپرست', 'کارشناس', 'کارمند']),
};
