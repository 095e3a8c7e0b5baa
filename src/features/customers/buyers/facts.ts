import { inOrder } from '@/core/format/digits';

import { type Buyer, BUYER_TAB_TYPE } from './rules';

export function buyerFactsOf(row: Buyer) {
  return [
    { label: 'نام', value: row.legalType === BUYER_TAB_TYPE.private ? row.firstName : row.fullName },
    { label: 'نام خانوادگی', value: row.lastName },
    { label: 'نام شرکت', value: row.shopName },
    { label: 'نام مستعار', value: row.nickName },
    { label: 'کد ملی', value: inOrder(row.nationalCode) },
    { label: 'شناسه ملی', value: inOrder(row.nationalId) },
    { label: 'شماره ثبت', value: inOrder(row.registeredNumber) },
    { label: 'کد اقتصادی', value: inOrder(row.economicCode) },
    { label: 'موبایل', value: inOrder(row.mobileNumber) },
    { label: 'تلفن', value: inOrder(row.tell) },
    { label: 'استان', value: row.province },
    { label: 'شهر', value: row.city },
    { label: 'کد پستی', value: inOrder(row.postalCode) },
    { label: 'آدرس', value: row.address },
    { label: 'گروه مشتری', value: row.shopGrade },
    { label: 'کد تفصیلی', value: inOrder(row.detailCode) },
  ];
}
