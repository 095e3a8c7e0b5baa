/*
 * Asks the user to confirm that a request in progress moves on to collection, and runs the change
 * on confirmation.
 */
import { formatCode } from '@/core/format/money';

import { ReasonSheet } from '../../kit';
import type { StepSheetProps } from '../../requisitions/widgets/rowSheet';
import { useCollectTransferInProgress } from '../changes';

export function CollectSheet({ row, onDone, ...sheet }: StepSheetProps) {
  // onDone goes to the change and not to the sheet, so it is tied to the outcome and not to the
  // press of the button.
  const change = useCollectTransferInProgress(row, { onDone });
  const number = formatCode(row.factorId);
  return (
    <ReasonSheet
      {...sheet}
      title={`جمع‌آوری ${number}`}
      message={`درخواست ${number} از «انتقال‌های در جریان» به مرحله جمع‌آوری می‌رود و از این فهرست خارج می‌شود.`}
      confirmLabel="جمع‌آوری"
      change={change}
      onConfirm={() => void change.run()}
      testID="sheet-in-progress-collect"
    />
  );
}
