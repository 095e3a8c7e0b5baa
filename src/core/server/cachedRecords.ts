import { type QueryClient, type QueryKey, replaceEqualDeep } from '@tanstack/react-query';

import { isJsonObject } from './fields';

/** Puts a record right wherever an answer holds it. */
export type Correction = (answer: unknown) => unknown;

/**
 * What a change has made of a record. `of` tells which record it is; `to` holds the fields that have changed, and is null
 * for a record that has left its lists. The record's type has to be named: `correction<Cheque>({ chequeId }, { note })`.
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

/** Puts right what these reads hold. They are no newer for it: what was stale or had failed still is. */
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

/** A field whose value isn't known tells no record: others may lack it, too. */
function holds(record: unknown, fields: object): boolean {
  return (
    isRecord(record) &&
    Object.entries(fields).every(([name, value]) => value !== undefined && record[name] === value)
  );
}

/** Leaves out what a read has made of its answer, such as a set. */
function isRecord(value: unknown): value is Record<string, unknown> {
  return isJsonObject(value) && value.constructor === Object;
}
