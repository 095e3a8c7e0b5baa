/*
 * Reads cheques, their states, bank accounts, reminders and the SMS setting from the server
 * through TanStack Query. Each hook builds its key from checksKeys and passes the query's abort
 * signal to the service call. The shop goes only into the key, which keeps the cached answers of
 * two shops apart; the cheque states are shared by all shops. Both lists show their previous rows
 * while a new key loads, and don't retry after a failure.
 */
import { onlineManager, useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { RECEIVABLE_SMS_REMINDER_SETTING_ID, type ReminderFilters } from './reminders/rules';
import type { ChequeDirection, ChequeListBody, ChequeRow } from './rules';
import {
  fetchBankAccounts,
  fetchChequeHistory,
  fetchCheques,
  fetchChequeStates,
  fetchReminderList,
  fetchSystemSettings,
} from './service';

export const checksKeys = {
  /** All cheque lists and histories. */
  cheques: (shopId: ShopId) => ['checks', 'cheques', shopId] as const,
  // The body goes in as an object. Its property order doesn't affect the hash, but the order of
  // the ids in chequeState does.
  chequeList: (shopId: ShopId, body: ChequeListBody) => [...checksKeys.cheques(shopId), body] as const,
  chequeHistory: (shopId: ShopId, chequeId: string) =>
    [...checksKeys.cheques(shopId), 'history', chequeId] as const,
  chequeStates: ['checks', 'chequeStates'] as const,
  bankAccounts: (shopId: ShopId) => ['checks', 'bankAccounts', shopId] as const,
  reminders: (shopId: ShopId) => ['checks', 'reminders', shopId] as const,
  reminderList: (shopId: ShopId, filters: ReminderFilters) =>
    [...checksKeys.reminders(shopId), filters] as const,
  smsSetting: (shopId: ShopId) => ['checks', 'smsSetting', shopId] as const,
};

const MINUTE_MS = 60_000;

/** Keeps the last rows until the new ones arrive. Offline, they would stay, and look like the new answer. */
function keepWhileOnline<Data>(previous: Data | undefined): Data | undefined {
  // Placeholder rows are never written to the cache; they only set isPlaceholderData. Offline,
  // undefined leaves a key without cached data pending instead.
  return onlineManager.isOnline() ? previous : undefined;
}

/** Includes the direction, since the other tab's rows stay on the screen until the new ones have loaded. */
interface ChequeList {
  direction: ChequeDirection;
  rows: ChequeRow[];
}

export function useChequeList(body: ChequeListBody) {
  return useQuery({
    queryKey: checksKeys.chequeList(useShopId(), body),
    // The direction is taken from the same body as the request, so it can't drift from the rows:
    // isReceipt true gives 'incoming'.
    queryFn: async ({ signal }): Promise<ChequeList> => ({
      direction: body.isReceipt ? 'incoming' : 'outgoing',
      rows: await fetchCheques(body, signal),
    }),
    placeholderData: keepWhileOnline,
    retry: false,
  });
}

export function useChequeStates() {
  return useQuery({
    queryKey: checksKeys.chequeStates,
    queryFn: ({ signal }) => fetchChequeStates(signal),
    ...lasting(30 * MINUTE_MS),
  });
}

/**
 * While enabled is false nothing is fetched, but accounts that are already cached are still
 * returned.
 */
export function useBankAccounts(enabled: boolean) {
  return useQuery({
    queryKey: checksKeys.bankAccounts(useShopId()),
    queryFn: ({ signal }) => fetchBankAccounts(signal),
    ...lasting(5 * MINUTE_MS),
    enabled,
  });
}

/**
 * An empty id sends no request. A history fetched less than a minute ago is shown again without a
 * new one.
 */
export function useChequeHistory(chequeId: string) {
  return useQuery({
    queryKey: checksKeys.chequeHistory(useShopId(), chequeId),
    queryFn: ({ signal }) => fetchChequeHistory(chequeId, signal),
    staleTime: MINUTE_MS,
    enabled: !!chequeId,
  });
}

export function useReminderList(filters: ReminderFilters) {
  return useQuery({
    queryKey: checksKeys.reminderList(useShopId(), filters),
    queryFn: ({ signal }) => fetchReminderList(filters, signal),
    placeholderData: keepWhileOnline,
    retry: false,
  });
}

/**
 * Tells "off" from "not known yet". Before the first answer, both flags are false. An answer
 * without the setting, or with a boolValue other than true, gives isKnown true and isEnabled
 * false.
 */
export function useReceivableSmsSetting(): { isEnabled: boolean; isKnown: boolean } {
  const { data } = useQuery({
    queryKey: checksKeys.smsSetting(useShopId()),
    queryFn: ({ signal }) => fetchSystemSettings([RECEIVABLE_SMS_REMINDER_SETTING_ID], signal),
    ...lasting(5 * MINUTE_MS),
  });
  const setting = data?.find(({ systemSettingId }) => systemSettingId === RECEIVABLE_SMS_REMINDER_SETTING_ID);
  return { isEnabled: setting?.boolValue === true, isKnown: data !== undefined };
}
