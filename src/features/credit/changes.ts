import { hashKey } from '@tanstack/react-query';

import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { type AddCreditBody, amountDigits, type UpdateCreditBody } from './form/rules';
import { creditsKeys } from './queries';
import type { CreditRecord } from './rules';
import { addCredit, deleteCredit, endCredit, fetchCredits, updateCredit } from './service';

const FAILURE_TEXT = 'انجام نشد؛ دوباره تلاش کنید.';

interface NewCredit {
  body: AddCreditBody;
  /** Tells a form that was corrected from one that was opened for a further credit. */
  formId: string;
}

export function useAddCredit(ownerNetworkId: string, handlers: ChangeHandlers<NewCredit>) {
  return useChange<NewCredit, void, string[]>(
    {
      key: ['credits', 'add', ownerNetworkId],
      title: 'ثبت اعتبار',
      send: ({ body }) => addCredit(body),
      stale: [creditsKeys.all(useShopId())],
      noteBefore: async () => (await fetchCredits(ownerNetworkId)).map(({ creditId }) => creditId),
      hasArrived: hasCreditArrived,
    },
    handlers,
  );
}

async function hasCreditArrived(
  { input: lost, before }: Doubt<NewCredit, string[]>,
  { body, formId }: NewCredit,
) {
  const isUnchanged = hashKey([lost.body]) === hashKey([body]);
  if (!isUnchanged && formId !== lost.formId) return false;
  const arrived = (await fetchCredits(body.ownerNetworkId)).find(
    ({ creditId, amount }) =>
      !before.includes(creditId) && Number(amountDigits(amount)) === Number(lost.body.amount),
  );
  if (arrived && !isUnchanged) await updateCredit({ creditId: arrived.creditId, ...body });
  return !!arrived;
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
      hasArrived: async () => !(await asItIsNow(record)),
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
      hasArrived: async () => (await asItIsNow(record))?.isActive === false,
      failureText: FAILURE_TEXT,
    },
    handlers,
  );
}

async function asItIsNow({ ownerNetworkId, creditId }: CreditRecord): Promise<CreditRecord | undefined> {
  return (await fetchCredits(ownerNetworkId)).find(credit => credit.creditId === creditId);
}
