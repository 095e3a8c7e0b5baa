/*
 * Lists the main facts of a transfer, from its warehouses and document numbers to its counts and
 * creation, in one summary card.
 */
import { dateTimeText, SummaryCard } from '../../kit';
import type { TransferRow, TransferStatus } from '../records';
import { countText, requisitionTextsOf, STATUS_BADGES, transferTitleOf } from '../texts';

/**
 * The status comes apart from the row, and it alone picks the badge.
 */
export function TransferSummary({ row, status }: { row: TransferRow; status: TransferStatus }) {
  // The sender's text is shown as the number of the source's transfer, the receiver's as the
  // number of the destination's receipt.
  const { sender, receiver } = requisitionTextsOf(row);
  return (
    <SummaryCard
      title={transferTitleOf(row)}
      badges={[STATUS_BADGES[status]]}
      rows={[
        { label: 'انبار مبدا', value: row.senderWarehouseName },
        { label: 'انبار مقصد', value: row.receiverWarehouseName },
        { label: 'شماره حواله مبدا', value: sender },
        { label: 'شماره رسید مقصد', value: receiver },
        { label: 'تعداد کالا', value: countText(row.itemCount) },
        { label: 'مجموع کالاها', value: countText(row.totalItems) },
        { label: 'کاربر ایجادکننده', value: row.insertUser },
        { label: 'تاریخ ایجاد', value: dateTimeText(row.insertDate) },
      ]}
      testID="transfer-summary"
    />
  );
}
