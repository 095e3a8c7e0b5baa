/*
 * Starts queued uploads up to a concurrency limit, passes on their progress and records how each
 * one ends. Queueing an entry calls `pump`, and so does the end of each upload, so a freed slot is
 * filled again without a timer. An upload is known by its entry id together with the handle from
 * `begin`; reports and results whose handle is no longer current are dropped. The entries
 * themselves live in the shared store, so they are looked up by id again after each change.
 */
import { uploadAborted } from '../adapters/uploadAdapter';
import { canTransition, patchEntry } from '../entries/entryMap';
import type { FileEntry, UploadFile, UploadResult } from '../entries/fileEntry';
import { resolveConcurrencyLimit, selectNextToStart } from '../entries/queue';
import { uploadFailedError } from '../files/fileErrors';
import { computeSpeed, SPEED_SAMPLE_LIMIT, type ProgressSample } from '../progress/progress';
import type { EntryStore } from './entryStore';
import { outcomeOf, type Outcome } from './outcome';
import { RunningWork } from './runningWork';

/** Passes the waiting entries to the adapter, as many at a time as there are slots. */
export class UploadQueue {
  readonly uploads = new RunningWork();

  constructor(private readonly store: EntryStore) {}

  /** Adds an entry to the queue. If `autoUpload` is off, it waits there until the caller starts it. */
  lineUp(id: string): void {
    this.store.move(id, 'queued');
    if (this.store.options.autoUpload !== false) this.pump();
  }

  pump(): void {
    const { concurrency = 'parallel' } = this.store.options;
    const limit = resolveConcurrencyLimit(concurrency);
    // Callbacks may change the list while an upload starts, so the next entry is looked up each time.
    for (;;) {
      // Without this filter, an entry that is already in `uploads` could be picked again; `start`
      // would return at once and the loop would never end.
      const waiting = this.store.entries.filter(({ id }) => !this.uploads.has(id));
      const [next] = selectNextToStart(waiting, this.uploads.count, limit);
      if (!next || this.store.ended) return;
      this.start(next.id);
    }
  }

  start(id: string): void {
    const entry = this.store.find(id);
    if (!entry || !canTransition(entry.status, 'uploading') || this.uploads.has(id)) return;
    void this.send(entry);
  }

  async send({ id, file }: FileEntry): Promise<void> {
    if (this.store.ended) return;
    // Runs before the first `await`, so the slot counts as taken when `pump` looks for the next
    // entry.
    const handle = this.uploads.begin(id);
    const outcome = await outcomeOf(() => {
      this.store.move(id, 'uploading', { speed: null });
      // The callback may cancel this very entry, which is why `handToAdapter` checks the handle
      // again before the adapter gets the file.
      this.store.options.onBeforeUpload?.(file);
      return this.handToAdapter(id, file, handle);
    });
    try {
      if (this.uploads.finish(id, handle)) this.settle(id, file, outcome);
    } finally {
      // Runs even if a caller's callback throws in `settle`; otherwise the remaining entries would
      // keep waiting.
      this.pump();
    }
  }

  private handToAdapter(id: string, file: UploadFile, handle: AbortController): Promise<UploadResult> {
    if (!this.uploads.isCurrent(id, handle)) throw uploadAborted();
    const { adapter, chunkSize, metadata } = this.store.options;
    // Belongs to this one call, so a retry doesn't measure its speed against the bytes of an
    // earlier attempt.
    let samples: ProgressSample[] = [];

    return adapter.upload(file, {
      signal: handle.signal,
      ...(chunkSize !== undefined && { chunkSize }),
      ...(metadata !== undefined && { metadata }),
      onProgress: (sentBytes, totalBytes) => {
        if (!this.uploads.isCurrent(id, handle)) return;
        samples = withSample(samples, { bytes: sentBytes, timestampMs: Date.now() });
        // 50 of 200 bytes give a progress of 25, and a total of 0 gives 0 instead of a division by
        // zero.
        this.report(id, {
          uploadedBytes: sentBytes,
          progress: totalBytes > 0 ? Math.min(100, (sentBytes / totalBytes) * 100) : 0,
          speed: computeSpeed(samples),
        });
      },
    });
  }

  private report(id: string, measured: Partial<FileEntry>): void {
    if (this.store.find(id)?.status === 'uploading') {
      this.store.commit(entries => patchEntry(entries, id, measured));
    }
    // Looked up after the commit, so that the callback gets the entry with the new numbers.
    const entry = this.store.find(id);
    if (entry) this.store.options.onUploadProgress?.(entry);
  }

  private settle(id: string, file: UploadFile, outcome: Outcome<UploadResult>): void {
    if (outcome.succeeded) {
      const result = outcome.value;
      this.store.move(id, 'completed', { progress: 100, uploadedBytes: file.size, result });
      const entry = this.store.find(id);
      if (entry) this.store.options.onUploadSuccess?.(entry);
      return;
    }
    const error = uploadFailedError(outcome.failure);
    this.store.move(id, 'failed', { error });
    const entry = this.store.find(id);
    if (entry) this.store.options.onUploadError?.(entry, error);
  }
}

/** After a broken connection, an upload continues from fewer bytes, so its speed is measured anew. */
function withSample(samples: ProgressSample[], sample: ProgressSample): ProgressSample[] {
  const last = samples.at(-1);
  // After 6000 bytes, a report of 1000 leaves only that sample, and the speed is null until the
  // next one.
  if (last && sample.bytes < last.bytes) return [sample];
  return [...samples, sample].slice(-SPEED_SAMPLE_LIMIT);
}
