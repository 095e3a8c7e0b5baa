import { ReasonSheet } from '../../kit';
import { useFinalizeTransfer } from '../changes';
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
  return (
    <ReasonSheet
      {...sheet}
      title="صادر شدن حواله"
      message={finalizeMessageOf(row)}
      confirmLabel="نهایی‌کردن"
      change={change}
      onConfirm={() => void change.run()}
    />
  );
}
