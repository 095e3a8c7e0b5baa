/*
 * Asks for confirmation before a receipt is deleted. It passes no `description`, so `ReasonSheet`
 * shows no text field and confirms at once. `onDone` goes to the change, not to the sheet.
 */
import { formatCode } from '@/core/format/money';

import { ReasonSheet } from '../../kit';
import { useDeleteReceipt } from '../../requisitions/changes';
import type { StepSheetProps } from '../../requisitions/widgets/rowSheet';

export function CancelReceiptSheet({ row, onDone, ...sheet }: StepSheetProps) {
  const change = useDeleteReceipt(row, { onDone });
  return (
    <ReasonSheet
      {...sheet}
      title="لغو رسید"
      message={`شماره بارنامه ${formatCode(row.billOfLanding)} لغو شود؟`}
      confirmLabel="لغو رسید"
      isDanger
      change={change}
      onConfirm={() => void change.run()}
      testID="sheet-permanent-cancel"
    />
  );
}
