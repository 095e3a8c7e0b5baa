/*
 * Answers the list's request from the sample accounts, in the form that parseCustomerCardPage
 * reads. Parties are narrowed by search and filters, then get their account for the period, and
 * only then can be filtered by balance status, which needs the closing balance. Totals cover all
 * matches, and the requested rows are cut out last.
 */
import { customerGrades } from '@/features/sampleBusiness/businesses';
import { matchesWords } from '@/features/sampleBusiness/grid';
import { creditFiguresOf } from '@/features/sampleBusiness/living/creditBook';
import { debtsTo, longestDelayOf, openItemsOf } from '@/features/sampleBusiness/living/openItems';
import { provinces } from '@/features/sampleBusiness/places';
import { columnsOf, moneyText } from '@/features/sampleBusiness/serverTexts';

import type { CustomerCardFilters, CustomerCardRequest } from '../list/filters';
import type { CustomerCardFilterOptions } from '../list/page';
import { accountOf, allParties, isCustomer, type Party } from './accounts';

/**
 * Compared with the sign of the closing balance, which is positive when the party owes.
 */
const BALANCE_SIGNS = { debtor: 1, creditor: -1, settled: 0 };

/**
 * The groups matter for the looks of the leaves: 'بدهکار' appears under both turnover and balance,
 * and only the group's header tells them apart. The field names must agree with the keys of the
 * rows in listAnswer.
 */
const COLUMNS = [
  ...columnsOf({ detailCode: 'کد تفصیلی', detailName: 'نام طرف حساب' }),
  {
    headerName: 'حساب',
    children: [
      { headerName: 'گردش', children: columnsOf({ debitStr: 'بدهکار', creditStr: 'بستانکار' }) },
      { headerName: 'مانده', children: columnsOf({ remDebitStr: 'بدهکار', remCreditStr: 'بستانکار' }) },
    ],
  },
  ...columnsOf({ creditAmountStr: 'اعتبار فعال', maxOverdueDays: 'بیشترین روز تأخیر' }),
];

/**
 * The ids offered here come back in the request, so passes must compare the same ones, including
 * 'customer' and 'supplier'.
 */
const FILTER_OPTIONS: CustomerCardFilterOptions = {
  supported: ['dateRange', 'location', 'customerGroup', 'balanceStatus', 'partyType'],
  locations: provinces.map(({ provinceId, provinceName, cities }) => ({
    id: provinceId,
    title: provinceName,
    children: cities.map(({ cityId, cityName }) => ({ id: cityId, title: cityName })),
  })),
  customerGroups: customerGrades.map(({ shopGradeId, name }) => ({ id: shopGradeId, title: name })),
  partyTypes: [
    { id: 'customer', title: 'مشتری' },
    { id: 'supplier', title: 'تامین‌کننده' },
  ],
};

export function listAnswer({
  agGridRequest: { startRow, endRow },
  searchText,
  filters = {},
}: CustomerCardRequest) {
  // The dates do not remove parties. They only change the amounts, so a party without entries in
  // the period still appears with its balance.
  const { fromDate, toDate, balanceStatus } = filters;
  const matches = allParties()
    .filter(party => matchesWords(searchText, [party.businessName, String(party.detailCode)]))
    .filter(party => passes(party, filters))
    .map(party => ({
      party,
      activeCredit: isCustomer(party) ? creditFiguresOf(party).activeCredit : 0,
      ...accountOf(party, fromDate ?? undefined, toDate ?? undefined),
    }))
    .filter(({ closing }) => !balanceStatus || Math.sign(closing) === BALANCE_SIGNS[balanceStatus]);
  // Sums over all matches, not just the rows sent. Closings of 700 and -200 give a debtor total of
  // 700, a creditor total of 200 and a net balance of 500.
  const total = (amountOf: (match: (typeof matches)[number]) => number) =>
    moneyText(matches.reduce((sum, match) => sum + amountOf(match), 0));

  return {
    meta: COLUMNS,
    filterOptions: FILTER_OPTIONS,
    totalRecords: matches.length,
    summary: {
      counterpartyCount: matches.length,
      debtorTotalStr: total(({ closing }) => Math.max(closing, 0)),
      creditorTotalStr: total(({ closing }) => Math.max(-closing, 0)),
      activeCreditTotalStr: total(({ activeCredit }) => activeCredit),
      netBalanceStr: total(({ closing }) => closing),
    },
    list: matches.slice(startRow, endRow).map(({ party, activeCredit, debit, credit, closing }) => ({
      detailId: party.detailId,
      detailCode: party.detailCode,
      detailName: party.businessName,
      city: party.city,
      debitStr: moneyText(debit),
      creditStr: moneyText(credit),
      remDebitStr: moneyText(Math.max(closing, 0)),
      remCreditStr: moneyText(Math.max(-closing, 0)),
      creditAmountStr: moneyText(activeCredit),
      maxOverdueDays: longestDelayOf(isCustomer(party) ? openItemsOf(party) : debtsTo(party)),
    })),
  };
}

/**
 * Checks the filters that need no account. An absent filter lets every party pass, and those that
 * are set must all hold.
 */
function passes(
  party: Party,
  { locationId, customerGroupIds, partyTypeIds }: Partial<CustomerCardFilters>,
): boolean {
  const province = provinces.find(({ provinceName }) => provinceName === party.province);
  // The city is sought only within the party's own province, so a city of the same name elsewhere
  // does not match.
  const city = province?.cities.find(({ cityName }) => cityName === party.city);
  // The id of a province matches all its parties, the id of a city only those in it. Once a
  // customer group is set, suppliers drop out, because they have no grade.
  return (
    (!locationId || locationId === province?.provinceId || locationId === city?.cityId) &&
    (!customerGroupIds || (isCustomer(party) && customerGroupIds.includes(party.grade.shopGradeId))) &&
    (!partyTypeIds || partyTypeIds.includes(isCustomer(party) ? 'customer' : 'supplier'))
  );
}
