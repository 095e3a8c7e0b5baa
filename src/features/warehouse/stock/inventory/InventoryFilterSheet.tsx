/*
 * Shows the sheet in which the filters of the inventory report are edited. The controls write to a
 * draft, and the screen gets the result when the user applies it. The options come from outside,
 * because the years are loaded by the screen and the brands and suppliers are taken from the
 * loaded report.
 */
import { ActivityIndicator } from 'react-native';

import {
  BrandPicker,
  CheckRow,
  ChipGroup,
  type ChipOption,
  FormSection,
  SupplierPicker,
  TextField,
  useTheme,
} from '@/design';
import { type FilterOpening, FilterSheet, SideBySide, useFilterDraft } from '@/patterns';

import { clearInventoryFilters, type InventoryFilters, QUANTITY_FIELD_OPTIONS } from './rules';

interface InventoryFilterSheetProps extends FilterOpening<InventoryFilters> {
  fiscalYearOptions: ChipOption<string>[];
  /**
   * Matters just while there are no year options: then a spinner takes the place of the chips.
   * Once there are some, they stay visible during further loading.
   */
  optionsLoading: boolean;
  /**
   * These strings are both shown and stored as the selection, so they must equal the names by
   * which the rows are filtered.
   */
  sourceOptions: string[];
  sellerOptions: string[];
}

/**
 * The props not named here are those of the sheet itself and are passed on together as `sheet`.
 */
export function InventoryFilterSheet({
  value,
  fiscalYearOptions,
  optionsLoading,
  sourceOptions,
  sellerOptions,
  ...sheet
}: InventoryFilterSheetProps) {
  const { color } = useTheme();
  // A draft begun before the default year was known still has null for it, which is why the year
  // is also looked up in `value` below.
  const { filters, edit } = useFilterDraft(value);
  // The default year may arrive while the sheet is open.
  const fiscalYearId = filters.fiscalYearId ?? value.fiscalYearId;

  // The spread of `sheet` comes first, so the `onApply` given here wraps the original instead of
  // being overwritten by it. It adds the year on display: a draft with null and a `value` with
  // 'y1' hand over 'y1'. Clearing changes the draft alone, so the report stays as it is until the
  // user applies. The bounds are kept as typed text, since a half-typed or non-numeric entry has
  // to survive editing.
  return (
    <FilterSheet
      {...sheet}
      title="فیلترهای گزارش موجودی"
      onApply={() => sheet.onApply({ ...filters, fiscalYearId })}
      onClear={() => edit(clearInventoryFilters(filters))}
      testID="sheet-inventory-filters"
    >
      <FormSection title="سال مالی">
        {optionsLoading && fiscalYearOptions.length === 0 ? (
          <ActivityIndicator accessibilityLabel="در حال بارگذاری" color={color.accentDefault} />
        ) : (
          <ChipGroup
            options={fiscalYearOptions}
            value={fiscalYearId}
            onChange={id => edit({ fiscalYearId: id })}
            accessibilityLabel="سال مالی"
            testID="filter-fiscal-year"
          />
        )}
      </FormSection>
      <CheckRow
        label="تجمیع لات‌های خرید یک کالا"
        checked={filters.withoutSource}
        onChange={withoutSource => edit({ withoutSource })}
        testID="filter-without-source"
      />
      <CheckRow
        label="فقط کالاهای دارای موجودی فیزیکی"
        checked={filters.onlyInStock}
        onChange={onlyInStock => edit({ onlyInStock })}
        testID="filter-only-in-stock"
      />
      <FormSection title="برند">
        <BrandPicker
          options={sourceOptions}
          selected={filters.sourceNames}
          onChange={sourceNames => edit({ sourceNames })}
        />
      </FormSection>
      <FormSection title="تامین کننده">
        <SupplierPicker
          options={sellerOptions}
          selected={filters.sellerNames}
          onChange={sellerNames => edit({ sellerNames })}
        />
      </FormSection>
      <FormSection title="بازه موجودی">
        <ChipGroup
          options={QUANTITY_FIELD_OPTIONS}
          value={filters.quantityField}
          onChange={quantityField => edit({ quantityField })}
          accessibilityLabel="ستون موجودی"
          testID="filter-quantity-field"
        />
        <SideBySide>
          <TextField
            label="حداقل"
            value={filters.minQuantity}
            onChangeText={minQuantity => edit({ minQuantity })}
            keyboardType="number-pad"
            ltr
            testID="input-min-quantity"
          />
          <TextField
            label="حداکثر"
            value={filters.maxQuantity}
            onChangeText={maxQuantity => edit({ maxQuantity })}
            keyboardType="number-pad"
            ltr
            testID="input-max-quantity"
          />
        </SideBySide>
      </FormSection>
    </FilterSheet>
  );
}
