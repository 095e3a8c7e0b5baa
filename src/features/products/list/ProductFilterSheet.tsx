import { StyleSheet, View } from 'react-native';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { CheckRow, ChipGroup, FormSection, TextField, useTheme } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { EMPTY_FILTERS, priceRangeErrors, type ProductFilters, STOCK_OPTIONS } from '../filters';
import { useShowPriceOptions } from '../queries';

interface ProductFilterSheetProps {
  visible: boolean;
  kind: ItemKind;
  /** The filters in force. */
  value: ProductFilters;
  onApply: (filters: ProductFilters) => void;
  onClose: () => void;
}

const ANY_POLICY = '__all';

const PRICE_BOUNDS = [
  { field: 'minPrice', testID: 'filter-min-price', label: 'حداقل قیمت (ریال)' },
  { field: 'maxPrice', testID: 'filter-max-price', label: 'حداکثر قیمت (ریال)' },
] as const;

export function ProductFilterSheet({ visible, kind, value, onApply, onClose }: ProductFilterSheetProps) {
  const { space } = useTheme();
  const { data: policies = [] } = useShowPriceOptions();
  const draft = useFilterDraft(visible, value);
  const { filters, isTried, edit } = draft;
  const errors = priceRangeErrors(filters);
  const isGoods = kind === 'goods';

  return (
    <FilterSheet
      visible={visible}
      title={`فیلتر ${ITEM_KINDS[kind].noun}`}
      draft={draft}
      hasErrors={Object.keys(errors).length > 0}
      onApply={onApply}
      onClear={() => onApply(EMPTY_FILTERS)}
      onClose={onClose}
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  oneShare: { flex: 1 },
});
