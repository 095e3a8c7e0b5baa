/** @jest-environment jsdom */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createHash, randomBytes } from 'node:crypto';

import { createTusUploadAdapter, useFileUpload, type FileEntry } from '.';
import { startUploadServer, type UploadServer } from './testing/startUploadServer';

// Jest picks the library's build for Node.js, which can't read a browser's files.
jest.mock('tus-js-client', () => jest.requireActual('tus-js-client/lib.es5/browser/index.js'));
// The test browser logs every broken connection.
jest.spyOn(console, 'error').mockImplementation();

/**
 * The test's first step assigns this, and the hook below stops it, so the two cases don't share a
 * server or its arrivals.
 */
let server: UploadServer;
afterEach(() => server.stop());

/**
 * The hash comes from the same random bytes as the file, so a lost, repeated or misplaced piece
 * shows up as a different hash on arrival.
 */
function randomFile(name: string, size: number): { file: File; hash: string } {
  const content = randomBytes(size);
  return {
    file: new File([content], name, { type: 'text/plain' }),
    hash: createHash('sha256').update(content).digest('hex'),
  };
}

// With five delays the adapter has to recover without the hook hearing of it. With none, the break
// reaches onUploadError, which plays the user who presses retry.
test.each([
  ['continues by itself', [20, 50, 100, 200, 400]],
  ['continues when the user retries', []],
])(
  'twenty files over a connection that breaks twice arrive once and whole: it %s',
  async (_, retryDelays) => {
    const KB = 1024;
    server = await startUploadServer([600 * KB, 1500 * KB]);
    // The sizes run from 60 KB to 193 KB and add up to 2530 KB, so both figures given to the
    // server, 600 KB and 1500 KB, fall within the transfer.
    const files = Array.from({ length: 20 }, (_value, index) =>
      randomFile(`${index}.txt`, (60 + 7 * index) * KB),
    );
    const adapter = createTusUploadAdapter({ endpoint: `${server.url}/tus`, retryDelays });

    const reported: FileEntry[][] = [];
    const completedAt = new Map<string, number>();
    let failures = 0;
    const { result } = renderHook(() =>
      useFileUpload({
        adapter,
        concurrency: 3,
        onFilesChange: list => void reported.push(list),
        onUploadSuccess: ({ file }) => void completedAt.set(file.name, Date.now()),
        onUploadError: ({ id }) => {
          failures += 1;
          // Retries a moment later, after the hook's own error callback has returned. Wrapped in
          // act because it changes state outside the test's flow.
          setTimeout(() => act(() => result.current.retryFile(id)), 50);
        },
      }),
    );

    act(() => result.current.addFiles(files.map(({ file }) => file)));
    await waitFor(
      () => expect(result.current.files.every(({ status }) => status === 'completed')).toBe(true),
      {
        timeout: 20_000,
      },
    );

    const arrived = await server.arrivals();
    const expected = Object.fromEntries(files.map(({ file, hash }) => [file.name, hash]));
    // Must be checked apart from the hashes: Object.fromEntries keeps one entry per name, so a
    // file that arrived twice would go unnoticed there.
    expect(arrived).toHaveLength(20);
    expect(Object.fromEntries(arrived.map(({ name, hash }) => [name, hash]))).toEqual(expected);
    // Success may not be reported before the server has the file. A file without a reported
    // success fails here too, because undefined can't be compared.
    for (const { name, time } of arrived) expect(completedAt.get(name)).toBeGreaterThanOrEqual(time);

    // Proves that each case took its own path: no failure with automatic retries, at least one
    // without them.
    expect(failures > 0).toBe(retryDelays.length === 0);
    expect(reported.flatMap(contradictionsIn)).toEqual([]);
    expect(result.current.overallProgress).toMatchObject({ percentage: 100, speed: null });
  },
  30_000,
);

/**
 * Describes what is inconsistent in one reported list, so that a failing test prints the entries
 * themselves. The 3 has to match the concurrency given to the hook.
 */
function contradictionsIn(list: FileEntry[]): string[] {
  const uploading = list.filter(({ status }) => status === 'uploading');
  const wrong = list.filter(({ file, status, progress, uploadedBytes, speed, error, result }) => {
    const isWhole = progress === 100 && uploadedBytes === file.size && result?.url !== undefined;
    return (
      uploadedBytes > file.size ||
      (speed !== null && speed < 0) ||
      (status === 'completed') !== (result !== undefined) ||
      (status === 'completed' && !isWhole) ||
      (status === 'failed') !== (error !== undefined)
    );
  });
  return [
    ...(uploading.length > 3 ? [`${uploading.length} at once`] : []),
    ...wrong.map(entry => JSON.stringify(entry)),
  ];
}
