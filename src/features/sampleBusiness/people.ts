/*
 * Makes up people from a number and gives the first sixteen of them the jobs of the seller's
 * staff. The same number leads to the same names, ids and picture, so other code can refer to a
 * person by number alone.
 */
import { wholeBy } from './chance';
import { sampleId } from './ids';

export interface SamplePerson {
  userId: string;
  /** The id of the person's membership in the business. */
  ownerUserInfoId: string;
  firstName: string;
  lastName: string;
  mobileNumber: string;
  nationalCode: string;
  profileImage: string;
}

export interface SampleStaff extends SamplePerson {
  job: string;
  isWarehouseStaff: boolean;
}

/** Men's and women's names alternate. */
const FIRST_NAMES =
  'علی زهرا محمد مریم حسین فاطمه رضا سارا امیر نرگس مهدی الهام سعید لیلا بهرام شیرین کامران نسرین پویا مینا داوود هانیه فرهاد سمیرا'.split(
    ' ',
  );
/**
 * There are 25 last names against 24 first names; as these lengths share no factor, a full name
 * comes back only after 600 numbers.
 */
const LAST_NAMES =
  'رضایی محمدی کریمی احمدی موسوی جعفری صادقی رحیمی نوری قاسمی مرادی حیدری شریفی کاظمی اکبری سلطانی یزدانی طاهری فرهادی بهرامی توکلی امینی زارعی نجفی هاشمی'.split(
    ' ',
  );

/** A made-up person, always the same for the same number. */
export function personOf(number: number): SamplePerson {
  // 11 is odd and there are 24 first names, so odd numbers land on women's names and even ones on
  // men's, as the picture expects: number 1 takes index 11 and "woman-1".
  return {
    userId: sampleId('person', number),
    ownerUserInfoId: sampleId('person', 100_000 + number),
    firstName: FIRST_NAMES[(number * 11) % FIRST_NAMES.length],
    lastName: LAST_NAMES[(number * 7) % LAST_NAMES.length],
    mobileNumber: `0900${String(1_000_000 + number * 7_919).slice(-7)}`,
    nationalCode: String(wholeBy(number * 41, 1_000_000_000, 4_999_999_999)),
    profileImage: `people/${number % 2 === 1 ? 'woman' : 'man'}-${number}.svg`,
  };
}

/**
 * The order matters, since others pick staff by index: 0 acts in the order book, 1 to 4 enter the
 * seeded orders, and 6 enters receipts on account.
 */
const JOBS = [
  'مدیر بازرگانی',
  'مدیر فروش',
  'کارشناس فروش',
  'کارشناس فروش',
  'کارشناس فروش',
  'مدیر مالی',
  'حسابدار',
  'حسابدار',
  'سرپرست انبار',
  'انباردار',
  'انباردار',
  'انباردار',
  'کارشناس خرید',
  'کارشناس منابع انسانی',
  'راننده',
  'راننده',
];

export const staff: SampleStaff[] = JOBS.map((job, index) => ({
  ...personOf(index + 1),
  job,
  isWarehouseStaff: job.includes('انبار'),
}));

export function fullName({ firstName, lastName }: Pick<SamplePerson, 'firstName' | 'lastName'>): string {
  return `${firstName} ${lastName}`;
}
