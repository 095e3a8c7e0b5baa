/*
 * Holds the files as a map that is never changed in place: a change copies the map, so older
 * copies stay valid. Changes to a single entry return the same map if the id is unknown or the
 * step isn't allowed, so a caller can compare objects to see whether anything happened.
 */
import type { FileEntry, FileEntryStatus } from './fileEntry';

/** The entries by id, in the order of the list. */
export type FileEntryMap = ReadonlyMap<string, FileEntry>;

/**
 * No status leads to itself, so repeating a step is refused. Completed and canceled are final, and
 * a failed entry can't go straight back to uploading.
 */
const STATUS_TRANSITIONS: Record<FileEntryStatus, readonly FileEntryStatus[]> = {
  idle: ['queued', 'processing', 'failed'],
  processing: ['queued', 'failed', 'canceled'],
  queued: ['waiting', 'uploading', 'canceled'],
  waiting: ['uploading', 'canceled'],
  uploading: ['completed', 'failed', 'paused', 'canceled'],
  paused: ['uploading', 'canceled'],
  retrying: ['uploading', 'failed', 'canceled'],
  failed: ['retrying', 'processing', 'canceled'],
  completed: [],
  canceled: [],
};

export function canTransition(from: FileEntryStatus, to: FileEntryStatus): boolean {
  return STATUS_TRANSITIONS[from].includes(to);
}

export function toFileEntryMap(entries: readonly FileEntry[]): FileEntryMap {
  return new Map(entries.map(entry => [entry.id, entry]));
}

export function fromFileEntryMap(entries: FileEntryMap): FileEntry[] {
  return [...entries.values()];
}

export function addEntries(entries: FileEntryMap, added: readonly FileEntry[]): FileEntryMap {
  // A map keeps a key's first place, so an added entry with a known id replaces the old one there.
  return new Map([...entries, ...toFileEntryMap(added)]);
}

/** Changes an entry's status, and applies the patch. Does neither if the table doesn't allow the new status. */
export function transitionEntry(
  entries: FileEntryMap,
  id: string,
  status: FileEntryStatus,
  patch: Partial<FileEntry> = {},
): FileEntryMap {
  const entry = entries.get(id);
  if (!entry || !canTransition(entry.status, status)) return entries;
  return patchEntry(entries, id, { ...patch, status });
}

/**
 * Doesn't consult the table, so a status in the patch is applied unchecked.
 */
export function patchEntry(entries: FileEntryMap, id: string, patch: Partial<FileEntry>): FileEntryMap {
  const entry = entries.get(id);
  return entry ? new Map(entries).set(id, { ...entry, ...patch }) : entries;
}

export function removeEntry(entries: FileEntryMap, id: string): FileEntryMap {
  if (!entries.has(id)) return entries;
  const rest = new Map(entries);
  rest.delete(id);
  return rest;
}

export function clearEntryError(entries: FileEntryMap, id: string): FileEntryMap {
  const entry = entries.get(id);
  if (!entry?.error) return entries;
  // Takes the key out entirely; patching with undefined would leave an `error` field behind.
  const { error, ...sound } = entry;
  return new Map(entries).set(id, sound);
}

export function removeEntriesByStatus(
  entries: FileEntryMap,
  statuses: readonly FileEntryStatus[],
): FileEntryMap {
  // Returns a new map even if no entry matches.
  return new Map([...entries].filter(([, entry]) => !statuses.includes(entry.status)));
}
