import { hashKey } from '@tanstack/react-query';

import { ApiError, FALLBACK_MESSAGES } from './apiError';
import { isJsonObject } from './fields';

/** An answer that has to be a record. A text or null in its place is a failure, which can be tried again. */
export function recordOf<Fields extends object>(data: Fields | null | undefined): Fields {
  if (!isJsonObject(data)) throw new ApiError('server', FALLBACK_MESSAGES.server);
  return data;
}

/** A field that is meant to be read as text: a number is written out, anything else counts as absent. */
export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

/** Whether a record, as it is read back, agrees with all that was sent. What either leaves out says nothing. */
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

/** A record of the server, of which any field may be left out or null. */
export type Sparse<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
