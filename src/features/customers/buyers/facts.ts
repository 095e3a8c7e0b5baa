import { textOf } from '@/core/server/records';

import { type Buyer, BUYER_TAB_TYPE } from './rules';

export function buyerFactsOf(row: Buyer) {
  return [
    { label: 'نام', value: row.legalType === BUYER_TAB_TYPE.private ? row.firstName : row.fullName },
    { label: 'نام خانوادگی', value: row.lastName },
    { label: 'نام شرکت', value: row.shopName },
    { label: 'نام مستعار', value: row.nickName },
    { label: 'کد ملی', value: row.nationalCode },
    { label: 'شناسه ملی', value: row.nationalId },
    { label: 'شماره ثبت', value: row.registeredNumber },
    { label: 'کد اقتصادی', value: row.economicCode },
    { label: 'موبایل', value: row.mobileNumber },
    { label: 'تلفن', value: row.tell },
    { label: 'استان', value: row.province },
    { label: 'شهر', value: row.city },
    { label: 'کد پستی', value: row.postalCode },
    { label: 'آدرس', value: row.address },
    { label: 'گروه مشتری', value: row.shopGrade },
    { label: 'کد تفصیلی', value: textOf(row.detailCode) },
  ];
}
