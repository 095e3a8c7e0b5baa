import { isJsonObject } from './fields';

/** Asks a list endpoint to leave out the description of its columns. */
export const LEAN_LIST_PARAMS = { includeMeta: false };

/** The rows of an answer that is a list, or that has one in its field `list`. */
export function listOf<Row>(data: unknown): Row[] {
  return arrayOf(isJsonObject(data) ? data.list : data);
}

/** The entries that aren't null. Anything other than a list counts as an empty list. */
export function arrayOf<Entry>(data: readonly (Entry | null | undefined)[] | null | undefined): Entry[];
export function arrayOf<Entry>(data: unknown): Entry[];
export function arrayOf(data: unknown): unknown[] {
  return Array.isArray(data) ? data.filter(entry => entry != null) : [];
}
