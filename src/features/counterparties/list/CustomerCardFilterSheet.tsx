/*
 * Offers the filters of the customer card list in a sheet. Edits go into a draft made from the
 * current value, and reach the caller through onApply. Which sections appear depends on the
 * options sent with the list: a filter must be named in supported, and one that picks from a list
 * also needs entries to pick from.
 */
import { CheckRow, ChipGroup, DateRangeField, FormSection, SalesGroupPicker, TreeSelect } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { dayOf, REVERSED_PERIOD, serverDayOf } from '../rules';
import { type CustomerCardFilters, EMPTY_FILTERS, isReversed } from './filters';
import type { CustomerCardFilterOptions } from './page';

/**
 * The value 'all' exists just for the chips. In the filters the same choice is null, and the
 * balance section converts in both directions.
 */
const BALANCE_CHOICES = [
  { value: 'all', label: 'همه' },
  { value: 'debtor', label: 'بدهکار' },
  { value: 'creditor', label: 'بستانکار' },
  { value: 'settled', label: 'تسویه' },
] as const;

/**
 * FilterOpening brings the current value and the sheet's callbacks; the options come from the
 * list's answer.
 */
interface CustomerCardFilterSheetProps extends FilterOpening<CustomerCardFilters> {
  options: CustomerCardFilterOptions;
}

export function CustomerCardFilterSheet({ options, value, ...sheet }: CustomerCardFilterSheetProps) {
  const { supported, locations, customerGroups, partyTypes } = options;
  // Nothing outside the sheet changes while the user edits; the list keeps its old filters until
  // the draft is applied.
  const { filters, edit } = useFilterDraft(value);

  // Removes the id before adding it back, so a repeated tick can't store it twice. From ['2',
  // '5'], ticking '7' gives ['2', '5', '7'] and unticking '2' gives ['5'].
  function tickPartyType(id: string, isTicked: boolean) {
    const others = filters.partyTypeIds.filter(each => each !== id);
    edit({ partyTypeIds: isTicked ? [...others, id] : others });
  }

  // The handlers come after the spread so that they replace the sheet's own onApply. With a
  // reversed date range, isReversed is true and the call stops there: nothing is applied, and the
  // date field shows the error. Clearing skips the draft and applies EMPTY_FILTERS at once. The
  // tree works with arrays although one place at most is stored, so a null locationId becomes []
  // and an empty selection becomes null again.
  return (
    <FilterSheet
      {...sheet}
      testID="sheet-customer-card-filters"
      applyTestID="btn-customer-card-filters-apply"
      clearTestID="btn-customer-card-filters-clear"
      title="فیلترهای کارت طرف مقابل"
      onApply={() => isReversed(filters) || sheet.onApply(filters)}
      onClear={() => sheet.onApply(EMPTY_FILTERS)}
    >
      {supported.includes('dateRange') && (
        <FormSection title="بازهٔ تاریخ">
          <DateRangeField
            testID="input-customer-card-range"
            value={{ from: dayOf(filters.fromDate), to: dayOf(filters.toDate) }}
            onChange={({ from, to }) => edit({ fromDate: serverDayOf(from), toDate: serverDayOf(to) })}
            error={isReversed(filters) ? REVERSED_PERIOD : undefined}
          />
        </FormSection>
      )}
      {supported.includes('balanceStatus') && (
        <FormSection title="وضعیت مانده">
          <ChipGroup
            testID="customer-card-balance"
            accessibilityLabel="وضعیت مانده"
            options={BALANCE_CHOICES}
            value={filters.balanceStatus ?? 'all'}
            onChange={choice => edit({ balanceStatus: choice === 'all' ? null : choice })}
          />
        </FormSection>
      )}
      {supported.includes('customerGroup') && customerGroups.length > 0 && (
        <FormSection title="گروه فروش">
          <SalesGroupPicker
            options={customerGroups}
            selected={filters.customerGroupIds}
            onChange={customerGroupIds => edit({ customerGroupIds })}
          />
        </FormSection>
      )}
      {supported.includes('partyType') && partyTypes.length > 0 && (
        <FormSection title="نوع طرف حساب">
          {partyTypes.map(({ id, title }) => (
            <CheckRow
              key={id}
              testID={`customer-card-party-${id}`}
              label={title}
              checked={filters.partyTypeIds.includes(id)}
              onChange={isTicked => tickPartyType(id, isTicked)}
            />
          ))}
        </FormSection>
      )}
      {supported.includes('location') && locations.length > 0 && (
        <FormSection title="استان و شهر">
          <TreeSelect
            testID="input-customer-card-location"
            mode="single"
            nodes={locations}
            selected={filters.locationId === null ? [] : [filters.locationId]}
            onChange={selected => edit({ locationId: selected[0] ?? null })}
            searchPlaceholder="جستجوی استان یا شهر"
            emptyText="استان یا شهری نیست."
          />
        </FormSection>
      )}
    </FilterSheet>
  );
}
