/*
 * Builds the query cache keys for cheque data. The list, history and reminder list keys extend the
 * key of their group, so a prefix match on the group, such as an invalidation, reaches them too.
 */
import type { ShopId } from '@/core/session/useShopId';

import type { ReminderFilters } from './reminders/rules';
import type { ChequeListBody } from './rules';

export const checksKeys = {
  /** Every list and every history. */
  cheques: (shopId: ShopId) => ['checks', 'cheques', shopId] as const,
  // Flattens the body into plain values, with the states as one string: ['a', 'c'] becomes 'a,c'
  // and no states become ''. The order of the ids therefore counts.
  chequeList: (shopId: ShopId, { isReceipt, chequeState, detailId, searchText }: ChequeListBody) =>
    [...checksKeys.cheques(shopId), isReceipt, chequeState.join(','), detailId, searchText] as const,
  chequeHistory: (shopId: ShopId, chequeId: string) =>
    [...checksKeys.cheques(shopId), 'history', chequeId] as const,
  chequeStates: ['checks', 'chequeStates'] as const,
  bankAccounts: (shopId: ShopId) => ['checks', 'bankAccounts', shopId] as const,
  reminders: (shopId: ShopId) => ['checks', 'reminders', shopId] as const,
  reminderList: (shopId: ShopId, { fromDate, severity }: ReminderFilters) =>
    [...checksKeys.reminders(shopId), fromDate, severity] as const,
  smsSetting: (shopId: ShopId) => ['checks', 'smsSetting', shopId] as const,
};
