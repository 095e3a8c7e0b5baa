/*
 * Shows the movements of one product in one warehouse, for a fiscal year and an optional range of
 * days. The choices live in this component's state and in `useProductChoice`, and each render
 * derives one `query` from them. While that query lacks a year, a warehouse or a product, a prompt
 * takes the place of the rows; once it is complete, `CardexRows` is mounted and fetches them. The
 * sheets for the filters and the product hand their results back through `setFilters` and
 * `choose`.
 */
import { useState } from 'react';

import { withIsolatedCode } from '@/core/format/digits';
import { defaultFiscalYearOf } from '@/core/server/fiscalYears';
import { allOf } from '@/core/server/read';
import { ChipGroup } from '@/design';
import { backToMore, FilterRow, FilterSlot, SheetSlot } from '@/patterns';

import { WarehouseScreen } from '../../kit';
import { warehouseNameOf } from '../../warehouses';
import { fiscalYearOptionsOf } from '../fiscalYears';
import { joined } from '../texts';
import { WarehouseChips } from '../widgets/WarehouseChips';
import { CardexFilterSheet } from './CardexFilterSheet';
import { CardexPrompt } from './CardexPrompt';
import { CardexRows } from './CardexRows';
import { ProductButton } from './ProductButton';
import { ProductPickerSheet } from './ProductPickerSheet';
import { CARDEX_MODES } from './products';
import { useFiscalYears, useWarehouses } from './queries';
import {
  activeCardexFilterCount,
  type CardexFilters,
  missingCardexParams,
  toIsoDay,
  WHOLE_YEAR,
} from './rules';
import { useProductChoice } from './useProductChoice';

export function Cardex() {
  const [warehouseId, setWarehouseId] = useState('');
  const [filters, setFilters] = useState<CardexFilters>({ fiscalYearId: null, ...WHOLE_YEAR });
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { mode, product, picker, products, changeMode, choose, openPicker, closePicker } = useProductChoice();
  const years = useFiscalYears();
  const warehouses = useWarehouses();

  // The default year isn't copied into `filters`, where null stands for it. It takes effect as
  // soon as the years arrive, without an effect that would have to set state.
  const defaultYearId = defaultFiscalYearOf(years.data)?.fiscalYearId ?? null;
  // A year chosen by the user wins over the default one. An empty string marks what isn't known
  // yet: with no year chosen and the years still loading, `fiscalYearId` is '',
  // `missingCardexParams` names the year, and no rows are requested.
  const query = {
    aggregate: mode === 'aggregate',
    fiscalYearId: filters.fiscalYearId ?? defaultYearId ?? '',
    warehouseId,
    productId: product?.value ?? '',
    fromDate: toIsoDay(filters.from),
    toDate: toIsoDay(filters.to),
  };
  const label = product ? withIsolatedCode(product.label, product.partNumber) : undefined;
  const missing = missingCardexParams(query);
  const filterCount = activeCardexFilterCount(filters);
  const close = () => setIsSheetOpen(false);

  // The serialized query is the key of `CardexRows`, so any changed choice mounts a new list
  // instead of carrying over the state of the old one. Clearing the dates overwrites only `from`
  // and `to`, so the chosen fiscal year stays.
  return (
    <WarehouseScreen
      title="کاردکس انبار"
      subtitle="گردش کالا در انبار"
      onBack={backToMore}
      testID="screen-cardex"
      headerTestID="cardex-header"
    >
      <WarehouseChips
        warehouses={warehouses.data}
        value={warehouseId}
        onChange={setWarehouseId}
        testID="cardex-warehouse"
      />
      <ProductButton label={label} onPress={openPicker} />
      <FilterRow count={filterCount} onPress={() => setIsSheetOpen(true)} testID="btn-cardex-filters">
        <ChipGroup
          options={CARDEX_MODES}
          value={mode}
          onChange={changeMode}
          accessibilityLabel="نوع کاردکس"
          testID="cardex-mode"
        />
      </FilterRow>
      {missing.length > 0 ? (
        <CardexPrompt choices={allOf({ years, warehouses })} missing={missing} />
      ) : (
        <CardexRows
          key={JSON.stringify(query)}
          query={query}
          heading={joined(' · ', label, warehouseNameOf(warehouses.data, warehouseId))}
          onClearDates={filterCount > 0 ? () => setFilters({ ...filters, ...WHOLE_YEAR }) : undefined}
        />
      )}
      <FilterSlot isOpen={isSheetOpen} value={filters} onApply={setFilters} onClose={close}>
        {sheet => (
          <CardexFilterSheet
            {...sheet}
            defaultFiscalYearId={defaultYearId}
            fiscalYearOptions={fiscalYearOptionsOf(years.data)}
          />
        )}
      </FilterSlot>
      <SheetSlot sheet={picker}>
        {({ search }, visible) => (
          <ProductPickerSheet
            visible={visible}
            products={products}
            selectedValue={product?.value}
            firstSearch={search}
            onSelect={choose}
            onClose={closePicker}
          />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
