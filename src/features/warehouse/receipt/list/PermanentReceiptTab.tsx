/*
 * Lists the bills that wait for a permanent receipt, with a search, a count and a mode for
 * selecting several to print. The applied search text drives usePermanentList, and its rows feed
 * the count, the list and the selection alike. The parent owns the selection mode, which decides
 * whether a tap on a card toggles the row or opens the bill's own screen.
 */
import { EmptyState, SearchField } from '@/design';
import { CountLine, RowList, useMoves, useSearch } from '@/patterns';

import { SelectionBar } from '../../kit';
import { usePrintRequisitions } from '../../requisitions/prints';
import { usePermanentList } from '../../requisitions/queries';
import { receiptGroupKey } from '../../requisitions/selection';
import { useSelection } from '../../requisitions/useSelection';
import { ReceiptCard } from './ReceiptCard';

interface PermanentReceiptTabProps {
  isSelecting: boolean;
  /**
   * The mode ends only when the parent then passes a new isSelecting.
   */
  onEndSelection: () => void;
}

export function PermanentReceiptTab({ isSelecting, onEndSelection }: PermanentReceiptTabProps) {
  const { push } = useMoves();
  const search = useSearch({ inLatinDigits: true });
  const list = usePermanentList(search.applied);
  // Empty until the first answer. The count line tests list.data itself, so it doesn't claim zero
  // bills before anything has loaded.
  const rows = list.data ?? [];
  const print = usePrintRequisitions('inv_multiRequisition');
  // Only rows with the same receiptGroupKey go together, since they are printed as one document. A
  // bill from f to t has the key "f|t", so one from f to another warehouse is refused with
  // refusalText.
  const selection = useSelection({
    isSelecting,
    rows,
    groupKeyOf: receiptGroupKey,
    refusalText: 'فقط بارنامه‌های هم‌مبدا و هم‌مقصد با هم انتخاب می‌شوند.',
  });

  return (
    <>
      <SearchField
        value={search.text}
        onChangeText={search.change}
        placeholder="بخشی از کد یا نام کالا"
        accessibilityLabel="جستجوی کد یا نام کالا"
        busy={list.isLoading || list.isPlaceholderData}
        testID="input-permanent-search"
      />
      <CountLine text={list.data && `${rows.length} بارنامه در انتظار رسید دائم`} testID="permanent-count" />
      {isSelecting && (
        <SelectionBar
          count={selection.ids.length}
          minToPrint={1}
          printing={print.isBusy}
          onPrint={() => void print.run(selection.ids)}
          onCancel={onEndSelection}
        />
      )}
      <RowList
        read={list}
        rows={rows}
        keyOf={row => row.requisitionHeaderId}
        renderRow={row => (
          <ReceiptCard
            row={row}
            selection={selection.markOf(row)}
            onPress={() =>
              isSelecting
                ? selection.toggle(row)
                : push(`/warehouse/receipt-registration/${row.requisitionHeaderId}`)
            }
            testID={`permanent-${row.requisitionHeaderId}`}
          />
        )}
        heights={[128, 128, 128]}
        failureText="دریافت بارنامه‌های در انتظار رسید دائم با خطا مواجه شد."
        errorTestID="permanent-error"
        empty={
          <EmptyState
            title={search.applied ? 'حواله‌ای با این کالا یافت نشد.' : 'بارنامه‌ای در انتظار رسید دائم نیست.'}
            testID="permanent-empty"
          />
        }
      />
    </>
  );
}
