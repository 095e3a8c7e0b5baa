/*
 * Holds the hooks that save, delete and end a credit. Each gives useChange a request and the keys
 * that become stale, which is the common start of the customers' and the credits' keys. Saving is
 * either adding or editing, and the two differ in how they build the body and in what they can
 * tell about the result before the next read.
 */
import { correction } from '@/core/server/cachedRecords';
import { agrees } from '@/core/server/records';
import { useShopId } from '@/core/session/useShopId';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import {
  buildAddCreditBody,
  buildUpdateCreditBody,
  type CreditForm,
  creditFormOf,
  emptyCreditForm,
} from './form/rules';
import { creditsKeys } from './queries';
import type { CreditRecord } from './rules';
import { addCredit, deleteCredit, endCredit, fetchCredits, updateCredit } from './service';

const FAILURE_TEXT = 'انجام نشد؛ دوباره تلاش کنید.';

type CreditEdits = Partial<CreditForm>;

/** The input has only the changed fields of the record. Without a record, it is the whole form of a new credit. */
export function useSaveCredit(
  ownerNetworkId: string,
  record: CreditRecord | undefined,
  handlers: ChangeHandlers<CreditEdits, Partial<CreditRecord>>,
) {
  return useChange<CreditEdits, Partial<CreditRecord>, string[]>(
    {
      ...(record ? editing(record) : adding(ownerNetworkId)),
      key: ['credits', 'save', ownerNetworkId, record?.creditId],
      title: 'ثبت اعتبار',
      stale: [creditsKeys.all(useShopId())],
    },
    handlers,
  );
}

/**
 * The id of a new credit isn't known to the sender, so after a lost answer the credit is found by
 * comparison. With ids a and b noted before and c, a and b read later, only c is compared with the
 * lost input.
 */
function adding(ownerNetworkId: string) {
  // Both the stored credit and the input go through this builder before they are compared, so
  // spaces around the description make no difference.
  const bodyOf = (edits: CreditEdits) =>
    buildAddCreditBody({ ...emptyCreditForm(''), ...edits }, ownerNetworkId);
  return {
    async send(edits: CreditEdits) {
      const body = bodyOf(edits);
      await addCredit(body);
      return body;
    },
    // These ids have to be read before sending, or the new credit would be among them and never be
    // found.
    noteBefore: async () => (await fetchCredits(ownerNetworkId)).map(({ creditId }) => creditId),
    hasArrived: async (lost: CreditEdits, before: string[]) =>
      (await fetchCredits(ownerNetworkId)).find(
        credit => !before.includes(credit.creditId) && agrees(bodyOf(creditFormOf(credit)), bodyOf(lost)),
      ),
  };
}

/**
 * The record is the one on the screen. It only serves as the base if the fresh list no longer has
 * this credit.
 */
function editing(shown: CreditRecord) {
  const { creditId, ownerNetworkId } = shown;
  return {
    async send(edits: CreditEdits) {
      // The whole credit is sent, so it has to include what a colleague has changed meanwhile.
      const credits = await beforeSending(fetchCredits(ownerNetworkId));
      const latest = credits.find(credit => credit.creditId === creditId) ?? shown;
      // The edits come last, so they win over the fresh record. If a colleague moved the end date
      // and the user changed the amount, both changes are sent.
      const body = buildUpdateCreditBody({ ...creditFormOf(latest), ...edits }, latest);
      await updateCredit(body);
      return body;
    },
    corrects: ({ creditType }: CreditEdits, saved: Partial<CreditRecord>) =>
      // The next read brings the name of the new type.
      correction<CreditRecord>({ creditId }, { ...saved, ...(creditType && { creditTypeDesc: null }) }),
  };
}

export function useDeleteCredit(record: CreditRecord, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: ['credits', 'delete', record.creditId],
      title: 'حذف اعتبار',
      send: () => deleteCredit(record.creditId),
      corrects: () => correction<CreditRecord>({ creditId: record.creditId }, null),
      stale: [creditsKeys.all(useShopId())],
      // The deletion has arrived if a fresh list no longer has the id, which is also true for an
      // empty list.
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
      // Only the active state is corrected at once. The end date, which ending also changes, comes
      // with the next read.
      corrects: () => correction<CreditRecord>({ creditId: record.creditId }, { isActive: false }),
      stale: [creditsKeys.all(useShopId())],
      failureText: FAILURE_TEXT,
    },
    handlers,
  );
}
