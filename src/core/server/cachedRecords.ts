import { type QueryClient, type QueryKey, replaceEqualDeep } from '@tanstack/react-query';

import { isJsonObject } from './fields';

/** Corrects a record wherever an answer contains it. */
export type Correction = (answer: unknown) => unknown;

/**
 * Describes how a change alters a record. `of` tells which record it is; `to` holds the changed fields, or is null if
 * the record has left its lists. The record's type has to be named: `correction<Cheque>({ chequeId }, { note })`.
 */
export function correction<Row extends object = never>(
  of: Partial<NoInfer<Row>>,
  to: Partial<NoInfer<Row>> | null,
): Correction {
  return function correct(answer: unknown): unknown {
    if (Array.isArray(answer)) {
      const kept = to ? answer : answer.filter(each => !holds(each, of));
      return kept.map(correct);
    }
    if (!isRecord(answer)) return answer;
    if (to && holds(answer, of)) return { ...answer, ...to };
    return Object.fromEntries(Object.entries(answer).map(([name, part]) => [name, correct(part)]));
  };
}

/** Corrects the cached data of these reads. It doesn't renew them: a stale or failed read stays stale or failed. */
export function correctRecords(
  queryClient: QueryClient,
  queryKeys: readonly QueryKey[],
  correct: Correction,
): void {
  for (const query of queryKeys.flatMap(queryKey => queryClient.getQueryCache().findAll({ queryKey }))) {
    const { data } = query.state;
    if (data !== undefined) query.setState({ data: replaceEqualDeep(data, correct(data)) });
  }
}

/** An undefined value matches no record, because other records may lack the field, too. */
function holds(record: unknown, fields: object): boolean {
  return (
    isRecord(record) &&
    Object.entries(fields).every(([name, value]) => value !== undefined && record[name] === value)
  );
}

/** False for other objects that a read may have made from its answer, such as a set. */
function isRecord(value: unknown): value is Record<string, unknown> {
  return isJsonObject(value) && value.constructor === Object;
}
