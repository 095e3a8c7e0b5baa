import { useQueryClient } from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { type MessageProbe, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ChangeHandlers, noLongerListed, useChange } from '@/patterns';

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
  saveTransport,
} from './service';
import { toBillOfLadingBody, type TransportValues } from './transport';
import { QTY_NOT_SAVED, useSettleQuantities } from '../kit';

/** The list in which a requisition waits at each stage, under the name of its cache key, as the server has it now. */
const WAITING_AT = {
  collection: () => fetchCollectionList(),
  bill: (row: RequisitionRow) => fetchBills(row.billOfLanding ?? '', ''),
  permanent: () => fetchPermanentList(''),
};

type Stage = keyof typeof WAITING_AT;

/** Several steps lead out of a list: a requisition that is gone from it doesn't tell which was taken. */
async function hasLeft(stage: Stage, row: RequisitionRow): Promise<false> {
  if (findRequisition(await WAITING_AT[stage](row), row.requisitionHeaderId)) return false;
  throw noLongerListed('این مورد');
}

/** Takes a requisition that has moved on out of the cached lists, where the next step would be offered as this one. */
function useTakeOut(stage: Stage, { requisitionHeaderId }: RequisitionRow) {
  const queryClient = useQueryClient();
  return (answer: MessageProbe) => {
    queryClient.setQueriesData<RequisitionRow[]>(
      { queryKey: [...requisitionKeys.all, stage] },
      rows => rows?.filter(row => row.requisitionHeaderId !== requisitionHeaderId),
      // The others are no newer for it.
      { updatedAt: 0 },
    );
    return answer;
  };
}

interface StateStep {
  row: RequisitionRow;
  /** Which it leaves. */
  stage: Stage;
  title: string;
  doneText: string;
}

type Move = Omit<RequisitionStateChange, 'requisitionHeaderId'>;

/**
 * The call doesn't say from which stage: sent twice, it would move the requisition on by two. So a requisition has one
 * move under way at a time, and after a lost answer the next try looks whether it is still there.
 */
export function useChangeRequisitionState(
  { row, stage, title, doneText }: StateStep,
  handlers: ChangeHandlers<Move, MessageProbe>,
) {
  const { requisitionHeaderId } = row;
  const settleQuantities = useSettleQuantities(requisitionKeys.quantities(requisitionHeaderId));
  const takeOut = useTakeOut(stage, row);

  return useChange<Move, MessageProbe>(
    {
      key: [...requisitionKeys.all, 'move', stage, requisitionHeaderId],
      title,
      send: async move => {
        if (!(await settleQuantities()) && move.stateForward) throw new ApiError('business', QTY_NOT_SAVED);
        return changeRequisitionState({ ...move, requisitionHeaderId }).then(takeOut);
      },
      hasArrived: () => hasLeft(stage, row),
      stale: [requisitionKeys.all],
      leavesAtOnce: true,
      doneText: unlessServerSpoke(doneText),
    },
    handlers,
  );
}

export function useSaveTransport(
  row: RequisitionRow,
  handlers: ChangeHandlers<TransportValues, MessageProbe>,
) {
  const { requisitionHeaderId } = row;
  return useChange<TransportValues, MessageProbe>(
    {
      key: [...requisitionKeys.all, 'transport', requisitionHeaderId],
      title: `ثبت اطلاعات باربری ${requisitionTitleOf(row)}`,
      send: values => saveTransport(toBillOfLadingBody(requisitionHeaderId, values)),
      stale: [requisitionKeys.all],
      doneText: unlessServerSpoke(`اطلاعات باربری ${requisitionTitleOf(row)} ثبت شد.`),
    },
    handlers,
  );
}

export function useDeleteReceipt(row: RequisitionRow, handlers: ChangeHandlers<void, MessageProbe>) {
  const takeOut = useTakeOut('permanent', row);
  return useChange<void, MessageProbe>(
    {
      key: [...requisitionKeys.all, 'cancel', row.requisitionHeaderId],
      title: 'لغو رسید',
      send: () => deleteReceipt(row.requisitionHeaderId).then(takeOut),
      hasArrived: () => hasLeft('permanent', row),
      stale: [requisitionKeys.all],
      leavesAtOnce: true,
      doneText: unlessServerSpoke('رسید لغو شد.'),
    },
    handlers,
  );
}
