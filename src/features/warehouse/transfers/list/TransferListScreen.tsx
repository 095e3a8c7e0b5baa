/*
 * Shows the transfers of one status, draft or final, with search, filters and actions on each row.
 * The status comes from the route and selects the list that is read; the search text and filters
 * then narrow the loaded rows on the device. Opening a row leads to its own screen, while deletion
 * goes from the action sheet to a confirming sheet.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { EmptyState, SegmentedControl } from '@/design';
import {
  backToMore,
  FilterSlot,
  HeaderButton,
  RowList,
  SheetSlot,
  useMoves,
  useRouteParams,
} from '@/patterns';

import { NarrowingBar, useNarrowing, WarehouseScreen } from '../../kit';
import { DeleteTransferSheet } from '../DeleteTransferSheet';
import { useTransferList } from '../queries';
import type { TransferRow, TransferStatus } from '../records';
import { isTransferStatus } from '../rules';
import { STATUS_BADGES, transferTitleOf } from '../texts';
import { filterTransfers, NO_TRANSFER_FILTERS } from './filters';
import { TransferActionSheet } from './TransferActionSheet';
import { TransferCard } from './TransferCard';
import { TransferFilterSheet } from './TransferFilterSheet';

/**
 * The labels are taken from STATUS_BADGES, so a tab and the badges on its cards have the same
 * wording. The constant assertion keeps the values as literal statuses, which the lookup needs.
 */
const TABS = (['draft', 'final'] as const).map(value => ({ value, label: STATUS_BADGES[value].label }));
const EMPTY_TEXTS = { draft: 'حواله پیش نویسی ثبت نشده است.', final: 'حواله نهایی‌شده‌ای وجود ندارد.' };

export function TransferListScreen() {
  const { push } = useMoves();
  // The tab is a parameter of the route, so that a transfer's screen can return to either tab.
  const params = useRouteParams('status');
  // A route parameter can be absent or hold any text, so whatever isn't a known status falls back
  // to the drafts.
  const status = isTransferStatus(params.status) ? params.status : 'draft';
  const list = useTransferList(status);
  const narrowing = useNarrowing(NO_TRANSFER_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);
  const [actionsRow, setActionsRow] = useState<TransferRow | null>(null);
  // Set by the action sheet and cleared when the confirmation is closed or done. It is separate
  // from `actionsRow`, so the action sheet can close without dropping the transfer to delete.
  const [doomedRow, setDoomedRow] = useState<TransferRow | null>(null);
  // Empty until the list has loaded. The bar therefore gets `list.data?.length`, where undefined
  // still tells "not loaded" from zero.
  const rows = list.data ?? [];
  // Both counts matter for the empty state. With 8 rows loaded and none shown, the text blames the
  // search and filters; with none loaded, it is the tab's own text.
  const shown = filterTransfers(rows, narrowing.text, narrowing.filters);

  // Drafts and final transfers share this route, which carries only the id and not the status.
  const open = (row: TransferRow) => push(`/warehouse/transfer/${row.transferBetweenWarehouseId}`);

  // Only the route is changed, and `status` follows from it on the next render. The filters are
  // reset because their choices come from the rows of the tab, and a chosen warehouse may not
  // occur in the other one. The search text isn't reset here. The list below is keyed by the
  // status, so it is mounted anew for each tab.
  function showTab(tab: TransferStatus) {
    router.setParams({ status: tab });
    narrowing.setFilters(NO_TRANSFER_FILTERS);
  }

  return (
    <WarehouseScreen
      title="انتقال بین انباری"
      subtitle={
        rows.length > 0 ? `${toPersianDigits(rows.length)} حواله ${STATUS_BADGES[status].label}` : null
      }
      onBack={backToMore}
      action={
        status === 'draft' && (
          <HeaderButton
            label="ثبت درخواست حواله"
            icon="plus"
            onPress={() => push('/warehouse/transfer/new')}
            testID="btn-transfer-new"
          />
        )
      }
      testID="screen-transfer-list"
      headerTestID="transfer-list-header"
    >
      <SegmentedControl
        options={TABS}
        value={status}
        onChange={showTab}
        accessibilityLabel="وضعیت حواله"
        testID="transfer-tabs"
      />
      <NarrowingBar
        narrowing={narrowing}
        noun="حواله"
        placeholder="شماره، انبار، شماره حواله یا کاربر"
        shownCount={shown.length}
        loadedCount={list.data?.length}
        isLoading={list.isLoading}
        onOpenFilters={() => setIsFiltering(true)}
        name="transfer"
      />
      <RowList
        key={status}
        read={list}
        rows={shown}
        keyOf={row => row.transferBetweenWarehouseId}
        renderRow={row => (
          <TransferCard
            row={row}
            status={status}
            onPress={() => open(row)}
            onMore={() => setActionsRow(row)}
          />
        )}
        heights={[150, 150, 150]}
        failureText="دریافت فهرست انتقال‌های بین انباری انجام نشد."
        errorTestID="transfer-list-error"
        empty={
          <EmptyState
            title={rows.length > 0 ? 'حواله‌ای با این جست‌وجو و فیلترها پیدا نشد.' : EMPTY_TEXTS[status]}
            testID="transfer-list-empty"
          />
        }
        testID="transfer-list"
      />
      <FilterSlot
        isOpen={isFiltering}
        value={narrowing.filters}
        onApply={narrowing.setFilters}
        onClose={() => setIsFiltering(false)}
      >
        {sheet => <TransferFilterSheet {...sheet} rows={rows} />}
      </FilterSlot>
      <TransferActionSheet
        row={actionsRow}
        status={status}
        onOpen={open}
        onDelete={setDoomedRow}
        onClose={() => setActionsRow(null)}
      />
      <SheetSlot sheet={doomedRow}>
        {(row, visible) => (
          <DeleteTransferSheet
            visible={visible}
            row={row}
            doneText={`${transferTitleOf(row)} حذف شد.`}
            onClose={() => setDoomedRow(null)}
            onDone={() => setDoomedRow(null)}
            testID="sheet-transfer-delete"
          />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
