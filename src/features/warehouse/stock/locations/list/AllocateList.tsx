/*
 * Shows the items of one warehouse with a search, a status filter and pages loaded on demand. The
 * choices are collected into one filters object, which drives the query and also serves as the key
 * of the list, so changed filters mount a new list. Pressing a card opens the item's screen, while
 * its "more" button opens a sheet of actions that can give way to the delete sheet.
 */
import { useState } from 'react';

import { ChipGroup, EmptyState, SearchField } from '@/design';
import { CountLine, PagedList, SheetSlot, useMoves, useSearch } from '@/patterns';

import { DeleteLocationSheet } from '../DeleteLocationSheet';
import { useAllocateList } from '../queries';
import { type AllocationFilters, type AllocationRow, SEARCH_COLUMNS, STATUS_OPTIONS } from '../rules';
import { AllocateActionSheet } from './AllocateActionSheet';
import { AllocateCard } from './AllocateCard';

export function AllocateList({ warehouseId }: { warehouseId: string }) {
  // The search covers one column at a time, and the field's placeholder names it.
  const [searchColumn, setSearchColumn] = useState<AllocationFilters['searchColumn']>('partNumber');
  const [status, setStatus] = useState<AllocationFilters['status']>('all');
  // One state for both sheets, so they can't be open together. Choosing delete replaces the name
  // and keeps the row.
  const [sheet, setSheet] = useState<{ name: 'actions' | 'delete'; row: AllocationRow } | null>(null);
  const search = useSearch({ inLatinDigits: true });
  const { push } = useMoves();

  // Takes the applied search, not the text in the field, so the query follows what useSearch has
  // applied while the field shows what is typed.
  const filters = { warehouseId, searchColumn, status, search: search.applied };
  // The query keeps its previous data while new filters load, so the count can briefly belong to
  // the old ones.
  const list = useAllocateList(filters);
  // The label is looked up from the chosen column, so it changes along with the chips.
  const searchLabel = `جستجوی ${SEARCH_COLUMNS.find(({ value }) => value === searchColumn)?.label}`;
  const close = () => setSheet(null);

  function open(row: AllocationRow) {
    // An item can be in several warehouses, so its id alone doesn't identify the row; the item
    // screen needs both.
    const params = { id: row.ownerMarketSourceBaseItemId, warehouseId: row.warehouseId };
    push({ pathname: '/warehouse/allocate/[id]', params });
  }

  return (
    <>
      <ChipGroup
        options={SEARCH_COLUMNS}
        value={searchColumn}
        onChange={setSearchColumn}
        accessibilityLabel="ستون جستجو"
        testID="allocate-column"
      />
      <SearchField
        value={search.text}
        onChangeText={search.change}
        placeholder={searchLabel}
        accessibilityLabel={searchLabel}
        busy={list.isLoading}
        testID="input-allocate-search"
      />
      <ChipGroup
        options={STATUS_OPTIONS}
        value={status}
        onChange={setStatus}
        accessibilityLabel="وضعیت آدرس‌دهی"
        testID="allocate-status"
      />
      {list.data && <CountLine text={`${list.data.pages[0].totalRows} کالا`} testID="allocate-count" />}
      <PagedList
        key={JSON.stringify(filters)}
        read={list}
        rowsOf={page => page.rows}
        keyOf={row => `${row.warehouseId} ${row.ownerMarketSourceBaseItemId}`}
        renderRow={row => (
          <AllocateCard
            row={row}
            onPress={() => open(row)}
            onMore={() => setSheet({ name: 'actions', row })}
          />
        )}
        empty={<EmptyState title="کالایی با این فیلترها پیدا نشد." testID="allocate-empty" />}
        refreshing={list.isRefetching}
        onEndReachedThreshold={0.4}
        heights={[120, 120, 120]}
        failureText="دریافت فهرست آدرس‌دهی کالاها انجام نشد."
        canRetryForbidden
        errorTestID="allocate-error"
        testID="allocate-list"
      />
      <SheetSlot sheet={sheet}>
        {({ name, row }, visible) =>
          name === 'actions' ? (
            <AllocateActionSheet
              visible={visible}
              row={row}
              onOpen={() => open(row)}
              onDelete={() => setSheet({ name: 'delete', row })}
              onClose={close}
            />
          ) : (
            <DeleteLocationSheet visible={visible} row={row} onClose={close} />
          )
        }
      </SheetSlot>
    </>
  );
}
