/*
 * Shows one transfer with its summary and items. A draft also gets buttons to add items, to issue
 * it and to delete it, while any other transfer is read-only and can have the history of a
 * requisition below its items. Questions that need confirmation go out through `onAsk`; only the
 * sheet for adding items is opened here.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import type { Read } from '@/core/server/read';
import { useAccess } from '@/core/session/useAccess';
import { AppButton, EmptyState, InlineMessage, showToast } from '@/design';
import { RowList, SheetSlot, SideBySide, useAfterSettling, usePullToRefresh } from '@/patterns';

import { ButtonBlock, SectionHeading } from '../../kit';
import { transferKeys } from '../keys';
import { useTransferItems } from '../queries';
import type { TransferRow, TransferStatus } from '../records';
import { RequisitionHistoryCard } from '../RequisitionHistoryCard';
import { FINALIZE_ROLE, lineKeyOf } from '../rules';
import { transferTitleOf } from '../texts';
import { AddItemSheet } from './AddItemSheet';
import type { Confirmation } from './ConfirmationSheets';
import { TransferItemCard } from './TransferItemCard';
import { TransferSummary } from './TransferSummary';

const NO_ITEMS_HINT = 'برای نهایی‌کردن ابتدا کالا اضافه کنید.';

interface TransferDetailProps {
  row: TransferRow;
  status: TransferStatus;
  /** The lists that the row comes from. Pulling down renews them together with the items. */
  lists: Read<unknown>;
  onAsk: (confirmation: Confirmation) => void;
}

export function TransferDetail({ row, status, lists, onAsk }: TransferDetailProps) {
  const id = row.transferBetweenWarehouseId;
  const { can } = useAccess();
  const lines = useTransferItems(id);
  const pull = usePullToRefresh(lists, lines);
  // Shares its key with the line edits that `useFinalizeTransfer` settles. While it waits, adding,
  // deleting and editing items are blocked, so no new edit slips in before the question is asked.
  const issuing = useAfterSettling(transferKeys.lineChanges(id));
  const [isAdding, setIsAdding] = useState(false);
  // This is also empty while the items are unknown. Code that must tell the two cases apart looks
  // at `lines.data`, as the hint in the header does.
  const items = lines.data ?? [];
  const isDraft = status === 'draft';
  // The role matters only for issuing; adding items and deleting the transfer depend on the draft
  // status alone.
  const canIssue = isDraft && can({ anyRole: [FINALIZE_ROLE] });
  // The sender's requisition goes first. If its id is missing and the receiver's is 'r1', the
  // history of 'r1' is shown; with neither id, or for a draft, there is no history card.
  const historyId = !isDraft && (row.senderRequisitionHeaderId || row.receiverRequisitionHeaderId);

  // An empty transfer gets a warning at once and no question. The button stays disabled until
  // `lines.data` exists, so items that are still loading aren't mistaken for an empty transfer.
  function issue() {
    if (items.length === 0) showToast(NO_ITEMS_HINT, 'warning');
    else issuing.run(() => onAsk({ kind: 'finalize' }));
  }

  const actions = (
    <ButtonBlock>
      <AppButton
        title="افزودن کالا"
        disabled={issuing.isWaiting}
        onPress={() => setIsAdding(true)}
        testID="btn-transfer-add-item"
      />
      <SideBySide>
        {canIssue && (
          <AppButton
            title="نهایی‌کردن"
            accessibilityLabel={`نهایی‌کردن ${transferTitleOf(row)}`}
            variant="secondary"
            loading={issuing.isWaiting}
            disabled={!lines.data}
            onPress={issue}
            testID="btn-transfer-finalize"
          />
        )}
        <AppButton
          title="حذف حواله"
          accessibilityLabel={`حذف ${transferTitleOf(row)}`}
          variant="danger"
          disabled={issuing.isWaiting}
          onPress={() => onAsk({ kind: 'deleteTransfer' })}
          testID="btn-transfer-delete"
        />
      </SideBySide>
    </ButtonBlock>
  );

  // Item cards get `edit` only in a draft. The sheet for adding depends on `isDraft` as well, so
  // it goes away when the transfer stops being a draft, even if `isAdding` is still true.
  return (
    <>
      <RowList
        {...pull}
        read={lines}
        rows={items}
        keyOf={lineKeyOf}
        renderRow={(item, index) => (
          <TransferItemCard
            transferId={id}
            index={index}
            item={item}
            edit={
              isDraft
                ? { busy: issuing.isWaiting, onDelete: () => onAsk({ kind: 'deleteItem', item }) }
                : undefined
            }
          />
        )}
        header={
          <>
            <TransferSummary row={row} status={status} />
            {isDraft && actions}
            <SectionHeading>{`کالاهای حواله (${toPersianDigits(items.length)})`}</SectionHeading>
            {canIssue && lines.data?.length === 0 && <InlineMessage text={NO_ITEMS_HINT} />}
          </>
        }
        footer={
          historyId && <RequisitionHistoryCard requisitionHeaderId={historyId} testID="transfer-history" />
        }
        heights={[120, 120, 120]}
        failureText="دریافت کالاهای این حواله انجام نشد."
        empty={<EmptyState title="کالایی در این حواله نیست." testID="transfer-items-empty" />}
      />
      <SheetSlot sheet={isAdding && isDraft}>
        {(_, visible) => (
          <AddItemSheet visible={visible} transfer={row} items={items} onClose={() => setIsAdding(false)} />
        )}
      </SheetSlot>
    </>
  );
}
