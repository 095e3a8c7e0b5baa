/*
 * Lists the customer changes of an invoice in a bottom sheet. The result of the read goes through
 * Answer, and a loaded list is then shown either as a history, with each change converted by
 * entryOf, or as an empty state.
 */
import { formatJalaliDateTime } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { BottomSheet, EmptyState, StatusHistory, type StatusHistoryEntry } from '@/design';
import { Answer } from '@/patterns';

import type { CustomerChangeEntry } from '../../records';
import { useCustomerHistory } from '../queries';
import { oldCustomerText } from './rules';

interface CustomerHistorySheetProps {
  visible: boolean;
  orderHeaderId: string;
  onClose: () => void;
}

export function CustomerHistorySheet({ visible, orderHeaderId, onClose }: CustomerHistorySheetProps) {
  // The read gets only the invoice's id, so it doesn't depend on whether the sheet is visible.
  const history = useCustomerHistory(orderHeaderId);
  return (
    <BottomSheet
      testID="sheet-customer-history"
      visible={visible}
      title="تاریخچه تغییر مشتری"
      onClose={onClose}
    >
      <Answer
        read={history}
        heights={[72, 72]}
        failureText="دریافت تاریخچه انجام نشد."
        errorTestID="customer-history-error"
        hasOwnWords
      >
        {changes =>
          changes.length > 0 ? (
            <StatusHistory testID="customer-history" entries={changes.map(entryOf)} />
          ) : (
            <EmptyState testID="customer-history-empty" title="تغییری برای این درخواست ثبت نشده است." />
          )
        }
      </Answer>
    </BottomSheet>
  );
}

/**
 * Runs as a map callback, so place is the index in the list. It stands in for a missing
 * changeLogId and keeps the ids of two such entries apart. The spread adds the fields of the
 * formatted date, and null texts become undefined because the entry's optional fields don't take
 * null.
 */
function entryOf(change: CustomerChangeEntry, place: number): StatusHistoryEntry {
  return {
    id: change.changeLogId ?? String(place),
    fromState: toPersianDigits(oldCustomerText(change)),
    toState: formatCode(change.newValueDisplay),
    ...formatJalaliDateTime(change.insertDate),
    user: change.insertUserName ?? undefined,
    reason: change.reason ?? undefined,
  };
}
