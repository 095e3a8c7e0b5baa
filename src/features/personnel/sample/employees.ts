/*
 * Builds the sample staff and one sample row for each kind of sub-record. Each employee is derived
 * from a running number: the person, the ids and the choices all follow from it, with no random
 * call here. Select fields hold ids from the sample lookups, found by their text, so a text used
 * here has to exist there.
 */
import { pickBy, wholeBy } from '@/features/sampleBusiness/chance';
import { serverTime } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { personOf, staff } from '@/features/sampleBusiness/people';
import { provinces } from '@/features/sampleBusiness/places';

import type { Employee, PersonnelRecord } from '../rules';
import { flatLists, lookupId, offices } from './lookups';

const HEAD_COUNT = 46;

const dayOf = (daysAgo: number) => serverTime(daysAgo, '00:00');

/** The first employees are users of the app. The others have no account. */
function employeeOf(number: number): Employee {
  const { firstName, lastName, nationalCode, mobileNumber } = personOf(number);
  // Numbers past the end of `staff` find no entry, so they borrow the job of some member. Employee
  // 1 gets personnel number "1001" and detail code 3001, and has health insurance because 1 % 3 is
  // 1. Employee 9 is on leave because 9 % 9 is 0.
  const { job } = staff[number - 1] ?? pickBy(number, staff);
  return {
    employeeId: sampleId('person', 30_000 + number),
    nationalCode,
    firstName,
    lastName,
    personnelNumber: String(1_000 + number),
    phoneNumber: mobileNumber,
    genderId: lookupId(number % 2 === 1 ? 'زن' : 'مرد'),
    birthPlace: pickBy(number, provinces).cities[0].cityId,
    workOfficeId: pickBy(number * 3, offices).value,
    detailCode: 3_000 + number,
    birthDate: dayOf(wholeBy(number * 5, 9_000, 19_000)),
    hireDate: dayOf(wholeBy(number * 7, 100, 3_000)),
    nationalityId: lookupId('ایرانی'),
    jobId: flatLists.job.find(({ text }) => text === job)?.value,
    jobStatusId: lookupId(number % 9 === 0 ? 'در مرخصی' : 'شاغل'),
    monthlySalary: wholeBy(number * 11, 16, 48) * 10_000_000,
    hasHealthInsurance: number % 3 === 1,
  };
}

/**
 * The numbers run from 1 to 46, not from 0, because `employeeOf` reads `staff[number - 1]`.
 */
export const employees = Array.from({ length: HEAD_COUNT }, (_, index) => employeeOf(index + 1));

/**
 * The first employee has an odd number and so is a woman, which the husband's gender here has to
 * match. Two endpoints share this one object.
 */
const spouse = {
  firstName: 'بهرام',
  lastName: 'نوری',
  fatherName: 'حسین',
  nationalCode: '0074125896',
  birthDate: dayOf(14_200),
  genderId: lookupId('مرد'),
  relationshipTypeId: lookupId('همسر'),
};

/** One row of each kind, by its endpoint. They all belong to the first employee. */
export const firstRows: Record<string, PersonnelRecord> = {
  dependent: spouse,
  healthInsurance: spouse,
  education: {
    institutionName: 'دانشگاه البرز',
    fieldOfStudy: 'مدیریت بازرگانی',
    degreeLevelId: lookupId('کارشناسی ارشد'),
    averageGrade: 17.45,
    graduationDate: dayOf(4_400),
  },
  cert: { name: 'اصول مذاکره', provider: 'اتاق بازرگانی', completionDate: dayOf(700) },
  license: {
    name: 'گواهی‌نامهٔ پایه سه',
    issuingAuthority: 'پلیس راهور',
    licenseTypeId: lookupId('گواهی‌نامهٔ رانندگی'),
    expiryDate: dayOf(-900),
  },
  jobChangeLog: {
    changeTypeId: lookupId('ارتقاء'),
    effectiveDate: dayOf(380),
    promotionDetails: 'از مدیر فروش به مدیر بازرگانی',
  },
  medicalRecord: { title: 'حساسیت فصلی', description: '' },
};
