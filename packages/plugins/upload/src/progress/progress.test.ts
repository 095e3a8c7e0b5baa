/*
 * Checks the arithmetic behind speed, total progress and written sizes with plain numbers, without
 * rendering or real time.
 */
import { createFileEntry, type FileEntry } from '../entries/fileEntry';
import { formatBytes } from './formatBytes';
import { computeAggregateProgress, computeSpeed } from './progress';

function entryOf(size: number, fields: Partial<FileEntry>): FileEntry {
  return { ...createFileEntry({ name: 'a', type: '', size }, 'a'), ...fields };
}

test('speed is measured over the last three seconds', () => {
  const samples = (...pairs: [number, number][]) =>
    pairs.map(([bytes, timestampMs]) => ({ bytes, timestampMs }));
  // The window reaches back from 5000 to 2000 ms, so only the last sample is in it. In the next
  // case it reaches back to 0, and 6000 bytes in 3 seconds give 2000.
  expect(computeSpeed(samples([0, 0], [1000, 1000], [5000, 5000]))).toBeNull();
  expect(computeSpeed(samples([0, 0], [2000, 1000], [6000, 3000]))).toBe(2000);
  // Two samples with the same time would mean a division by zero.
  expect(computeSpeed(samples([0, 7], [2000, 7]))).toBeNull();
});

test('the total leaves out canceled files, and the bytes around the files', () => {
  const entries = [
    entryOf(1000, { status: 'completed' }),
    entryOf(1000, { status: 'uploading', uploadedBytes: 1200, speed: 100 }),
    entryOf(2000, { status: 'uploading', speed: 300 }),
    entryOf(9000, { status: 'canceled', uploadedBytes: 500 }),
    entryOf(0, { status: 'failed', speed: 50 }),
  ];
  // The completed file counts its full 1000 bytes and the 1200 are cut to 1000, which makes 2000
  // of 4000. Only uploading files add speed, 100 + 300, so the other 2000 bytes take 5 seconds.
  expect(computeAggregateProgress(entries)).toEqual({
    percentage: 50,
    uploadedBytes: 2000,
    totalBytes: 4000,
    speed: 400,
    remainingSeconds: 5,
  });
  expect(computeAggregateProgress([])).toMatchObject({ percentage: 0, speed: null, remainingSeconds: null });
});

// One byte below 1 MB is still counted in KB and rounds up to 1,024. TB is the largest unit, so
// larger sizes become larger figures.
test.each([
  [0, 'fa-u-nu-arabext', '0 B'],
  [1023, 'en', '1,023 B'],
  [1536, 'en', '1.5 KB'],
  [1024 ** 2 - 1, 'en', '1,024 KB'],
  [1024 ** 3, 'en', '1 GB'],
  [5 * 1024 ** 5, 'en', '5,120 TB'],
  [1536, 'fa-u-nu-arabext', '۱٫۵ KB'],
  [-1, 'en', ''],
  [NaN, 'en', ''],
])('%d bytes in %s are written "%s"', (bytes, locale, text) => {
  expect(formatBytes(bytes, locale)).toBe(text);
});
