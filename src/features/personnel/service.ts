import { api } from '@/core/server/api';
import { isJsonObject } from '@/core/server/fields';
import { arrayOf, listOf } from '@/core/server/lists';
import { fetchPlaces } from '@/core/server/places';
import { textOf } from '@/core/server/records';

import type { Payload } from './form/values';
import {
  buildPersonnelListRequest,
  type Employee,
  type PersonnelRecord,
  type StaffPage,
  type StaffQuestion,
} from './rules';

export interface FieldOption {
  value: string;
  label: string;
  /** Of an entry of the lookup domains. */
  domain?: string;
}

export type FlatListName = 'department' | 'job' | 'post';

export async function fetchPersonnelPage(question: StaffQuestion, signal?: AbortSignal): Promise<StaffPage> {
  const body = buildPersonnelListRequest(question);
  const { data } = await api.hr.post<{ totalCount?: number } | null>('employee/list', body, { signal });
  return { rows: listOf(data), totalCount: data?.totalCount ?? 0 };
}

export async function fetchPersonnel(id: string, signal?: AbortSignal): Promise<Employee | null> {
  const { data } = await api.hr.post('employee/getOne', { id }, { signal });
  return isJsonObject(data) ? { ...data, employeeId: textOf(data.employeeId) || id } : null;
}

/** Gives the saved record; null where the answer doesn't say whose it is. */
export async function savePersonnel(payload: Payload): Promise<Employee | null> {
  const { data } = await api.hr[payload.employeeId ? 'put' : 'post']('employee', payload);
  return isJsonObject(data) && data.employeeId ? { ...data, employeeId: textOf(data.employeeId) } : null;
}

export async function deletePersonnel(id: string): Promise<void> {
  await api.hr.post('employee/delete', { id });
}

export async function fetchSubRecordRows(endpoint: string, employeeId: string, signal?: AbortSignal) {
  const { data } = await api.hr.post(`${endpoint}/list`, { id: employeeId }, { signal });
  return listOf<PersonnelRecord>(data);
}

export async function saveSubRecord(endpoint: string, body: Payload, isEdit: boolean): Promise<void> {
  await api.hr[isEdit ? 'put' : 'post'](endpoint, body);
}

export async function deleteSubRecord(endpoint: string, id: string, employeeId: string): Promise<void> {
  await api.hr.post(`${endpoint}/delete`, { id, employeeId });
}

export async function fetchEmployeeDomains(signal: AbortSignal): Promise<FieldOption[]> {
  const { data } = await api.hr.get('employee/domains', { signal });
  return arrayOf<PersonnelRecord>(data).map(entry => ({
    value: textOf(entry.id),
    label: textOf(entry.meaning),
    domain: textOf(entry.domain),
  }));
}

export async function fetchFlatList(name: FlatListName, signal: AbortSignal): Promise<FieldOption[]> {
  const { data } = await api.hr.post(`${name}/flat`, undefined, { signal });
  return optionsOf(data, 'value', 'text');
}

export async function fetchActiveOffices(signal: AbortSignal): Promise<FieldOption[]> {
  const { data } = await api.hr.post('office/active', undefined, { signal });
  return optionsOf(data, 'value', 'text');
}

/** Those of all provinces. */
export function fetchCities(signal: AbortSignal): Promise<FieldOption[]> {
  return fetchPlaces('city', signal);
}

export async function fetchBanks(signal: AbortSignal): Promise<FieldOption[]> {
  const { data } = await api.fin.get('bank/all', { signal });
  return optionsOf(data, 'bankNameId', 'bankName');
}

function optionsOf(data: unknown, valueField: string, labelField: string): FieldOption[] {
  return arrayOf<PersonnelRecord>(data).map(entry => ({
    value: textOf(entry[valueField]),
    label: textOf(entry[labelField]),
  }));
}
