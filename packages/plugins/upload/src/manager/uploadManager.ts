/*
 * Coordinates the whole life of a list of files: it admits new files, runs the caller's
 * validation, and hands entries to the transform queue, which passes them to the upload queue. All
 * parts share one store with the current entries and options, and running tasks are tracked by
 * entry id so that a removal, replacement or cancel can make their results void. `end` interrupts
 * everything and remembers what was running, and `revive` picks that up again. Changes to the list
 * go through commits on the store, except when the caller supplies the list.
 */
import {
  addEntries,
  clearEntryError,
  patchEntry,
  removeEntriesByStatus,
  removeEntry,
  transitionEntry,
} from '../entries/entryMap';
import {
  createFileEntry,
  nextFileEntryId,
  type FileEntry,
  type FileEntryStatus,
  type FileError,
  type UploadFile,
} from '../entries/fileEntry';
import { duplicateError } from '../files/fileErrors';
import { filesFromFileList, type FileInput } from '../files/fileSources';
import { revokePreviewUrl } from '../files/preview';
import { isDuplicateFile, runAsyncValidation, validateFile, validateFileCount } from '../files/validation';
import { EntryStore } from './entryStore';
import type { FileUploadOperations, FileUploadOptions } from './options';
import { RunningWork } from './runningWork';
import { TransformQueue } from './transformQueue';
import { UploadQueue } from './uploadQueue';

const CANCELLABLE_STATUSES: readonly FileEntryStatus[] = [
  'processing',
  'queued',
  'waiting',
  'uploading',
  'paused',
  'retrying',
  'failed',
];
const FINISHED_STATUSES: readonly FileEntryStatus[] = ['completed', 'canceled'];

/** Carries out the caller's operations on the list, and passes each added file to the queues. */
export class UploadManager {
  /**
   * Arrow functions keep their `this`, so a caller may take single operations out of the object
   * and pass them on.
   */
  readonly operations: FileUploadOperations = {
    addFiles: input => this.addFiles(input),
    removeFile: id => this.removeFile(id),
    replaceFile: (id, file) => this.replaceFile(id, file),
    startUpload: id => this.startFrom('queued', id),
    startAll: () => this.uploadQueue.pump(),
    retryFile: id => this.retryFile(id),
    retryAll: () => this.store.entries.forEach(({ id }) => this.retryFile(id)),
    pauseFile: id => this.pauseFile(id),
    resumeFile: id => this.startFrom('paused', id),
    cancelFile: id => this.cancel(this.store.entries.filter(entry => entry.id === id)),
    cancelAll: () => this.cancel(this.store.entries),
    clear: () => this.clear(),
    clearCompleted: () => this.clearCompleted(),
  };

  private readonly store: EntryStore;
  private readonly uploadQueue: UploadQueue;
  private readonly transformQueue: TransformQueue;
  /**
   * Validators get no abort signal, so stopping a check doesn't interrupt it but just makes its
   * verdict void.
   */
  private readonly checks = new RunningWork();
  /**
   * Filled by `end` and read by `revive`.
   */
  private interruptedIds: string[] = [];

  constructor(entries: FileEntry[], options: FileUploadOptions, publish: (entries: FileEntry[]) => void) {
    this.store = new EntryStore(entries, options, publish);
    this.uploadQueue = new UploadQueue(this.store);
    this.transformQueue = new TransformQueue(this.store, this.uploadQueue);
  }

  /** Takes the latest options. If the caller owns the list, it replaces the manager's own. */
  follow(options: FileUploadOptions): void {
    this.store.options = options;
    // Entries that the caller left out are gone from here on, which is one reason why asynchronous
    // steps look up their entry again by id.
    if (options.files) this.store.entries = options.files;
  }

  end(): void {
    // Has to be collected first, because `stopAll` empties these lists.
    this.interruptedIds = [
      ...this.checks.ids,
      ...this.transformQueue.unfinishedIds,
      ...this.uploadQueue.uploads.ids,
    ];
    // Set before the tasks are stopped, so that no waiting transform moves up into a slot that
    // becomes free.
    this.store.ended = true;
    this.stopAll();
  }

  /** Undoes `end`, since React may mount a component again: renews the previews, and restarts the interrupted work. */
  revive(): void {
    if (!this.store.ended) return;
    // Has to be reset before the work restarts, since the transform queue starts nothing while the
    // store has ended.
    this.store.ended = false;
    // `end` revoked these addresses, so they no longer show anything, although the entries still
    // hold them.
    const previewed = this.store.entries.filter(entry => entry.previewUrl);
    if (previewed.length > 0) {
      const renewed = previewed.map(entry => this.store.withPreview(entry));
      this.store.commit(entries => addEntries(entries, renewed));
    }
    this.interruptedIds.forEach(id => this.takeUpAgain(id));
  }

  /**
   * The status tells at which stage the entry was interrupted: its check, its transform or its
   * upload. The status is read from the entry as found at the start, so just one branch applies
   * even if the first call moves it on. An entry that has since left the list is skipped.
   */
  private takeUpAgain(id: string): void {
    const entry = this.store.find(id);
    if (entry?.status === 'idle') void this.enqueue(id);
    if (entry?.status === 'processing') this.transformQueue.add(id, entry.file);
    if (entry?.status === 'uploading') void this.uploadQueue.send(entry);
  }

  private addFiles(input: FileInput): void {
    if (this.store.ended) return;
    // The limit comes first, so files that don't fit are reported for that alone and get no entry.
    const files = this.withinLimit(filesFromFileList(input));
    if (files.length === 0) return;

    // Grows with each accepted file, so copies within one batch are found too: if duplicates are
    // refused and a batch holds the same file twice, the first is accepted and the second refused.
    const known = this.store.entries.map(entry => entry.file);
    const checked = files.map(file => {
      const entry = createFileEntry(file, nextFileEntryId());
      const errors = this.refusalsOf(file, known);
      if (errors.length === 0) {
        known.push(file);
        return entry;
      }
      this.store.options.onValidationError?.(file, errors);
      // The callback gets all errors, but the entry shows just the first. A refused file still
      // takes a place in the list.
      return { ...entry, status: 'failed' as const, error: errors[0] };
    });

    const added = checked.map(entry => (entry.status === 'failed' ? entry : this.store.withPreview(entry)));
    // One commit for the batch, so the list is published once and not per file.
    this.store.commit(entries => addEntries(entries, added));
    // Refused entries are in this loop too, but `enqueue` leaves alone what isn't idle.
    for (const { id } of added) void this.enqueue(id);
  }

  /** The files of a batch that still fit into the list. The others are reported. */
  private withinLimit(files: UploadFile[]): UploadFile[] {
    const { maxFiles, maxFilesOverflow, onValidationError } = this.store.options;
    const held = this.store.entries.length;
    const count = validateFileCount(held, files.length, maxFiles);
    if (count.valid) return files;

    // With a maximum of 5, 3 entries held and a batch of 4, there is room for 2: the first two
    // files go on and the last two are reported. Without the option the room is 0, so the whole
    // batch is reported. The lower bound of 0 matters when the list is already over its limit, as
    // a negative number would make `slice` count from the end.
    const room = maxFilesOverflow === 'accept-until-limit' ? Math.max(0, (maxFiles ?? 0) - held) : 0;
    files.slice(room).forEach(file => onValidationError?.(file, count.errors));
    return files.slice(0, room);
  }

  private refusalsOf(file: UploadFile, known: readonly UploadFile[]): FileError[] {
    const { options } = this.store;
    const verdict = validateFile(file, options);
    // Duplicates are refused just for an explicit false; leaving the option out allows them.
    const isRefusedCopy = options.allowDuplicates === false && isDuplicateFile(file, known);
    return [...(verdict.valid ? [] : verdict.errors), ...(isRefusedCopy ? [duplicateError(file)] : [])];
  }

  /** Runs the caller's validation on a new entry, if there is one, and then passes the entry to the transforms. */
  private async enqueue(id: string): Promise<void> {
    const entry = this.store.find(id);
    if (entry?.status !== 'idle') return;
    const { validate } = this.store.options;
    if (validate) {
      const check = this.checks.begin(id);
      // Wrapping the one function in a list reuses the handling of validators that throw or give
      // no proper verdict.
      const verdict = await runAsyncValidation(entry.file, [file => validate(file)]);
      // The entry was removed or replaced, or the manager ended, while the validation ran, so the
      // verdict no longer matters.
      if (!this.checks.finish(id, check)) return;
      if (!verdict.valid) {
        const [error] = verdict.errors;
        this.store.options.onValidationError?.(entry.file, verdict.errors);
        // A validator may refuse with an empty list; the entry then fails without an error of its
        // own.
        this.store.move(id, 'failed', error && { error });
        return;
      }
    }
    this.transformQueue.add(id, entry.file);
  }

  private removeFile(id: string): void {
    const entry = this.store.find(id);
    if (!entry) return;
    // Tasks are stopped before the entry goes, so none of them can still report on it.
    this.stop(id);
    revokePreviewUrl(entry.previewUrl);
    this.store.commit(entries => removeEntry(entries, id));
    this.store.options.onRemove?.(entry);
    // The removed entry may have held a slot that others wait for.
    this.pump();
  }

  private replaceFile(id: string, file: UploadFile): void {
    const oldEntry = this.store.find(id);
    if (!oldEntry || this.store.ended) return;
    this.stop(id);
    revokePreviewUrl(oldEntry.previewUrl);
    // The new entry keeps the id but starts afresh, so it goes through validation and transform
    // like an added file.
    const newEntry = this.store.withPreview(createFileEntry(file, id));
    this.store.commit(entries => addEntries(entries, [newEntry]));
    this.store.options.onReplace?.(oldEntry, newEntry);
    void this.enqueue(id);
    // With a validation, `enqueue` returns before the new file reaches the transforms, so a slot
    // freed by the old one is offered to other entries now.
    this.transformQueue.pump();
  }

  private startFrom(status: FileEntryStatus, id: string): void {
    // The status check makes the call harmless for entries in another state, such as a second
    // click on resume.
    if (this.store.find(id)?.status === status) this.uploadQueue.start(id);
  }

  private pauseFile(id: string): void {
    if (this.store.find(id)?.status !== 'uploading') return;
    // The status changes before the abort, so whatever reacts to the abort already finds the entry
    // paused.
    this.store.move(id, 'paused');
    this.uploadQueue.uploads.stop(id);
  }

  private retryFile(id: string): void {
    const entry = this.store.find(id);
    const { maxRetries = Infinity, transform, onRetry } = this.store.options;
    // With a maximum of 3, an entry with a count of 2 may be retried once more, and one with 3 may
    // not.
    if (entry?.status !== 'failed' || entry.retryCount >= maxRetries) return;

    const retryCount = entry.retryCount + 1;
    // If the transform had succeeded, its result is kept and just the upload is repeated.
    if (transform && this.transformQueue.hasFailed(id)) {
      // Patches the count alone, because `add` clears the error and changes the status itself.
      this.store.commit(entries => patchEntry(entries, id, { retryCount }));
      onRetry?.(entry);
      this.transformQueue.add(id, entry.originalFile ?? entry.file);
      return;
    }
    // The upload counts from zero again, so the progress of the failed attempt must not remain.
    const fresh = { progress: 0, uploadedBytes: 0, retryCount };
    this.store.commit(entries => transitionEntry(clearEntryError(entries, id), id, 'retrying', fresh));
    onRetry?.(entry);
    this.uploadQueue.pump();
  }

  /** Cancels all of them before it frees a slot, so that none of them starts to upload meanwhile. */
  private cancel(candidates: readonly FileEntry[]): void {
    const canceled = candidates.filter(({ status }) => CANCELLABLE_STATUSES.includes(status));
    if (canceled.length === 0) return;
    // All moves are folded into one commit, so the list is published once with all of them
    // canceled.
    this.store.commit(entries =>
      canceled.reduce((rest, { id }) => transitionEntry(rest, id, 'canceled'), entries),
    );
    canceled.forEach(({ id }) => this.stop(id));
    // These are the entries from before the commit, with their old status.
    canceled.forEach(entry => this.store.options.onCancel?.(entry));
    this.pump();
  }

  private clear(): void {
    // Has to come before the list is emptied, since it takes the preview addresses to revoke from
    // the entries.
    this.stopAll();
    this.store.commit(() => new Map());
  }

  private clearCompleted(): void {
    // Revoked while the entries are still in the list, because their addresses can't be found
    // afterwards.
    this.store.entries
      .filter(({ status }) => FINISHED_STATUSES.includes(status))
      .forEach(({ previewUrl }) => revokePreviewUrl(previewUrl));
    this.store.commit(entries => removeEntriesByStatus(entries, FINISHED_STATUSES));
  }

  /**
   * Covers each stage, so callers needn't know where the entry is. Stopping an id that a stage
   * doesn't hold does nothing.
   */
  private stop(id: string): void {
    this.checks.stop(id);
    this.transformQueue.cancel(id);
    this.uploadQueue.uploads.stop(id);
  }

  private stopAll(): void {
    this.checks.stopAll();
    this.transformQueue.stopAll();
    this.uploadQueue.uploads.stopAll();
    // Just the addresses are revoked. The entries keep theirs, which is how `revive` knows which
    // previews to renew.
    this.store.entries.forEach(({ previewUrl }) => revokePreviewUrl(previewUrl));
  }

  private pump(): void {
    this.transformQueue.pump();
    this.uploadQueue.pump();
  }
}
