import { isJsonObject } from './fields';

/** Asks a list endpoint to leave out the description of its columns. */
export const LEAN_LIST_PARAMS = { includeMeta: false };

/** The rows of a list answer: the data itself, or its `list`. */
export function listOf<Row>(data: unknown): Row[] {
  return arrayOf(isJsonObject(data) ? data.list : data);
}

/** What is no list counts as an empty one, and a null among the entries as absent. */
export function arrayOf<Entry>(data: readonly (Entry | null | undefined)[] | null | undefined): Entry[];
export function arrayOf<Entry>(data: unknown): Entry[];
export function arrayOf(data: unknown): unknown[] {
  return Array.isArray(data) ? data.filter(entry => entry != null) : [];
}
