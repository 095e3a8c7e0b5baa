/*
 * Finds the bill by the ID in the route and shows it, or a message in its place while there is no
 * row. The buttons of the body only report a step. The screen stores it together with the row, and
 * the matching sheet then opens to confirm and send it. A finished step leaves the screen the same
 * way as the back button.
 */
import { useState } from 'react';

import { formatCode } from '@/core/format/money';
import { useMoves, useRenewOnReturn, useRouteParams } from '@/patterns';

import { MissingDetail, WarehouseScreen } from '../../kit';
import { usePermanentRow } from '../../requisitions/queries';
import type { OpenRowSheet } from '../../requisitions/widgets/rowSheet';
import { RowSheetSlot } from '../../requisitions/widgets/RowSheetSlot';
import { CancelReceiptSheet } from './CancelReceiptSheet';
import { PermanentReceipt } from './PermanentReceipt';
import { PermanentReceiptSheet } from './PermanentReceiptSheet';
import type { ReceiptStep } from './ReceiptActions';
import { ReturnReceiptSheet } from './ReturnReceiptSheet';

/**
 * Each step that the buttons can report needs its sheet under the same key.
 */
const SHEETS = { receipt: PermanentReceiptSheet, return: ReturnReceiptSheet, cancel: CancelReceiptSheet };

export function PermanentReceiptScreen() {
  const { id } = useRouteParams('id');
  const { goBack } = useMoves();
  const { row, read } = usePermanentRow(id);
  useRenewOnReturn(read);
  // Holds the row as it was when the step was asked for. The open sheet therefore keeps its data
  // even if the bill is no longer found after a reload.
  const [sheet, setSheet] = useState<OpenRowSheet<ReceiptStep> | null>(null);
  const leave = () => goBack('/warehouse/receipt-registration');

  return (
    <WarehouseScreen
      title={row ? `شماره مرجع: ${formatCode(row.referenceId)}` : 'رسید دائم'}
      subtitle={row?.warehouseName}
      onBack={leave}
      testID="screen-permanent-receipt"
      headerTestID="permanent-detail-header"
    >
      {row ? (
        <PermanentReceipt row={row} onAsk={kind => setSheet({ kind, row })} />
      ) : (
        <MissingDetail
          list={read}
          failureText="دریافت بارنامه با خطا مواجه شد."
          missingText="این بارنامه دیگر در انتظار رسید دائم نیست."
          testID="permanent-detail-missing"
        />
      )}
      <RowSheetSlot sheets={SHEETS} open={sheet} onClose={() => setSheet(null)} onDone={leave} />
    </WarehouseScreen>
  );
}
