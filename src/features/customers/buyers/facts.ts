/*
 * Lists the facts of a customer as label and value pairs for the detail sheet. Both legal types
 * get the same rows in the same order, and the codes and phone numbers go through `isolateCode`.
 */
import { isolateCode } from '@/core/format/digits';

import { type Buyer, BUYER_TAB_TYPE } from './rules';

export function buyerFactsOf(row: Buyer) {
  // A private customer's last name has its own row, so the first row holds just the first name.
  // Any other legal type, even a missing one, shows `fullName` there.
  return [
    { label: 'نام', value: row.legalType === BUYER_TAB_TYPE.private ? row.firstName : row.fullName },
    { label: 'نام خانوادگی', value: row.lastName },
    { label: 'نام شرکت', value: row.shopName },
    { label: 'نام مستعار', value: row.nickName },
    { label: 'کد ملی', value: isolateCode(row.nationalCode) },
    { label: 'شناسه ملی', value: isolateCode(row.nationalId) },
    { label: 'شماره ثبت', value: isolateCode(row.registeredNumber) },
    { label: 'کد اقتصادی', value: isolateCode(row.economicCode) },
    { label: 'موبایل', value: isolateCode(row.mobileNumber) },
    { label: 'تلفن', value: isolateCode(row.tell) },
    { label: 'استان', value: row.province },
    { label: 'شهر', value: row.city },
    { label: 'کد پستی', value: isolateCode(row.postalCode) },
    { label: 'آدرس', value: row.address },
    { label: 'گروه مشتری', value: row.shopGrade },
    { label: 'کد تفصیلی', value: isolateCode(row.detailCode) },
  ];
}
