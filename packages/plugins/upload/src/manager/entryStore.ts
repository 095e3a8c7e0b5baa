import { fromFileEntryMap, toFileEntryMap, transitionEntry, type FileEntryMap } from '../entries/entryMap';
import type { FileEntry, FileEntryStatus } from '../entries/fileEntry';
import { createPreviewUrl, revokePreviewUrl } from '../files/preview';
import type { FileUploadOptions } from './options';

/** The latest entries and options. Every step uses these, because React's own copy may be older. */
export class EntryStore {
  /** Once true, nothing may start. */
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

  /** Replaces the entry's preview with one of its current file. */
  withPreview({ previewUrl: oldUrl, ...entry }: FileEntry): FileEntry {
    revokePreviewUrl(oldUrl);
    const previewUrl = this.options.generatePreview === false ? undefined : createPreviewUrl(entry.file);
    return previewUrl ? { ...entry, previewUrl } : entry;
  }
}
