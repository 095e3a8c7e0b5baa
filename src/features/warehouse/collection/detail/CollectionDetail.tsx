/*
 * Shows one requisition that is ready for collection: a summary, the buttons for it, and its items
 * as cards. The items are read here by header id and source warehouse, while accepting and
 * returning are only asked for through `onAsk`, so the parent decides what follows. Restoring the
 * quantities and waiting before an accept share one lock, which reaches the return button and the
 * item cards.
 */
import { AppButton, AppText, EmptyState } from '@/design';
import { useAfterSettling } from '@/patterns';

import { ButtonBlock, ButtonRow } from '../../kit';
import { requisitionKeys } from '../../requisitions/keys';
import { usePrintRequisitions } from '../../requisitions/prints';
import { useRestoreQuantities } from '../../requisitions/quantities';
import { useRequisitionItems } from '../../requisitions/queries';
import { isReduced, isWarehouseTransfer, type RequisitionRow } from '../../requisitions/rules';
import { ItemList } from '../../requisitions/widgets/ItemList';
import { RequisitionSummary } from '../../requisitions/widgets/RequisitionSummary';
import type { CollectionAction } from '../CollectionSheets';
import { CollectedItemCard } from './CollectedItemCard';

/**
 * `as const` keeps the exact names in the type; without it the list would be a plain `string[]`,
 * and a misspelt name would look like any other string.
 */
const SUMMARY_ROWS = [
  'reference',
  'customer',
  'sender',
  'receiver',
  'date',
  'counts',
  'mobile',
  'destination',
  'registrar',
  'warehouseNote',
] as const;

interface CollectionDetailProps {
  row: RequisitionRow;
  /**
   * Gets only the kind; the caller already knows the row and adds it.
   */
  onAsk: (kind: CollectionAction['kind']) => void;
}

export function CollectionDetail({ row, onAsk }: CollectionDetailProps) {
  const { requisitionHeaderId } = row;
  const items = useRequisitionItems(requisitionHeaderId, row.fromWarehouseId);
  const print = usePrintRequisitions('inv_requisition');
  const restore = useRestoreQuantities(row);
  // Bound to the quantities key of this one requisition. The accept question goes through
  // `accepting.run` and is not asked directly, so it can be held back while `isWaiting` is true.
  const accepting = useAfterSettling(requisitionKeys.quantities(requisitionHeaderId));
  const isTransfer = isWarehouseTransfer(row);
  // True during a restore and during the wait before an accept. Without it, a quantity could be
  // edited on a card, or a return started, in the middle of either one. Printing doesn't depend on
  // it.
  const isLocked = restore.isBusy || accepting.isWaiting;

  // The accept button shows its own wait as a spinner and is disabled only by a restore; the
  // restore button does the reverse. Restore exists for warehouse transfers only and needs at
  // least one reduced item. While the items are loading, `items.data` is undefined, so the button
  // stays disabled.
  const actions = (
    <ButtonBlock>
      <AppButton
        title="تائید جمع‌آوری"
        loading={accepting.isWaiting}
        disabled={restore.isBusy}
        onPress={() => accepting.run(() => onAsk('accept'))}
        testID="btn-collection-accept"
      />
      <ButtonRow>
        <AppButton
          title="چاپ"
          variant="secondary"
          loading={print.isBusy}
          onPress={() => void print.run([requisitionHeaderId])}
          testID="btn-collection-print"
        />
        <AppButton
          title="برگشت از جمع‌آوری"
          variant="secondary"
          disabled={isLocked}
          onPress={() => onAsk('return')}
          testID="btn-collection-return"
        />
      </ButtonRow>
      {isTransfer && (
        <AppButton
          title="بازگشت به درخواست"
          accessibilityLabel="بازگرداندن تعداد همه اقلام کم‌شده به تعداد درخواست"
          variant="secondary"
          loading={restore.isBusy}
          disabled={accepting.isWaiting || !items.data?.some(isReduced)}
          onPress={() => void restore.run()}
          testID="btn-collection-restore"
        />
      )}
    </ButtonBlock>
  );

  return (
    <ItemList
      read={items}
      header={
        <>
          <RequisitionSummary row={row} rowNames={SUMMARY_ROWS} testID="collection-summary" />
          {actions}
        </>
      }
      note={
        isTransfer && (
          <AppText variant="caption" tone="muted">
            در انتقال بین انبار، تعداد جمع‌آوری شده تا سقف تعداد درخواست قابل تغییر است.
          </AppText>
        )
      }
      heights={[150, 150, 150]}
      failureText="دریافت اقلام درخواست با خطا مواجه شد."
      empty={<EmptyState title="کالایی برای جمع‌آوری در این درخواست نیست." testID="collection-items-empty" />}
      renderRow={(item, index) => (
        <CollectedItemCard row={row} item={item} index={index} isLocked={isLocked} />
      )}
    />
  );
}
