import { agrees } from '@/core/server/records';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { type AddCreditBody, buildAddCreditBody, creditFormOf, type UpdateCreditBody } from './form/rules';
import { creditsKeys } from './queries';
import type { CreditRecord } from './rules';
import { addCredit, deleteCredit, endCredit, fetchCredits, updateCredit } from './service';

const FAILURE_TEXT = 'انجام نشد؛ دوباره تلاش کنید.';

export function useAddCredit(ownerNetworkId: string, handlers: ChangeHandlers<AddCreditBody>) {
  return useChange<AddCreditBody, void, string[]>(
    {
      key: ['credits', 'add', ownerNetworkId],
      title: 'ثبت اعتبار',
      send: addCredit,
      stale: [creditsKeys.all(useShopId())],
      noteBefore: async () => (await fetchCredits(ownerNetworkId)).map(({ creditId }) => creditId),
      hasArrived: async (lost, before) =>
        (await fetchCredits(ownerNetworkId)).some(
          credit =>
            !before.includes(credit.creditId) &&
            agrees(buildAddCreditBody(creditFormOf(credit), ownerNetworkId), lost),
        ),
    },
    handlers,
  );
}

export function useUpdateCredit(creditId: string, handlers: ChangeHandlers<UpdateCreditBody>) {
  return useChange(
    {
      key: ['credits', 'update', creditId],
      title: 'ثبت اعتبار',
      send: updateCredit,
      stale: [creditsKeys.all(useShopId())],
    },
    handlers,
  );
}

export function useDeleteCredit(record: CreditRecord, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: ['credits', 'delete', record.creditId],
      title: 'حذف اعتبار',
      send: () => deleteCredit(record.creditId),
      stale: [creditsKeys.all(useShopId())],
      hasArrived: async () =>
        (await fetchCredits(record.ownerNetworkId)).every(({ creditId }) => creditId !== record.creditId),
      failureText: FAILURE_TEXT,
    },
    handlers,
  );
}

export function useEndCredit(record: CreditRecord, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: ['credits', 'end', record.creditId],
      title: 'پایان اعتبار',
      send: () => endCredit(record.creditId),
      stale: [creditsKeys.all(useShopId())],
      failureText: FAILURE_TEXT,
    },
    handlers,
  );
}
