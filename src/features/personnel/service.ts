/*
 * Holds the requests of the personnel screens and turns their answers into the shapes that the
 * rest of the feature uses. Reads pass the body through helpers such as listOf, arrayOf or
 * isJsonObject before using it, and they take an abort signal so that a caller can cancel them.
 * The sub-record functions know nothing of the single kinds: they build their paths from the
 * endpoint they are given. No function catches errors, so a failed request rejects to the caller.
 */
import { api } from '@/core/server/api';
import { isJsonObject } from '@/core/server/fields';
import { arrayOf, listOf } from '@/core/server/lists';
import { type MessageProbe, messageProbe } from '@/core/server/messageProbe';
import { fetchPlaces } from '@/core/server/places';
import { textOf } from '@/core/server/records';
import type { RowPage } from '@/core/server/rowPages';

import type { Payload } from './form/values';
import {
  buildPersonnelListRequest,
  type Employee,
  type PersonnelRecord,
  type StaffQuestion,
  type StaffRow,
} from './rules';

export interface FieldOption {
  value: string;
  label: string;
  /** Only in entries of the lookup domains. */
  domain?: string;
}

/**
 * The names double as the first part of the request path in fetchFlatList, so renaming one changes
 * the request.
 */
export type FlatListName = 'department' | 'job' | 'post';

export async function fetchPersonnelPage(
  question: StaffQuestion,
  signal?: AbortSignal,
): Promise<RowPage<StaffRow>> {
  const body = buildPersonnelListRequest(question);
  const { data } = await api.hr.post<{ totalCount?: number } | null>('employee/list', body, { signal });
  // The total is the server's count over all pages, not the number of rows returned here. It
  // becomes 0 if the body or the count is missing.
  return { rows: listOf(data), totalRows: data?.totalCount ?? 0 };
}

export async function fetchPersonnel(id: string, signal?: AbortSignal): Promise<Employee | null> {
  const { data } = await api.hr.post('employee/getOne', { id }, { signal });
  // If the answer has no id of its own, the requested one is filled in, so later requests can rely
  // on `employeeId`. An answer that is no object gives null.
  return isJsonObject(data) ? { ...data, employeeId: textOf(data.employeeId) || id } : null;
}

/** Returns the saved record; null if the answer has no employee id. */
export async function savePersonnel(payload: Payload): Promise<Employee | null> {
  // An id in the payload makes this an update by PUT; a missing or empty one makes it a creation
  // by POST.
  const { data } = await api.hr[payload.employeeId ? 'put' : 'post']('employee', payload);
  return isJsonObject(data) && data.employeeId ? { ...data, employeeId: textOf(data.employeeId) } : null;
}

/** A person who can't be deleted is deactivated, and the server says so. */
export async function deletePersonnel(id: string): Promise<MessageProbe> {
  // The two parts belong together: the request has to be given the transformResponse that was made
  // with this probe. If the post rejects, the caller gets no probe.
  const { probe, transformResponse } = messageProbe(api.hr);
  await api.hr.post('employee/delete', { id }, { transformResponse });
  return probe;
}

/**
 * Here `id` in the body is the employee's, whereas in deleteSubRecord it is the row's.
 */
export async function fetchSubRecordRows(endpoint: string, employeeId: string, signal?: AbortSignal) {
  const { data } = await api.hr.post(`${endpoint}/list`, { id: employeeId }, { signal });
  return listOf<PersonnelRecord>(data);
}

/**
 * Adding and editing share one path and differ only in the verb, so for an edit the row's id has
 * to be in `body`.
 */
export async function saveSubRecord(endpoint: string, body: Payload, isEdit: boolean): Promise<void> {
  await api.hr[isEdit ? 'put' : 'post'](endpoint, body);
}

export async function deleteSubRecord(endpoint: string, id: string, employeeId: string): Promise<void> {
  await api.hr.post(`${endpoint}/delete`, { id, employeeId });
}

export async function fetchEmployeeDomains(signal: AbortSignal): Promise<FieldOption[]> {
  const { data } = await api.hr.get('employee/domains', { signal });
  // The answer is one flat list of all lookups, and `domain` is what tells their entries apart.
  return arrayOf<PersonnelRecord>(data).map(entry => ({
    value: textOf(entry.id),
    label: textOf(entry.meaning),
    domain: textOf(entry.domain),
  }));
}

export async function fetchFlatList(name: FlatListName, signal: AbortSignal): Promise<FieldOption[]> {
  // The `undefined` holds the place of the body. Without it, the object with the signal would be
  // taken for the body and the request could not be cancelled.
  const { data } = await api.hr.post(`${name}/flat`, undefined, { signal });
  return optionsOf(data);
}

export async function fetchActiveOffices(signal: AbortSignal): Promise<FieldOption[]> {
  const { data } = await api.hr.post('office/active', undefined, { signal });
  return optionsOf(data);
}

/** The cities of all provinces. */
export function fetchCities(signal: AbortSignal): Promise<FieldOption[]> {
  return fetchPlaces('city', signal);
}

/**
 * Turns the server's `text` into the `label` of an option. The domain lookups name their
 * properties differently and are mapped on their own.
 */
function optionsOf(data: unknown): FieldOption[] {
  return arrayOf<PersonnelRecord>(data).map(({ value, text }) => ({
    value: textOf(value),
    label: textOf(text),
  }));
}
