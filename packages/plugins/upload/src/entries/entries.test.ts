/*
 * Checks the entry functions without any upload: which status changes are allowed, that the order
 * of the list holds, who gets a free slot, and that ids differ. Several tests use `toBe`, because
 * an unchanged map must stay the same object and not just an equal one.
 */
import { addEntries, clearEntryError, fromFileEntryMap, toFileEntryMap, transitionEntry } from './entryMap';
import { createFileEntry, nextFileEntryId, type FileEntryStatus } from './fileEntry';
import { resolveConcurrencyLimit, selectNextToStart } from './queue';

function entryOf(id: string, status: FileEntryStatus) {
  return { ...createFileEntry({ name: id, type: '', size: 1 }, id), status };
}

test('a status only changes as the table allows; otherwise, the map stays the same object', () => {
  const entries = toFileEntryMap([entryOf('a', 'uploading'), entryOf('b', 'completed')]);
  expect(transitionEntry(entries, 'a', 'uploading', { progress: 5 })).toBe(entries);
  expect(transitionEntry(entries, 'b', 'canceled')).toBe(entries);
  expect(transitionEntry(entries, 'gone', 'canceled')).toBe(entries);
  // The patch carries a status of its own, which must lose against the requested "paused".
  const moved = transitionEntry(entries, 'a', 'paused', { status: 'failed', progress: 5 });
  expect(moved.get('a')).toMatchObject({ status: 'paused', progress: 5 });
  expect(entries.get('a')).toMatchObject({ status: 'uploading', progress: 0 });
});

test('an entry is replaced in its place, and a cleared error leaves no field', () => {
  const error = { code: 'QD-file-007', message: '' };
  const entries = toFileEntryMap([entryOf('a', 'failed'), entryOf('b', 'queued')]);
  // "a" is replaced where it stands, while the new "c" goes to the end.
  const failed = addEntries(entries, [{ ...entryOf('a', 'failed'), error }, entryOf('c', 'idle')]);
  expect(fromFileEntryMap(failed).map(({ id }) => id)).toEqual(['a', 'b', 'c']);
  expect(clearEntryError(failed, 'a').get('a')).not.toHaveProperty('error');
  expect(clearEntryError(failed, 'b')).toBe(failed);
});

test('the free slots go to the first in line', () => {
  const statuses: FileEntryStatus[] = ['uploading', 'retrying', 'paused', 'idle', 'queued', 'queued'];
  const entries = statuses.map((status, index) => entryOf(String(index), status));
  // Three slots with one in use leave two. They go to "1" and "4", as paused and idle entries
  // don't stand in line, and "5" has to wait.
  expect(selectNextToStart(entries, 1, 3).map(({ id }) => id)).toEqual(['1', '4']);
  // More in use than allowed must give an empty list, although 3 - 4 is negative.
  expect(selectNextToStart(entries, 4, 3)).toEqual([]);
  const limits = (['sequential', 'parallel', 0, -2, 2.9] as const).map(resolveConcurrencyLimit);
  expect(limits).toEqual([1, 3, 1, 1, 2]);
});

test('ids made in the same millisecond differ', () => {
  expect(nextFileEntryId()).toMatch(/^file-[\da-z]+-\d+$/);
  expect(nextFileEntryId()).not.toBe(nextFileEntryId());
});
