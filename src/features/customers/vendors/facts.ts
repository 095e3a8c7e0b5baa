import { inOrder, toPersianDigits } from '@/core/format/digits';
import type { StatTile } from '@/design';

import { type OwnerSource, vendorCounts } from './rules';

const yesOrNo = (flag: boolean | null | undefined) => (flag ? 'بله' : 'خیر');

export function vendorFactsOf(row: OwnerSource) {
  const commission = row.purchaseCommissionPercent;
  return [
    { label: 'نام تامین‌کننده', value: row.ownerSourceName },
    { label: 'نام مستعار', value: row.nickName },
    { label: 'کد ملی', value: inOrder(row.nationalCode) },
    { label: 'شناسه ملی', value: inOrder(row.nationalId) },
    { label: 'کد تفصیلی', value: inOrder(row.detailCode) },
    { label: 'درصد کمیسیون خرید', value: commission == null ? null : `${commission}٪` },
    { label: 'تقبل هزینهٔ حمل', value: yesOrNo(row.isFreightCostReimbursable) },
    { label: 'قابل انتخاب توسط مشتری', value: yesOrNo(row.isBuyerSelectable) },
  ];
}

export function countTilesOf(rows: readonly OwnerSource[]): StatTile[] {
  const { all, active, inactive, selectable } = vendorCounts(rows);
  return [
    { key: 'all', label: 'تامین‌کنندگان', value: toPersianDigits(all), tone: 'accent' },
    { key: 'active', label: 'فعال', value: toPersianDigits(active), tone: 'success' },
    { key: 'inactive', label: 'غیرفعال', value: toPersianDigits(inactive), tone: 'neutral' },
    { key: 'selectable', label: 'قابل انتخاب توسط مشتری', value: toPersianDigits(selectable), tone: 'info' },
  ];
}
