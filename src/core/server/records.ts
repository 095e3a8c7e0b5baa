import { hashKey } from '@tanstack/react-query';

import { ApiError, FALLBACK_MESSAGES } from './apiError';
import { isJsonObject } from './fields';

/** Throws if the answer isn't a record, so that the screen shows an error and a way to try again. */
export function recordOf<Fields extends object>(data: Fields | null | undefined): Fields {
  if (!isJsonObject(data)) throw new ApiError('server', FALLBACK_MESSAGES.server);
  return data;
}

/** The text of a field that the server may also send as a number. Any other value counts as missing. */
export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

/** Whether a record from the server has all values that were sent. A field that is missing on one side is ignored. */
export function agrees(record: object, sent: object): boolean {
  const fields = new Map<string, unknown>(Object.entries(record));
  return Object.entries(sent).every(([field, value]) => {
    const held = fields.get(field);
    return value == null || held == null || String(held).trim() === String(value).trim();
  });
}

export function isSame(one: unknown, other: unknown): boolean {
  return hashKey([one]) === hashKey([other]);
}

/** A field that the server may leave out, or send as null. */
export type Maybe<Value> = Value | null | undefined;

/** A record in which the server may leave out any field, or send it as null. */
export type Sparse<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
