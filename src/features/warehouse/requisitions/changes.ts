import { hashKey } from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { type ChangeHandlers, useChange, useSettleValues } from '@/patterns';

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
import { QTY_NOT_SAVED } from '../kit';

/** The list in which a requisition waits at each stage, as the server has it now. */
const WAITING_AT = {
  collection: () => fetchCollectionList(),
  temporary: (row: RequisitionRow) => fetchBills(row.billOfLanding ?? '', ''),
  permanent: () => fetchPermanentList(''),
};

type Stage = keyof typeof WAITING_AT;

async function hasLeft(stage: Stage, row: RequisitionRow): Promise<boolean> {
  return !findRequisition(await WAITING_AT[stage](row), row.requisitionHeaderId);
}

interface StateStep {
  row: RequisitionRow;
  /** Which it leaves. */
  stage: Stage;
  title: string;
  doneText: string;
}

type Move = Omit<RequisitionStateChange, 'requisitionHeaderId'>;

interface Moved extends MessageProbe {
  /** An earlier try had made the move: what the user has entered since then went nowhere. */
  hasEarlierValues?: boolean;
}

/**
 * The call doesn't say from which stage: sent twice, it would move the requisition on by two. So a requisition has one
 * move under way at a time, and after a lost answer the next try looks whether it is still there.
 */
export function useChangeRequisitionState(
  { row, stage, title, doneText }: StateStep,
  handlers: ChangeHandlers<Move, Moved>,
) {
  const { requisitionHeaderId } = row;
  const settleQuantities = useSettleValues(requisitionKeys.quantities(requisitionHeaderId));

  return useChange<Move, Moved>(
    {
      key: [...requisitionKeys.all, 'move', stage, requisitionHeaderId],
      title,
      send: async move => {
        if (!(await settleQuantities()) && move.stateForward) throw new ApiError('business', QTY_NOT_SAVED);
        return changeRequisitionState({ ...move, requisitionHeaderId });
      },
      hasArrived: async ({ input: earlier }, move) => {
        if (!(await hasLeft(stage, row))) return false;
        if (earlier.stateForward !== move.stateForward) {
          throw new ApiError('business', 'این درخواست پیش‌تر از این مرحله خارج شده است.');
        }
        return { ...NO_MESSAGE, hasEarlierValues: hashKey([earlier]) !== hashKey([move]) };
      },
      stale: [requisitionKeys.all],
      doneText: moved =>
        moved.hasEarlierValues
          ? `${title} پیش‌تر با اطلاعات قبلی ثبت شده است؛ تغییرهای بعدی ثبت نشد.`
          : unlessServerSpoke(doneText)(moved),
      doneTone: moved => (moved.hasEarlierValues ? 'warning' : 'success'),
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
  return useChange<void, MessageProbe>(
    {
      key: [...requisitionKeys.all, 'cancel', row.requisitionHeaderId],
      title: 'لغو رسید',
      send: () => deleteReceipt(row.requisitionHeaderId),
      hasArrived: async () => (await hasLeft('permanent', row)) && NO_MESSAGE,
      stale: [requisitionKeys.all],
      doneText: unlessServerSpoke('رسید لغو شد.'),
    },
    handlers,
  );
}
