/*
 * Tests the upload hook from the outside: files go in through its operations, and the tests check
 * the visible list and what reaches the adapter. `manage` renders the hook with an adapter whose
 * promises stay open until a test settles them through `calls`. The entries in `calls` follow the
 * order in which uploads began, not the order of the list, and a retry or replacement adds another
 * one. Steps that settle a promise are awaited in `act`, so that the queue can start its next
 * upload before the statuses are read.
 */
import { act, renderHook } from '@testing-library/react-native';
import { StrictMode, useEffect, useState } from 'react';

import { uploadAborted, type UploadCallOptions } from '../adapters/uploadAdapter';
import type { FileEntry, UploadFile, UploadResult } from '../entries/fileEntry';
import type { FileUploadOptions } from './options';
import { useFileUpload } from './useFileUpload';

/**
 * Contains the options that the hook passed as well, so a test can report progress through
 * `onProgress` and inspect `signal`.
 */
interface Call extends UploadCallOptions {
  file: UploadFile;
  succeed(result?: UploadResult): Promise<void>;
  fail(failure: Error): Promise<void>;
}

/** An adapter whose uploads are controlled by the test. */
function handAdapter() {
  const calls: Call[] = [];
  const upload = (file: UploadFile, options: UploadCallOptions) =>
    new Promise<UploadResult>((resolve, reject) => {
      // Rejects as soon as the hook aborts. If the promise is already settled, this has no effect.
      options.signal.addEventListener('abort', () => reject(uploadAborted()));
      const succeed = (result = {}) => act(async () => resolve(result));
      const fail = (failure: Error) => act(async () => reject(failure));
      calls.push({ file, succeed, fail, ...options });
    });
  return { adapter: { upload }, calls };
}

function textFile(name: string, size = 100): UploadFile {
  return { name, size, type: 'text/plain' };
}

const FILES = ['a', 'b', 'c', 'd', 'e'].map(name => textFile(name));

/**
 * `latest` is spread last, so options given to `rerender` win over those given here.
 */
function manage(options: Partial<FileUploadOptions> = {}) {
  const { adapter, calls } = handAdapter();
  const { result, rerender, unmount } = renderHook(
    (latest: Partial<FileUploadOptions>) => useFileUpload({ adapter, ...options, ...latest }),
    { initialProps: {} },
  );
  // Joins the statuses in list order, so one string shows the whole list.
  const statuses = () => result.current.files.map(({ status }) => status).join(' ');
  const idOf = (name: string) => result.current.files.find(({ file }) => file.name === name)!.id;
  return { result, rerender, unmount, calls, statuses, idOf };
}

test('uploads three at a time, in the order of the list, whatever is paused, resumed and retried', async () => {
  const { result, calls, statuses, idOf } = manage();
  act(() => result.current.addFiles(FILES));
  expect(statuses()).toBe('uploading uploading uploading queued queued');

  // The pause frees the slot of b, and d, the first file still waiting, takes it. `calls` now
  // holds a, b, c and d.
  await act(async () => result.current.pauseFile(idOf('b')));
  expect(calls[1].signal.aborted).toBe(true);
  expect(statuses()).toBe('uploading paused uploading uploading queued');

  // The failure of a frees a slot for e, while the paused b stays where it is.
  await calls[0].fail(new Error('No way.'));
  expect(result.current.files[0].error).toEqual({ code: 'QD-file-007', message: 'No way.' });
  expect(statuses()).toBe('failed paused uploading uploading uploading');

  // c, d and e are still running, so a has to wait as "retrying" until uploads end.
  act(() => result.current.retryAll());
  act(() => result.current.resumeFile(idOf('b')));
  expect(statuses()).toBe('retrying uploading uploading uploading uploading');

  await calls[2].succeed();
  await calls[3].succeed({ url: '/d' });
  expect(statuses()).toBe('uploading uploading completed completed uploading');
  // The retry was counted, and nothing of the failed attempt's progress is left.
  expect(result.current.files[0]).toMatchObject({ retryCount: 1, progress: 0 });
  expect(result.current.files[3]).toMatchObject({ progress: 100, result: { url: '/d' } });
});

test('the result of a replaced upload is ignored', async () => {
  const onUploadProgress = jest.fn();
  const onUploadSuccess = jest.fn();
  const { adapter, calls } = handAdapter();
  // An adapter that doesn't notice the abort.
  const deaf = {
    // The inner adapter gets a signal that is never aborted, so the old promise stays open and can
    // still succeed after the replacement.
    upload: (file: UploadFile, options: UploadCallOptions) =>
      adapter.upload(file, { ...options, signal: new AbortController().signal }),
  };
  const { result } = manage({ adapter: deaf, onUploadProgress, onUploadSuccess });

  act(() => result.current.addFiles([textFile('old')]));
  const [{ id }] = result.current.files;
  act(() => result.current.replaceFile(id, textFile('new')));
  // The entry kept its id, so only the handle of the upload tells this late report from one about
  // the new file.
  act(() => calls[0].onProgress(50, 100));
  await calls[0].succeed({ url: '/old' });
  expect(result.current.files).toMatchObject([
    { id, file: { name: 'new' }, status: 'uploading', progress: 0 },
  ]);
  expect(onUploadProgress).not.toHaveBeenCalled();
  expect(onUploadSuccess).not.toHaveBeenCalled();

  await calls[1].succeed({ url: '/new' });
  expect(result.current.files).toMatchObject([{ status: 'completed', result: { url: '/new' } }]);
});

test('a file that is cancelled before its upload began is not sent', async () => {
  const { result, calls, statuses } = manage({ concurrency: 1 });
  act(() => result.current.addFiles(FILES));
  // Cancelling a frees the only slot, but by then no entry is left that could take it. The single
  // call is the one for a.
  await act(async () => result.current.cancelAll());
  expect(statuses()).toBe('canceled canceled canceled canceled canceled');
  expect(calls).toHaveLength(1);
});

test('a file that its own start callback cancels is not sent, and the next one is', async () => {
  const { result, calls, statuses, idOf } = manage({
    concurrency: 1,
    // Runs when a already has its slot but the adapter hasn't been called yet. `autoUpload` is
    // off, so this happens only after `startAll`, when `result` is set.
    onBeforeUpload: file => file.name === 'a' && result.current.cancelFile(idOf('a')),
    autoUpload: false,
  });
  act(() => result.current.addFiles(FILES.slice(0, 2)));
  expect(statuses()).toBe('queued queued');
  await act(async () => result.current.startAll());
  expect(statuses()).toBe('canceled uploading');
  expect(calls.map(({ file }) => file.name)).toEqual(['b']);
});

test('speed and progress follow the reports, even after a broken connection', () => {
  // The fake clock also drives `Date.now`, so the samples are exactly one second apart.
  jest.useFakeTimers();
  const { result, calls } = manage();
  act(() => result.current.addFiles([textFile('a', 10_000)]));
  const report = (bytes: number) =>
    act(() => {
      jest.advanceTimersByTime(1000);
      calls[0].onProgress(bytes, 10_000);
    });
  const speeds = [2000, 4000, 6000, 1000, 3000].map(bytes => {
    report(bytes);
    return result.current.files[0].speed;
  });
  // A single sample gives null. Then 2000 bytes in one second and 4000 in two both give 2000. The
  // drop from 6000 to 1000 starts a new measurement, so null comes again, and the step to 3000
  // gives 2000.
  expect(speeds).toEqual([null, 2000, 2000, null, 2000]);
  // 3000 of 10,000 bytes are 30 percent, and the other 7000 take 3.5 seconds at 2000 bytes per
  // second.
  expect(result.current.overallProgress).toMatchObject({
    percentage: 30,
    speed: 2000,
    remainingSeconds: 3.5,
  });
  jest.useRealTimers();
});

test('the result of a validation is ignored if its file has been replaced', async () => {
  const verdicts: Record<string, (valid: boolean) => void> = {};
  const onValidationError = jest.fn();
  const { result, calls, statuses, idOf } = manage({
    onValidationError,
    // Each validation stays open until the test calls the verdict stored under the file's name, so
    // the names have to differ.
    validate: file =>
      new Promise(resolve => {
        verdicts[file.name] = valid => resolve(valid ? { valid } : { valid, errors: [] });
      }),
  });
  act(() => result.current.addFiles([textFile('old'), textFile('gone')]));
  act(() => result.current.replaceFile(idOf('old'), textFile('new')));
  act(() => result.current.removeFile(idOf('gone')));
  // Both verdicts come too late: "old" has been replaced and "gone" removed. The refusal must not
  // fail the new file, nor the approval bring back the removed one.
  await act(async () => verdicts.old(false));
  await act(async () => verdicts.gone(true));
  expect(statuses()).toBe('idle');
  expect(onValidationError).not.toHaveBeenCalled();

  // The replacement has a validation of its own, and only its approval starts an upload.
  await act(async () => verdicts.new(true));
  expect(calls.map(({ file }) => file.name)).toEqual(['new']);
});

test('refused files stay in the list, and a batch that is too large is refused or cut', () => {
  const onValidationError = jest.fn();
  const { result, rerender, statuses } = manage({
    autoUpload: false,
    allowDuplicates: false,
    maxSize: 100,
    maxFiles: 4,
    onValidationError,
  });
  // The second a is a duplicate, and 101 bytes exceed the limit of 100. Both stay in the list as
  // failed entries.
  act(() => result.current.addFiles([textFile('a'), textFile('a'), textFile('huge', 101)]));
  expect(statuses()).toBe('queued failed failed');
  // Shows only the first error of each call.
  const codes = () => onValidationError.mock.calls.map(([file, [error]]) => `${file.name} ${error.code}`);
  expect(codes()).toEqual(['a QD-file-006', 'huge QD-file-002']);

  // The list holds three entries, as the failed ones count too. Two more would make five where
  // four are allowed, so neither is added, and each is reported.
  act(() => result.current.addFiles([textFile('b'), textFile('c')]));
  expect(result.current.files).toHaveLength(3);
  rerender({ maxFilesOverflow: 'accept-until-limit' });
  // Now b takes the fourth place and only c is refused, which adds a single report to the two
  // before.
  act(() => result.current.addFiles([textFile('b'), textFile('c')]));
  expect(statuses()).toBe('queued failed failed queued');
  expect(codes().slice(2)).toEqual(['b QD-file-004', 'c QD-file-004', 'c QD-file-004']);
});

test('transforms run two at a time; a failed one is transformed again before it is sent', async () => {
  const running: { file: UploadFile; resolve(file: UploadFile): void; reject(failure: unknown): void }[] = [];
  const transform = (file: UploadFile) =>
    new Promise<UploadFile>((resolve, reject) => running.push({ file, resolve, reject }));
  const { result, calls, statuses, idOf } = manage({ transform });

  act(() => result.current.addFiles(FILES.slice(0, 3)));
  // c waits, because a and b take up both transform slots.
  expect(running).toHaveLength(2);
  await act(async () => running[0].reject({ code: 'QD-file-002', message: 'too large' }));
  await act(async () => running[1].resolve(textFile('small b')));
  expect(statuses()).toBe('failed uploading processing');
  expect(result.current.files[0].error).toEqual({ code: 'QD-file-002', message: 'too large' });
  // The entry now carries the smaller file that gets sent, and still keeps the one that was
  // chosen.
  expect(result.current.files[1]).toMatchObject({ file: { name: 'small b' }, originalFile: FILES[1] });

  act(() => result.current.retryFile(idOf('a')));
  act(() => result.current.cancelFile(idOf('c')));
  // c was cancelled while its transform ran, so this result is dropped and c is never sent.
  await act(async () => running[2].resolve(FILES[2]));
  // The second a shows that a retry after a failed transform begins with the transform, not with
  // the upload.
  expect(running.map(({ file }) => file.name)).toEqual(['a', 'b', 'c', 'a']);
  await act(async () => running[3].resolve(FILES[0]));
  expect(statuses()).toBe('uploading uploading canceled');
  expect(calls.map(({ file }) => file.name)).toEqual(['small b', 'a']);
});

test('the operations stay the same functions and use the latest options', async () => {
  const { result, rerender } = manage();
  // Takes out the values that change with the list, so that only the functions are left to
  // compare.
  const { files: _files, overallProgress, isUploading, isProcessing, ...operations } = result.current;
  const late = handAdapter();
  rerender({ adapter: late.adapter });
  expect(result.current).toMatchObject(operations);
  // Calls a function from the first render; the file must still reach the adapter given in the
  // second.
  act(() => operations.addFiles([FILES[0]]));
  expect(late.calls).toHaveLength(1);
});

test('a caller may hold the list; a change that it does not give back is lost', () => {
  const { adapter } = handAdapter();
  const onFilesChange = jest.fn();
  const { result, rerender } = renderHook(() => {
    const [files, setFiles] = useState<FileEntry[]>([]);
    const keep = (next: FileEntry[]) => {
      onFilesChange(next);
      // Plays a caller that refuses changes: a list of three or more is reported but not stored.
      if (next.length < 3) setFiles(next);
    };
    return useFileUpload({ adapter, files, onFilesChange: keep, autoUpload: false });
  });
  act(() => result.current.addFiles(FILES.slice(0, 2)));
  expect(result.current.files.map(({ status }) => status)).toEqual(['queued', 'queued']);
  act(() => result.current.addFiles(FILES.slice(2, 3)));
  rerender({});
  // Had the hook kept the refused third file to itself, this would leave b and c instead of b
  // alone.
  act(() => result.current.removeFile(result.current.files[0].id));
  expect(result.current.files.map(({ file }) => file.name)).toEqual(['b']);
});

describe('at the end', () => {
  const images = [1, 2, 3].map(number => new File(['x'], `${number}.png`, { type: 'image/png' }));
  // Holds the preview URLs that were made and not yet revoked. The first test has to leave it
  // empty, as the numbering starts again at 1 for the second.
  const openPreviews = new Set<string>();

  beforeEach(() => {
    let made = 0;
    jest.spyOn(URL, 'createObjectURL').mockImplementation(() => {
      made += 1;
      openPreviews.add(`blob:${made}`);
      return `blob:${made}`;
    });
    jest.spyOn(URL, 'revokeObjectURL').mockImplementation(url => void openPreviews.delete(url));
  });
  afterEach(() => jest.restoreAllMocks());

  test('running uploads stop, nothing starts, and every preview is revoked', async () => {
    const { result, calls, unmount } = manage({ concurrency: 1, transform: () => images[0] });
    await act(async () => result.current.addFiles(images));
    expect(openPreviews.size).toBe(3);
    act(() => result.current.replaceFile(result.current.files[1].id, images[1]));
    act(() => result.current.removeFile(result.current.files[2].id));
    // The replacement revokes one preview and makes another; the removal revokes one more, so two
    // of three remain.
    expect(openPreviews.size).toBe(2);

    unmount();
    // Files added after the unmount must neither start an upload nor leave a preview open. The one
    // aborted call is the upload that was running before.
    await act(async () => result.current.addFiles(images));
    expect(calls.map(({ signal }) => signal.aborted)).toEqual([true]);
    expect(openPreviews.size).toBe(0);
  });

  test('a component that React mounts again continues, and reports each change once', async () => {
    const { adapter, calls } = handAdapter();
    const onFilesChange = jest.fn();
    // StrictMode runs the effects, cleans them up and runs them again, so files are added both
    // before and after a simulated unmount.
    const { result } = renderHook(
      () => {
        const upload = useFileUpload({ adapter, onFilesChange });
        const { addFiles, clear } = upload;
        useEffect(() => {
          addFiles(images.slice(0, 1));
        }, [addFiles, clear]);
        return upload;
      },
      { wrapper: StrictMode },
    );
    await act(async () => {});
    // Doesn't assume how many entries survive the second mount, only that each one has exactly one
    // live upload.
    const running = calls.filter(({ signal }) => !signal.aborted);
    expect(running).toHaveLength(result.current.files.length);
    expect(openPreviews).toEqual(new Set(result.current.files.map(({ previewUrl }) => previewUrl)));

    // Forgets the changes made during mounting, so that only the completion is counted.
    onFilesChange.mockClear();
    await running[0].succeed();
    expect(onFilesChange).toHaveBeenCalledTimes(1);
    expect(result.current.files[0].status).toBe('completed');
  });
});
