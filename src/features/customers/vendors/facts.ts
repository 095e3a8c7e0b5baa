/*
 * Prepares the texts that the register shows about suppliers: the rows of the details and the
 * count tiles above the list.
 */
import { isolateCode } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import type { StatTile } from '@/design';

import { type OwnerSource, vendorCounts } from './rules';

/**
 * An unset flag reads as no, just like false.
 */
const yesOrNo = (flag: boolean | null | undefined) => (flag ? 'بله' : 'خیر');

export function vendorFactsOf(row: OwnerSource) {
  // A missing commission gives null rather than a lone percent sign, while 0 is still shown as a
  // percentage.
  const commission = row.purchaseCommissionPercent;
  return [
    { label: 'نام تامین‌کننده', value: row.ownerSourceName },
    { label: 'نام مستعار', value: row.nickName },
    { label: 'کد ملی', value: isolateCode(row.nationalCode) },
    { label: 'شناسه ملی', value: isolateCode(row.nationalId) },
    { label: 'کد تفصیلی', value: isolateCode(row.detailCode) },
    { label: 'درصد کمیسیون خرید', value: commission == null ? null : `${commission}٪` },
    { label: 'تقبل هزینهٔ حمل', value: yesOrNo(row.isFreightCostReimbursable) },
    { label: 'قابل انتخاب توسط مشتری', value: yesOrNo(row.isBuyerSelectable) },
  ];
}

/** Until the list has loaded, the tiles show a dash instead of a count. */
export function countTilesOf(rows: readonly OwnerSource[] | undefined): StatTile[] {
  // Without rows, the counts stay undefined and so does each value given to formatMoney. An empty
  // list is different: it gives 0 in each tile.
  const counts = rows && vendorCounts(rows);
  return [
    { key: 'all', label: 'تامین‌کنندگان', value: formatMoney(counts?.all), tone: 'accent' },
    { key: 'active', label: 'فعال', value: formatMoney(counts?.active), tone: 'success' },
    { key: 'inactive', label: 'غیرفعال', value: formatMoney(counts?.inactive), tone: 'neutral' },
    {
      key: 'selectable',
      label: 'قابل انتخاب توسط مشتری',
      value: formatMoney(counts?.selectable),
      tone: 'info',
    },
  ];
}
