/*
 * Shows the stock report of one warehouse in one fiscal year, with search and filters. The user's
 * choices and the default year make up `filters`, from which the query for the server is derived;
 * the loaded rows are then narrowed on the device. Until the choices suffice for a query, a prompt
 * takes the place of the list. The sheet edits a draft of the same filters and hands it back
 * through `setChosen`.
 */
import { useState } from 'react';

import { formatMoney } from '@/core/format/money';
import { defaultFiscalYearOf } from '@/core/server/fiscalYears';
import { allOf } from '@/core/server/read';
import { EmptyState, FilterButton, SearchField } from '@/design';
import { backToMore, CountLine, FilterSlot, RowList, shownOf } from '@/patterns';

import { WarehouseScreen } from '../../kit';
import { warehouseNameOf } from '../../warehouses';
import { fiscalYearOptionsOf } from '../fiscalYears';
import { joined } from '../texts';
import { WarehouseChips } from '../widgets/WarehouseChips';
import { InventoryFilterSheet } from './InventoryFilterSheet';
import { InventoryPrompt } from './InventoryPrompt';
import { InventoryRowCard } from './InventoryRowCard';
import { useFiscalYears, useInventoryReport, useWarehouses } from './queries';
import {
  activeInventoryFilterCount,
  clearInventoryFilters,
  distinctInventoryValues,
  filterInventoryRows,
  INITIAL_INVENTORY_FILTERS,
  inventoryQueryOf,
  type InventoryRow,
} from './rules';

/**
 * One constant array, so renders without data share the same reference.
 */
const NO_ROWS: InventoryRow[] = [];

export function InventoryReportScreen() {
  // Holds what the user chose. The year stays null here until one is picked or the sheet is
  // applied, and the default is added on each render.
  const [chosen, setChosen] = useState(INITIAL_INVENTORY_FILTERS);
  const [search, setSearch] = useState('');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const years = useFiscalYears();
  const warehouses = useWarehouses();

  // A chosen year wins over the default. Null remains while the years are loading or if there is
  // no default.
  const fiscalYearId = chosen.fiscalYearId ?? defaultFiscalYearOf(years.data)?.fiscalYearId ?? null;
  const filters = { ...chosen, fiscalYearId };
  // Null as long as a required choice is missing; the report is then not requested.
  const query = inventoryQueryOf(filters);
  const report = useInventoryReport(query);
  const loaded = report.data ?? NO_ROWS;
  // The search text is applied here and is no part of the query, so typing causes no request.
  // `loaded` stays whole for the count line and the options of the sheet.
  const shown = filterInventoryRows(loaded, search, filters);
  const filterCount = activeInventoryFilterCount(filters);
  const yearOptions = fiscalYearOptionsOf(years.data);
  // Undefined until the years have arrived, which leaves the year out of the subtitle.
  const year = yearOptions.find(({ value }) => value === fiscalYearId);
  const close = () => setIsSheetOpen(false);

  // The search is a state of its own and has to be emptied separately. `clearInventoryFilters` is
  // passed as an updater, so React calls it with the current choices; it must stay a pure function
  // of them.
  function clear() {
    setSearch('');
    setChosen(clearInventoryFilters);
  }

  // The key makes a new list for each query, so one report doesn't inherit the scroll position of
  // another, while a search keeps the list. If rows were loaded or the query asks for stocked
  // goods, an empty result is put down to the search and filters, otherwise to the warehouse and
  // year. Brands and suppliers are collected from `loaded`, not `shown`, so choosing one doesn't
  // remove the others from the sheet.
  return (
    <WarehouseScreen
      title="گزارش موجودی انبار"
      subtitle={joined(
        ' · ',
        year && `سال ${year.label}`,
        warehouseNameOf(warehouses.data, filters.warehouseId),
        filters.withoutSource ? 'تجمیع' : 'به تفکیک تامین کننده',
        filters.onlyInStock && 'فقط کالاهای موجود',
      )}
      onBack={backToMore}
      testID="screen-inventory"
      headerTestID="inventory-header"
    >
      <WarehouseChips
        warehouses={warehouses.data}
        value={filters.warehouseId}
        onChange={warehouseId => setChosen({ ...chosen, warehouseId })}
        testID="inventory-warehouse"
      />
      <SearchField
        value={search}
        onChangeText={setSearch}
        placeholder="کد یا نام کالا"
        accessibilityLabel="جستجوی کالا"
        busy={report.isLoading}
        testID="input-inventory-search"
      />
      <CountLine
        text={report.isSuccess ? shownOf(shown.length, loaded.length, 'قلم کالا', formatMoney) : undefined}
        onClear={filterCount > 0 || search.trim() ? clear : undefined}
        testID="inventory-count"
      >
        <FilterButton
          count={filterCount}
          onPress={() => setIsSheetOpen(true)}
          testID="btn-inventory-filters"
        />
      </CountLine>
      {query ? (
        <RowList
          key={JSON.stringify(query)}
          read={report}
          rows={shown}
          keyOf={row => row.rowKey}
          renderRow={row => <InventoryRowCard row={row} />}
          empty={
            <EmptyState
              title={
                loaded.length > 0 || query.onlyInStock
                  ? 'هیچ کالایی با این جست‌وجو و فیلترها یافت نشد.'
                  : 'در این انبار و سال مالی کالایی موجود نیست.'
              }
              testID="inventory-empty"
            />
          }
          heights={[148, 148, 148, 148]}
          failureText="دریافت گزارش موجودی انبار با خطا مواجه شد."
          canRetryForbidden
          errorTestID="inventory-error"
          scrollTopTestID="inventory-scroll-top"
          testID="inventory-list"
        />
      ) : (
        <InventoryPrompt choices={allOf({ years, warehouses })} filters={filters} />
      )}
      <FilterSlot isOpen={isSheetOpen} value={filters} onApply={setChosen} onClose={close}>
        {sheet => (
          <InventoryFilterSheet
            {...sheet}
            fiscalYearOptions={yearOptions}
            optionsLoading={years.isLoading || warehouses.isLoading}
            sourceOptions={distinctInventoryValues(loaded, 'sourceName')}
            sellerOptions={distinctInventoryValues(loaded, 'sellerName')}
          />
        )}
      </FilterSlot>
    </WarehouseScreen>
  );
}
