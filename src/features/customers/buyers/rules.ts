/*
 * Defines the customer record, the form that edits it and the checks a form has to pass.
 * `buyerFormOf` turns a stored row into plain strings, so the inputs needn't handle null, and
 * `buyerFormProblem` returns the first message to show, or null if there is none. The text fields
 * of both types and of the conversion derive from `FORM_TEXTS`, so a new text field starts there.
 */
import { digitsOnly } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { textOf } from '@/core/server/records';

import { firstProblem, isFilled, joinedName } from '../rules';

/**
 * Ties each tab to the `legalType` number of its records. `BuyerTab` is derived from the keys.
 */
export const BUYER_TAB_TYPE = { private: 1, legal: 2 } as const;
export const BUYER_PAGE = 30;

export type BuyerTab = keyof typeof BUYER_TAB_TYPE;

const FORM_TEXTS = [
  'mobileNumber',
  'firstName',
  'lastName',
  'shopName',
  'nickName',
  'nationalCode',
  'nationalId',
  'economicCode',
  'registeredNumber',
  'tell',
  'postalCode',
  'provinceId',
  'province',
  'cityId',
  'city',
  'address',
  'shopGradeId',
  'shopGrade',
] as const;

export type BuyerText = (typeof FORM_TEXTS)[number];
/** The server needs both the id and the name of a choice, such as the city. */
export type BuyerForm = Record<BuyerText, string> & { isActive: boolean };

/** A company's `firstName` and `lastName` are those of the person in charge. */
export interface Buyer extends Partial<Record<BuyerText | 'fullName', string | null>> {
  shopId: string;
  userId: string;
  shopNetworkId?: string | null;
  legalType?: number | null;
  isActive?: boolean | null;
  detailCode?: number | null;
  /** The customer can be deleted unless this is false. */
  canDelete?: boolean | null;
}

export function buyerFormOf(row: Partial<Buyer>): BuyerForm {
  const texts = Object.fromEntries(FORM_TEXTS.map(field => [field, textOf(row[field])]));
  // A null or missing `isActive` counts as inactive, so `emptyBuyerForm` has to pass true for a
  // new customer to start as active.
  return { ...(texts as Record<BuyerText, string>), isActive: !!row.isActive };
}

export function emptyBuyerForm(): BuyerForm {
  return buyerFormOf({ isActive: true });
}

/** One shop may be in the register several times, with different people. */
export function buyerKeyOf({ shopId, userId }: Buyer): string {
  return `${shopId}-${userId}`;
}

export function buyerTitleOf(row: Buyer): string {
  // `||` also skips empty strings: a company with an empty `shopName` gets its `fullName`, and if
  // that is empty too, `MISSING`. A row without a legal type is named like a private customer.
  return (row.legalType === BUYER_TAB_TYPE.legal ? row.shopName || row.fullName : joinedName(row)) || MISSING;
}

export function buyerFormProblem(form: BuyerForm, legalType: number): string | null {
  // Counts the digits alone, so other characters in the text neither help nor hurt.
  const hasDigits = (text: string, count: number) => digitsOnly(text).length === count;
  // These checks hold for both legal types and come before those of the type. The mobile number
  // needs 11 digits starting with 09: ۰۹۱۲۳۴۵۶۷۸۹ passes once its digits are Latin, while
  // 989123456789 fails.
  const common = firstProblem([
    [/^09\d{9}$/.test(digitsOnly(form.mobileNumber)), 'شماره موبایل معتبر نیست (۱۱ رقم، با ۰۹).'],
    [form.provinceId !== '', 'استان را انتخاب کنید.'],
    [form.cityId !== '', 'شهر را انتخاب کنید.'],
    [isFilled(form.address), 'آدرس را وارد کنید.'],
  ]);
  if (common) return common;

  if (legalType === BUYER_TAB_TYPE.private) {
    return firstProblem([
      [isFilled(form.firstName), 'نام را وارد کنید.'],
      [isFilled(form.lastName), 'نام خانوادگی را وارد کنید.'],
      [hasDigits(form.nationalCode, 10), 'کد ملی باید ۱۰ رقم باشد.'],
    ]);
  }
  // Reached for any legal type other than private, not just for 2.
  return firstProblem([
    [isFilled(form.shopName), 'نام شرکت را وارد کنید.'],
    [hasDigits(form.nationalId, 11), 'شناسه ملی باید ۱۱ رقم باشد.'],
    [hasDigits(form.registeredNumber, 10), 'شماره ثبت باید ۱۰ رقم باشد.'],
    [hasDigits(form.economicCode, 15), 'کد اقتصادی باید ۱۵ رقم باشد.'],
  ]);
}
