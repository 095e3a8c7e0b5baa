/*
 * Talks to the server for cheques: it reads lists, history, states and bank accounts, changes a
 * cheque or its state, and lists and runs reminders. The reads unwrap the answer's `data` into
 * plain rows or a report, and `fetchCheque` reuses the list call to get a single row. The two
 * changes share `probedPut`, which returns a probe of the answer instead of its data. Errors
 * aren't caught here, so a failed request rejects the promise the caller holds.
 */
import { api } from '@/core/server/api';
import { arrayOf, listOf } from '@/core/server/lists';
import { type DomainLookupItem, fetchLookup } from '@/core/server/lookups';
import { type MessageProbe, messageProbe } from '@/core/server/messageProbe';
import { textOf } from '@/core/server/records';
import { type Report, type ReportEnvelope, reportOf } from '@/core/server/reportEnvelope';

import type { ChequeOperationBody } from './actions';
import type { ChequeEditBody } from './editForm';
import type { ChequeHistoryRow } from './history';
import type { ReminderFilters, ReminderHeader, ReminderRow, ReminderRunResult } from './reminders/rules';
import {
  buildChequeListBody,
  CHEQUE_STATE_DOMAIN,
  type ChequeDirection,
  type ChequeListBody,
  type ChequeRow,
  type OwnerBankAccount,
} from './rules';

interface SystemSettingValue {
  systemSettingId?: string;
  /**
   * Its type isn't checked here, so a caller must test the value before using it as a boolean.
   */
  boolValue?: unknown;
}

export async function fetchCheques(body: ChequeListBody, signal?: AbortSignal): Promise<ChequeRow[]> {
  const { data } = await api.fin.post('cheque/list', body, { signal });
  return listOf(data);
}

/** The cheque's current data. It is searched by its Sayadi number, because that can't be edited. */
export async function fetchCheque(
  { chequeId, chequeSayadi }: ChequeRow,
  direction: ChequeDirection,
): Promise<ChequeRow | undefined> {
  // The search may bring more than one row, or none, so the id decides. Without a match the result
  // is undefined, and the caller must handle that.
  const rows = await fetchCheques(buildChequeListBody(direction, [], [], null, textOf(chequeSayadi)));
  return rows.find(row => row.chequeId === chequeId);
}

export function fetchChequeStates(signal: AbortSignal): Promise<DomainLookupItem[]> {
  return fetchLookup({ domain: CHEQUE_STATE_DOMAIN }, signal);
}

export async function fetchBankAccounts(signal: AbortSignal): Promise<OwnerBankAccount[]> {
  const { data } = await api.fin.post('ownerbank/list', undefined, { signal });
  // Drops the accounts whose `detailId` is missing or empty, so callers only get accounts they can
  // refer to by it.
  return listOf<OwnerBankAccount>(data).filter(({ detailId }) => detailId);
}

export async function fetchChequeHistory(chequeId: string, signal: AbortSignal): Promise<ChequeHistoryRow[]> {
  // The id is a part of the path, so it is encoded: a slash in it would otherwise start another
  // segment.
  const { data } = await api.fin.get(`cheque/stateHistory/${encodeURIComponent(chequeId)}`, { signal });
  return listOf(data);
}

export function changeChequeState(body: ChequeOperationBody): Promise<MessageProbe> {
  return probedPut('cheque/operation', body);
}

export function editCheque(body: ChequeEditBody): Promise<MessageProbe> {
  return probedPut('cheque', body);
}

/**
 * The probe must be made before the request, because its `transformResponse` goes along with the
 * request. It is returned only after the PUT has succeeded.
 */
async function probedPut(path: string, body: object): Promise<MessageProbe> {
  const { probe, transformResponse } = messageProbe(api.fin);
  await api.fin.put(path, body, { transformResponse });
  return probe;
}

export async function fetchReminderList(
  filters: ReminderFilters,
  signal: AbortSignal,
): Promise<Report<ReminderHeader, ReminderRow>> {
  const { data } = await api.fin.post<ReportEnvelope<ReminderHeader, ReminderRow> | null>(
    'receivable/reminder/list',
    filters,
    { signal },
  );
  return reportOf(data);
}

/**
 * Takes no abort signal, unlike the list, so a caller can't cancel a run through it.
 */
export async function runReminders(dryRun: boolean): Promise<ReminderRunResult> {
  const { data } = await api.fin.post<Partial<ReminderRunResult> | null>('receivable/reminder/run', {
    dryRun,
  });
  // A count that the answer lacks becomes 0, and so do all five if the answer is null: `{ smsSent:
  // 3 }` gives 3 messages sent by SMS and 0 for the rest.
  return {
    ownersScanned: data?.ownersScanned ?? 0,
    remindersCreated: data?.remindersCreated ?? 0,
    alreadySent: data?.alreadySent ?? 0,
    messagesCreated: data?.messagesCreated ?? 0,
    smsSent: data?.smsSent ?? 0,
  };
}

export async function fetchSystemSettings(
  systemSettingIds: string[],
  signal: AbortSignal,
): Promise<SystemSettingValue[]> {
  const { data } = await api.buz.post<unknown>('ownerSystemSetting/list', { systemSettingIds }, { signal });
  return arrayOf(data);
}
