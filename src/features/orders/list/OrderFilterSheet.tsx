/*
 * Lets the user change the order filters on a draft that starts from the applied `value`. Each
 * control writes its own field through `edit`, and nothing reaches the list until `sheet.onApply`
 * is called, so several changes lead to one new query.
 */
import { CheckRow, ChipGroup, FormSection, ProvincePicker } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { clearedFilters, DAYS_OPTIONS, type OrderFilters, ORIGIN_OPTIONS } from '../filters';
import type { FacetOption, OrderKind } from '../rules';
import { facetOptions } from './facetOptions';

interface OrderFilterSheetProps extends FilterOpening<OrderFilters> {
  kind: OrderKind;
  /**
   * Comes from the first page of the loaded list, so it's empty while there is no data. The
   * province section is hidden then.
   */
  provinces: readonly FacetOption[];
}

/**
 * Both buttons end in the same `sheet.onApply`. Applying passes the draft, while clearing ignores
 * it and passes `clearedFilters(value)`, which keeps the applied status. The sheet has no control
 * for the status, so the draft carries it along unchanged. `onApply` has to come after the spread
 * of `sheet`, or the caller's own handler would replace the one that passes the draft.
 */
export function OrderFilterSheet({ kind, value, provinces, ...sheet }: OrderFilterSheetProps) {
  const { filters, edit } = useFilterDraft(value);
  // The province and face-to-face sales are offered for sales only. This has to match
  // `filterModelFor`, which drops both for purchases, so that a control shown here has an effect.
  const isSale = kind === 'sale';

  return (
    <FilterSheet
      {...sheet}
      testID="orders-filter-sheet"
      applyTestID="btn-orders-filter-apply"
      clearTestID="btn-orders-filter-clear"
      title={isSale ? 'فیلتر درخواست‌های فروش' : 'فیلتر درخواست‌های خرید'}
      onApply={() => sheet.onApply(filters)}
      onClear={() => sheet.onApply(clearedFilters(value))}
    >
      <FormSection title="مدت در وضعیت فعلی">
        <ChipGroup
          testID="filter-days"
          accessibilityLabel="مدت در وضعیت فعلی"
          options={DAYS_OPTIONS}
          value={filters.days}
          onChange={days => edit({ days })}
        />
      </FormSection>
      <FormSection title="منشأ ایجاد">
        <ChipGroup
          testID="filter-origin"
          accessibilityLabel="منشأ ایجاد"
          options={ORIGIN_OPTIONS}
          value={filters.origin}
          onChange={origin => edit({ origin })}
        />
      </FormSection>
      {isSale && provinces.length > 0 && (
        <FormSection title="استان">
          <ProvincePicker
            options={facetOptions(provinces)}
            value={filters.province}
            onChange={province => edit({ province })}
          />
        </FormSection>
      )}
      <CheckRow
        testID="filter-rejected"
        label="فقط برگشتی‌ها"
        checked={filters.rejected}
        onChange={rejected => edit({ rejected })}
      />
      <CheckRow
        testID="filter-in-person"
        label="فقط تحویل حضوری"
        checked={filters.inPersonDelivery}
        onChange={inPersonDelivery => edit({ inPersonDelivery })}
      />
      {isSale && (
        <CheckRow
          testID="filter-face-to-face"
          label="فقط فروش حضوری"
          checked={filters.faceToFace}
          onChange={faceToFace => edit({ faceToFace })}
        />
      )}
    </FilterSheet>
  );
}
