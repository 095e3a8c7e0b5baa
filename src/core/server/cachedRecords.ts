import { type QueryClient, type QueryKey, replaceEqualDeep } from '@tanstack/react-query';

import { isJsonObject } from './fields';

/** What a change has made of a record, wherever the cache holds it. */
export interface Correction {
  /** Fields that tell which record it is. */
  of: object;
  /** The fields that have changed; null for a record that has left its lists. */
  to: object | null;
}

/** Puts right what these reads hold. They are no newer for it: what was stale or had failed still is. */
export function correctRecords(
  queryClient: QueryClient,
  queryKeys: readonly QueryKey[],
  correction: Correction,
): void {
  for (const query of queryKeys.flatMap(queryKey => queryClient.getQueryCache().findAll({ queryKey }))) {
    const { data } = query.state;
    if (data !== undefined) query.setState({ data: replaceEqualDeep(data, corrected(data, correction)) });
  }
}

function corrected(data: unknown, correction: Correction): unknown {
  const { of, to } = correction;
  if (Array.isArray(data)) {
    const kept = to ? data : data.filter(each => !holds(each, of));
    return kept.map(each => corrected(each, correction));
  }
  if (!isRecord(data)) return data;
  if (to && holds(data, of)) return { ...data, ...to };
  return Object.fromEntries(Object.entries(data).map(([name, part]) => [name, corrected(part, correction)]));
}

function holds(record: unknown, fields: object): boolean {
  return isRecord(record) && Object.entries(fields).every(([name, value]) => record[name] === value);
}

/** Leaves out what a read has made of its answer, such as a set. */
function isRecord(value: unknown): value is Record<string, unknown> {
  return isJsonObject(value) && value.constructor === Object;
}
