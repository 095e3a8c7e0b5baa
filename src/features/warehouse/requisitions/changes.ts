import { ApiError } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, unlessServerSpoke } from '@/core/server/messageProbe';
import { beforeSending, type ChangeHandlers, noLongerListed, useChange, useSettleEdits } from '@/patterns';

import { QTY_NOT_SAVED } from '../kit';
import { requisitionKeys } from './keys';
import {
  findRequisition,
  requisitionTitleOf,
  type RequisitionRow,
  type RequisitionStateChange,
} from './rules';
import {
  changeRequisitionState,
  deleteReceipt,
  fetchBills,
  fetchCollectionList,
  fetchPermanentList,
  fetchShippingList,
  saveTransport,
} from './service';
import {
  type BillOfLadingBody,
  toBillOfLadingBody,
  transportValuesFromRow,
  type TransportValues,
} from './transport';

/** For each stage, reads the waiting requisitions from the server, not from the cache. */
const WAITING_AT = {
  collection: () => fetchCollectionList(),
  bill: (row: RequisitionRow) => fetchBills(row.billOfLanding ?? '', ''),
  permanent: () => fetchPermanentList(''),
};

type Stage = keyof typeof WAITING_AT;

const THIS_ONE = 'این مورد';

async function hasLeft(stage: Stage, row: RequisitionRow): Promise<boolean> {
  return !findRequisition(await WAITING_AT[stage](row), row.requisitionHeaderId);
}

/** The common part of all changes that take a requisition out of its list. */
function stepOutOf(stage: Stage, row: RequisitionRow) {
  return {
    /** Several changes take a requisition out of the list. If it is gone, any of them may have done it. */
    async hasArrived(): Promise<false> {
      if (await hasLeft(stage, row)) throw noLongerListed(THIS_ONE);
      return false;
    },
    corrects: () => correction<RequisitionRow>({ requisitionHeaderId: row.requisitionHeaderId }, null),
    stale: [requisitionKeys.all],
    isDoneOnAnswer: true,
  };
}

interface StateStep {
  row: RequisitionRow;
  /** The stage that the requisition leaves. */
  stage: Stage;
  title: string;
  doneText: string;
}

type Move = Omit<RequisitionStateChange, 'requisitionHeaderId'>;

/**
 * The request doesn't name the current stage. If it were sent twice, by one user or by two, the requisition would move
 * on by two stages. So only one move runs at a time, and only if the requisition is still in its list.
 */
export function useChangeRequisitionState(
  { row, stage, title, doneText }: StateStep,
  handlers: ChangeHandlers<Move, MessageProbe>,
) {
  const { requisitionHeaderId } = row;
  const settleQuantities = useSettleEdits(requisitionKeys.quantities(requisitionHeaderId));

  return useChange<Move, MessageProbe>(
    {
      ...stepOutOf(stage, row),
      key: [...requisitionKeys.all, 'move', stage, requisitionHeaderId],
      title,
      send: async move => {
        if (!(await settleQuantities()) && move.stateForward) throw new ApiError('business', QTY_NOT_SAVED);
        // If the list can't be loaded, the change is sent without this check.
        if (await hasLeft(stage, row).catch(() => false)) throw noLongerListed(THIS_ONE);
        return changeRequisitionState({ ...move, requisitionHeaderId });
      },
      doneText: unlessServerSpoke(doneText),
    },
    handlers,
  );
}

interface SavedTransport extends MessageProbe {
  body: BillOfLadingBody;
}

/** The input has only the fields that the user has edited. */
export function useSaveTransport(
  row: RequisitionRow,
  handlers: ChangeHandlers<Partial<TransportValues>, SavedTransport>,
) {
  const { requisitionHeaderId } = row;

  return useChange<Partial<TransportValues>, SavedTransport>(
    {
      key: [...requisitionKeys.all, 'transport', requisitionHeaderId],
      title: `ثبت اطلاعات باربری ${requisitionTitleOf(row)}`,
      send: async edits => {
        const latest = findRequisition(await beforeSending(fetchShippingList()), requisitionHeaderId);
        if (!latest) throw noLongerListed(THIS_ONE);
        const body = toBillOfLadingBody(requisitionHeaderId, { ...transportValuesFromRow(latest), ...edits });
        return { ...(await saveTransport(body)), body };
      },
      corrects: (_, { body }) => correction<RequisitionRow>({ requisitionHeaderId }, body),
      stale: [requisitionKeys.all],
      doneText: unlessServerSpoke(`اطلاعات باربری ${requisitionTitleOf(row)} ثبت شد.`),
    },
    handlers,
  );
}

export function useDeleteReceipt(row: RequisitionRow, handlers: ChangeHandlers<void, MessageProbe>) {
  return useChange<void, MessageProbe>(
    {
      ...stepOutOf('permanent', row),
      key: [...requisitionKeys.all, 'cancel', row.requisitionHeaderId],
      title: 'لغو رسید',
      send: () => deleteReceipt(row.requisitionHeaderId),
      doneText: unlessServerSpoke('رسید لغو شد.'),
    },
    handlers,
  );
}
