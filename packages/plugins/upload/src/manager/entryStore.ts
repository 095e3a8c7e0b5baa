import { fromFileEntryMap, toFileEntryMap, transitionEntry, type FileEntryMap } from '../entries/entryMap';
import type { FileEntry, FileEntryStatus } from '../entries/fileEntry';
import { createPreviewUrl, revokePreviewUrl } from '../files/preview';
import type { FileUploadOptions } from './options';

/** The latest entries and options. Every step builds on them, however far React's own copy is behind. */
export class EntryStore {
  /** From then on nothing may start. */
  ended = false;

  constructor(
    public entries: FileEntry[],
    public options: FileUploadOptions,
    private readonly publish: (entries: FileEntry[]) => void,
  ) {}

  find(id: string): FileEntry | undefined {
    return this.entries.find(entry => entry.id === id);
  }

  commit(step: (entries: FileEntryMap) => FileEntryMap): void {
    this.entries = fromFileEntryMap(step(toFileEntryMap(this.entries)));
    this.publish(this.entries);
  }

  move(id: string, status: FileEntryStatus, patch?: Partial<FileEntry>): void {
    this.commit(entries => transitionEntry(entries, id, status, patch));
  }

  /** The entry with a preview of its present file, in place of the one that it had. */
  withPreview({ previewUrl: oldUrl, ...entry }: FileEntry): FileEntry {
    revokePreviewUrl(oldUrl);
    const previewUrl = this.options.generatePreview === false ? undefined : createPreviewUrl(entry.file);
    return previewUrl ? { ...entry, previewUrl } : entry;
  }
}
