/*
 * Shows one item's location for editing, with the item and warehouse taken from the route. The
 * read row feeds both the header and the form. The form's key joins the record id and the
 * location, so a row that comes back with other values mounts a fresh form instead of leaving old
 * slots in it. Deleting goes from the form through rowToDelete to the confirmation sheet.
 */
import { useState } from 'react';

import { formatCode } from '@/core/format/money';
import { EmptyState } from '@/design';
import { Answer, SheetSlot, useMoves, useRouteParams } from '@/patterns';

import { WarehouseScreen } from '../../../kit';
import { DeleteLocationSheet } from '../DeleteLocationSheet';
import { useAllocateRow } from '../queries';
import type { AllocationRow } from '../rules';
import { AllocateForm } from './AllocateForm';

function titleOf(row: AllocationRow | null | undefined): string {
  // Covers both undefined, before there is data, and null, when the item wasn't found.
  if (!row) return 'آدرس کالا';
  return row.warehouseOmsbiId ? 'ویرایش آدرس کالا' : 'ثبت آدرس کالا';
}

export function AllocateItemScreen() {
  const { id, warehouseId } = useRouteParams('id', 'warehouseId');
  // Holds the row itself instead of a flag, so the sheet keeps the row it was opened with; null
  // means closed.
  const [rowToDelete, setRowToDelete] = useState<AllocationRow | null>(null);
  const { goBack } = useMoves();
  // The back button, cancelling, a finished save and a finished deletion all leave this way.
  const leave = () => goBack('/warehouse/allocate');

  const read = useAllocateRow({ warehouseId, ownerMarketSourceBaseItemId: id });

  return (
    <WarehouseScreen
      title={titleOf(read.data)}
      subtitle={read.data && formatCode(read.data.partNumber)}
      onBack={leave}
      scroll
      testID="screen-allocate-item"
      headerTestID="allocate-item-header"
    >
      <Answer
        read={read}
        heights={[220]}
        failureText="دریافت اطلاعات کالا انجام نشد."
        canRetryForbidden
        hasOwnWords
        errorTestID="allocate-item-error"
      >
        {row =>
          row ? (
            <AllocateForm
              key={`${row.warehouseOmsbiId} ${row.omsbiLocation}`}
              row={row}
              onDelete={() => setRowToDelete(row)}
              onLeave={leave}
            />
          ) : (
            <EmptyState title="این کالا در انبار انتخاب‌شده پیدا نشد." testID="allocate-item-missing" />
          )
        }
      </Answer>
      <SheetSlot sheet={rowToDelete}>
        {(row, visible) => (
          <DeleteLocationSheet
            visible={visible}
            row={row}
            onClose={() => setRowToDelete(null)}
            onDeleted={leave}
          />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
