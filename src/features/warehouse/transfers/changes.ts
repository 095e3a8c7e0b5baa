/*
 * Holds the changes that concern a transfer as a whole, and the one that sends a requisition to
 * collection. Creating, deleting and issuing each give `useChange` a `hasArrived` check, which
 * reads the lists again to find out whether a request with a lost answer took effect. Deleting and
 * issuing first let the pending line edits of the transfer settle, and both take the draft out of
 * the cached lists.
 */
import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ChangeHandlers, useChange, useSettleEdits } from '@/patterns';

import { QTY_NOT_SAVED } from '../kit';
import { requisitionTitleOf, type RequisitionRow } from '../requisitions/rules';
import { transferKeys, TRANSFERS_AND_REQUISITIONS as stale } from './keys';
import type { NewTransfer, TransferRow } from './records';
import { findTransfer } from './rules';
import {
  collectTransferInProgress,
  type CreatedTransfer,
  createTransfer,
  deleteTransfer,
  fetchTransfers,
  finalizeTransfer,
} from './service';
import { transferTitleOf } from './texts';

export type ProbedHandlers = ChangeHandlers<void, MessageProbe>;

/**
 * Gives the ids of the drafts between the same two warehouses. The ids noted before sending are
 * what later tells a new draft from the older ones.
 */
async function draftIdsOn({ senderWarehouseId, receiverWarehouseId }: NewTransfer): Promise<string[]> {
  return (await fetchTransfers(true))
    .filter(
      draft =>
        draft.senderWarehouseId === senderWarehouseId && draft.receiverWarehouseId === receiverWarehouseId,
    )
    .map(draft => draft.transferBetweenWarehouseId);
}

export function useCreateTransfer(handlers: ChangeHandlers<NewTransfer, CreatedTransfer>) {
  return useChange<NewTransfer, CreatedTransfer, string[]>(
    {
      key: [...transferKeys.all, 'create'],
      title: 'ثبت درخواست حواله',
      send: createTransfer,
      noteBefore: draftIdsOn,
      hasArrived: async (lost, before) => {
        // If 'a' and 'b' were noted before and 'a', 'b' and 'c' are found now, 'c' is taken as the
        // created draft. Without a new id the result is false.
        const id = (await draftIdsOn(lost)).find(each => !before.includes(each));
        return id ? { ...NO_MESSAGE, transferBetweenWarehouseId: id } : false;
      },
      correction: 'حواله قبلی را از فهرست حواله‌ها باز یا حذف کنید.',
      stale,
      // There is no text of our own if the answer has no id or the server sent a message.
      doneText: ({ transferBetweenWarehouseId, hadMessage }) =>
        transferBetweenWarehouseId && !hadMessage ? 'درخواست حواله ثبت شد؛ کالاها را بیفزایید.' : null,
    },
    handlers,
  );
}

async function isListed(isDraft: boolean, id: string): Promise<boolean> {
  return findTransfer(await fetchTransfers(isDraft), id) !== undefined;
}

/** Removes a deleted or issued draft from the cached lists. */
function endOf(transferBetweenWarehouseId: string) {
  return correction<TransferRow>({ transferBetweenWarehouseId }, null);
}

export function useDeleteTransfer(row: TransferRow, doneText: string, handlers: ProbedHandlers) {
  const id = row.transferBetweenWarehouseId;
  const settleLines = useSettleEdits(transferKeys.lineChanges(id));
  return useChange<void, MessageProbe>(
    {
      key: [...transferKeys.all, 'delete', id],
      title: `حذف ${transferTitleOf(row)}`,
      // Waits for the line edits but ignores their outcome, because an unsaved quantity doesn't
      // matter to a transfer that is being deleted.
      send: () => settleLines().then(() => deleteTransfer(id)),
      // Being gone from the drafts isn't enough, since an issued transfer leaves them too. It must
      // also be missing from the other list, which is read only if the first one lacks the id.
      hasArrived: async () => !(await isListed(true, id)) && !(await isListed(false, id)) && NO_MESSAGE,
      corrects: () => endOf(id),
      stale,
      isDoneOnAnswer: true,
      doneText: unlessServerSpoke(doneText),
    },
    handlers,
  );
}

export function useFinalizeTransfer(row: TransferRow, handlers: ProbedHandlers) {
  const id = row.transferBetweenWarehouseId;
  const settleLines = useSettleEdits(transferKeys.lineChanges(id));
  return useChange<void, MessageProbe>(
    {
      key: [...transferKeys.all, 'finalize', id],
      title: `صدور ${transferTitleOf(row)}`,
      send: async () => {
        // An edit that wasn't saved stops the issue here, or the transfer would go out with a
        // quantity other than the one the user typed.
        if (!(await settleLines())) throw new ApiError('business', QTY_NOT_SAVED);
        return finalizeTransfer(id);
      },
      // An issued transfer stands in the list of those that aren't drafts, so finding it there
      // proves that the request arrived.
      hasArrived: async () => (await isListed(false, id)) && NO_MESSAGE,
      corrects: () => endOf(id),
      stale,
      isDoneOnAnswer: true,
      doneText: unlessServerSpoke('حواله صادر شد.'),
    },
    handlers,
  );
}

export function useCollectTransferInProgress(row: RequisitionRow, handlers: ProbedHandlers) {
  const id = row.requisitionHeaderId;
  return useChange<void, MessageProbe>(
    {
      key: [...transferKeys.all, 'collect', id],
      title: `جمع‌آوری ${requisitionTitleOf(row)}`,
      send: () => collectTransferInProgress(id),
      // Takes the requisition, not a transfer, out of the cached lists.
      corrects: () => correction<RequisitionRow>({ requisitionHeaderId: id }, null),
      stale,
      isDoneOnAnswer: true,
      doneText: unlessServerSpoke(`${requisitionTitleOf(row)} به جمع‌آوری رفت.`),
    },
    handlers,
  );
}
