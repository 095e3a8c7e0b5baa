/*
 * Asks for confirmation before a draft transfer is issued. On opening, it renews the list of
 * drafts and the items of the transfer. The renewal is merged into the change's `isBusy`, so the
 * sheet counts as busy during both the renewal and the request.
 */
import { useRenewOnOpening } from '@/patterns';

import { ReasonSheet } from '../../kit';
import { useFinalizeTransfer } from '../changes';
import { useTransferItems, useTransferList } from '../queries';
import type { TransferRow } from '../records';
import { finalizeMessageOf } from '../texts';

interface FinalizeSheetProps {
  visible: boolean;
  row: TransferRow;
  onClose: () => void;
  onDone: () => void;
  testID: string;
}

export function FinalizeSheet({ row, onDone, ...sheet }: FinalizeSheetProps) {
  const change = useFinalizeTransfer(row, { onDone });
  const isRenewing = useRenewOnOpening(
    useTransferList('draft'),
    useTransferItems(row.transferBetweenWarehouseId),
  );
  return (
    <ReasonSheet
      {...sheet}
      title="صادر شدن حواله"
      message={finalizeMessageOf(row)}
      confirmLabel="نهایی‌کردن"
      change={{ ...change, isBusy: change.isBusy || isRenewing }}
      onConfirm={() => void change.run()}
    />
  );
}
