/*
 * Lets the user edit a draft of the product filters and applies it as a whole. The draft starts
 * from the current value and each control edits one field of it, so the list does not change while
 * the sheet is being filled in. Applying is blocked while the price range has errors. The stock,
 * brand and below-cost controls appear for goods only.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import type { DomainLookupItem } from '@/core/server/lookups';
import { CheckRow, ChipGroup, FormSection, TextField, useTheme } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { EMPTY_FILTERS, priceRangeErrors, type ProductFilters, STOCK_OPTIONS } from '../filters';

interface ProductFilterSheetProps extends FilterOpening<ProductFilters> {
  kind: ItemKind;
  /** The display-price policies to choose from. */
  policies: readonly DomainLookupItem[];
}

/**
 * Stands for "no policy chosen" among the chips, where null is mapped to it and back. It must
 * differ from every policy's meaning, or choosing that policy would clear the filter.
 */
const ANY_POLICY = '__all';

/**
 * The field names double as keys of the draft and of the errors, so one loop can serve both
 * inputs.
 */
const PRICE_BOUNDS = [
  { field: 'minPrice', testID: 'filter-min-price', label: 'حداقل قیمت (ریال)' },
  { field: 'maxPrice', testID: 'filter-max-price', label: 'حداکثر قیمت (ریال)' },
] as const;

export function ProductFilterSheet({ kind, policies, value, ...sheet }: ProductFilterSheetProps) {
  const { space } = useTheme();
  const { filters, edit } = useFilterDraft(value);
  // Keeps errors hidden until the first attempt to apply. After that they follow the typing,
  // because they are computed again on each render.
  const [isTried, setIsTried] = useState(false);
  const errors = priceRangeErrors(filters);
  const isGoods = kind === 'goods';

  // The attempt is recorded even when it fails, since that is what makes the messages appear. Only
  // a draft without errors reaches onApply; a minimum of 500 with a maximum of 200 stays in the
  // sheet and marks the maximum.
  function apply() {
    setIsTried(true);
    if (Object.keys(errors).length === 0) sheet.onApply(filters);
  }

  // `sheet` is spread first so that the onApply given here, with its check, replaces the one from
  // the props. Clearing goes around the draft and its errors and applies EMPTY_FILTERS at once.
  // The policy chips use the meaning as both value and label, because the server filter matches on
  // that text.
  return (
    <FilterSheet
      {...sheet}
      title={`فیلتر ${ITEM_KINDS[kind].noun}`}
      onApply={apply}
      onClear={() => sheet.onApply(EMPTY_FILTERS)}
      testID="products-filter-sheet"
      applyTestID="btn-filter-apply"
      clearTestID="btn-filter-clear"
    >
      {isGoods && (
        <FormSection title="وضعیت موجودی">
          <ChipGroup
            testID="filter-stock"
            accessibilityLabel="وضعیت موجودی"
            options={STOCK_OPTIONS}
            value={filters.stock}
            onChange={stock => edit({ stock })}
          />
        </FormSection>
      )}
      <FormSection title="نمایش قیمت">
        <ChipGroup
          testID="filter-show-price"
          accessibilityLabel="نمایش قیمت"
          options={[
            { value: ANY_POLICY, label: 'همه' },
            ...policies.map(({ meaning }) => ({ value: meaning, label: meaning })),
          ]}
          value={filters.showPrice ?? ANY_POLICY}
          onChange={choice => edit({ showPrice: choice === ANY_POLICY ? null : choice })}
        />
      </FormSection>
      <View style={[styles.row, { gap: space[3] }]}>
        {PRICE_BOUNDS.map(({ field, testID, label }) => (
          <View key={field} style={styles.oneShare}>
            <TextField
              testID={testID}
              label={label}
              ltr
              keyboardType="decimal-pad"
              value={filters[field]}
              onChangeText={text => edit({ [field]: text })}
              error={isTried ? errors[field] : undefined}
            />
          </View>
        ))}
      </View>
      {isGoods && (
        <TextField
          testID="filter-brand"
          label="برند"
          placeholder="مثلاً بوش"
          value={filters.brand}
          onChangeText={brand => edit({ brand })}
        />
      )}
      <TextField
        testID="filter-group"
        label="گروه"
        placeholder="بخشی از نام گروه"
        value={filters.group}
        onChangeText={group => edit({ group })}
      />
      {isGoods && (
        <CheckRow
          testID="filter-below-cost"
          label="فقط کالاهایی که قیمت فروششان کمتر از میانگین قیمت خرید است"
          checked={filters.belowCost}
          onChange={belowCost => edit({ belowCost })}
        />
      )}
    </FilterSheet>
  );
}

/**
 * Equal flex shares give the two price inputs the same width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  oneShare: { flex: 1 },
});
