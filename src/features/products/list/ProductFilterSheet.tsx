import { StyleSheet, View } from 'react-native';

import { AppButton, BottomSheet, CheckRow, ChipGroup, FormSection, TextField, useTheme } from '@/design';

import { EMPTY_FILTERS, priceRangeErrors, type ProductFilters, STOCK_OPTIONS } from '../filters';
import { useShowPriceOptions } from '../queries';
import { NOUN, type ProductKind } from '../rules';
import { useFilterDraft } from './useFilterDraft';

interface ProductFilterSheetProps {
  visible: boolean;
  kind: ProductKind;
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
  const { filters, isTried, edit, markTried } = useFilterDraft(visible, value);
  const errors = priceRangeErrors(filters);
  const isGoods = kind === 'goods';

  function apply() {
    markTried();
    if (Object.keys(errors).length === 0) onApply(filters);
  }

  return (
    <BottomSheet
      testID="products-filter-sheet"
      title={`فیلتر ${NOUN[kind]}`}
      visible={visible}
      onClose={onClose}
      footer={
        <>
          <View style={styles.oneShare}>
            <AppButton
              testID="btn-filter-clear"
              title="پاک کردن"
              variant="secondary"
              onPress={() => onApply(EMPTY_FILTERS)}
            />
          </View>
          <View style={styles.twoShares}>
            <AppButton testID="btn-filter-apply" title="اعمال فیلترها" onPress={apply} />
          </View>
        </>
      }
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
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  oneShare: { flex: 1 },
  twoShares: { flex: 2 },
});
