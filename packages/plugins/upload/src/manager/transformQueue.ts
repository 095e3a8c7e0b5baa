/*
 * Takes accepted files through the caller's optional transform before they are uploaded. An entry
 * is marked as processing and waits in a map until a slot is free; its transform then runs, and
 * the result goes to the upload queue or marks the entry as failed. The entry may be removed or
 * changed during any wait, so each later step looks it up in the store again and drops work that
 * is no longer wanted.
 */
import { addEntries, clearEntryError, transitionEntry } from '../entries/entryMap';
import type { UploadFile } from '../entries/fileEntry';
import { toTransformErrorInfo } from '../files/fileErrors';
import type { EntryStore } from './entryStore';
import type { FileUploadOptions } from './options';
import { outcomeOf } from './outcome';
import { RunningWork } from './runningWork';
import type { UploadQueue } from './uploadQueue';

type Transform = NonNullable<FileUploadOptions['transform']>;

/** Runs the transforms of accepted files, a few at a time, and passes the results to the upload queue. */
export class TransformQueue {
  private readonly transforms = new RunningWork();
  private readonly pending = new Map<string, UploadFile>();
  /**
   * Outlives the run, so that a later retry knows whether to repeat the transform or just the
   * upload.
   */
  private readonly failedIds = new Set<string>();

  constructor(
    private readonly store: EntryStore,
    private readonly uploadQueue: UploadQueue,
  ) {}

  get unfinishedIds(): string[] {
    return [...this.transforms.ids, ...this.pending.keys()];
  }

  /** Whether the entry's last failure came from its transform. */
  hasFailed(id: string): boolean {
    return this.failedIds.has(id);
  }

  add(id: string, file: UploadFile): void {
    if (!this.store.options.transform) {
      this.uploadQueue.lineUp(id);
      return;
    }
    // An older run for the same entry must not deliver its result after this one.
    this.transforms.stop(id);
    this.failedIds.delete(id);
    this.store.commit(entries => transitionEntry(clearEntryError(entries, id), id, 'processing'));
    this.pending.set(id, file);
    this.pump();
  }

  pump(): void {
    const { transform, transformConcurrency = 2 } = this.store.options;
    // A limit of 0 would leave the queue stuck, so at least one transform may run.
    const limit = Math.max(1, transformConcurrency);
    while (!this.store.ended && this.transforms.count < limit) {
      const [next] = this.pending;
      // A `Map` keeps insertion order, so the entry that has waited longest comes first.
      if (!next) return;
      const [id, file] = next;
      this.pending.delete(id);
      if (this.store.find(id)?.status !== 'processing') continue;
      // `run` registers its handle before its first `await`, so the loop's next check already
      // counts it. If the option was taken away meanwhile, the file goes on unchanged.
      if (transform) void this.run(transform, id, file);
      else this.uploadQueue.lineUp(id);
    }
  }

  cancel(id: string): void {
    this.transforms.stop(id);
    this.pending.delete(id);
    this.failedIds.delete(id);
  }

  /** Stops all transforms. Those that failed before can still be retried. */
  stopAll(): void {
    this.transforms.stopAll();
    this.pending.clear();
  }

  private async run(transform: Transform, id: string, file: UploadFile): Promise<void> {
    const handle = this.transforms.begin(id);
    const outcome = await outcomeOf(() => transform(file, { signal: handle.signal }));
    if (!this.transforms.finish(id, handle)) return;
    this.pump();
    if (outcome.succeeded) this.accept(id, file, outcome.value);
    else this.fail(id, outcome.failure);
  }

  private accept(id: string, file: UploadFile, transformed: UploadFile): void {
    const entry = this.store.find(id);
    if (entry?.status !== 'processing') return;
    if (transformed !== file) {
      // Keeps the input file, so that a retry of the transform doesn't start from its own output.
      const renewed = this.store.withPreview({ ...entry, file: transformed, originalFile: file });
      this.store.commit(entries => addEntries(entries, [renewed]));
    }
    this.uploadQueue.lineUp(id);
  }

  private fail(id: string, failure: unknown): void {
    // Noted before the move, so that `hasFailed` is already right when the new list is published.
    this.failedIds.add(id);
    this.store.move(id, 'failed', { error: toTransformErrorInfo(failure) });
    // Looked up again, because the callback should get the entry with its new status and error.
    const entry = this.store.find(id);
    if (entry) this.store.options.onTransformError?.(entry, failure);
  }
}
