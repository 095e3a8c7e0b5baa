import type { UploadAdapter } from '../adapters/uploadAdapter';
import type { FileEntry, FileError, UploadFile } from '../entries/fileEntry';
import type { Concurrency } from '../entries/queue';
import type { FileInput } from '../files/fileSources';
import type { FileRules, FileValidationResult } from '../files/validation';
import type { AggregateProgress } from '../progress/progress';

export interface FileUploadOptions extends FileRules {
  adapter: UploadAdapter;
  /** The list, when the caller holds it: every list that `onFilesChange` reports comes back here. */
  files?: FileEntry[];
  defaultFiles?: FileEntry[];
  /** The most entries that the list may hold, whatever their status. */
  maxFiles?: number;
  /** Takes what still fits of too large a batch; without it the batch is refused whole. */
  maxFilesOverflow?: 'accept-until-limit';
  allowDuplicates?: boolean;
  validate?(file: UploadFile): FileValidationResult | Promise<FileValidationResult>;
  /** Makes the file to upload of the file that was added. */
  transform?(file: UploadFile, context: { signal: AbortSignal }): UploadFile | Promise<UploadFile>;
  transformConcurrency?: number;
  generatePreview?: boolean;
  /** When false, accepted files wait for `startUpload` or `startAll`. */
  autoUpload?: boolean;
  concurrency?: Concurrency;
  maxRetries?: number;
  /** Handed to the adapter, as is `metadata`. */
  chunkSize?: number;
  metadata?: unknown;

  onFilesChange?(files: FileEntry[]): void;
  onValidationError?(file: UploadFile, errors: FileError[]): void;
  onTransformError?(entry: FileEntry, failure: unknown): void;
  onBeforeUpload?(file: UploadFile): void;
  onUploadProgress?(entry: FileEntry): void;
  onUploadSuccess?(entry: FileEntry): void;
  onUploadError?(entry: FileEntry, error: FileError): void;
  /** Gets the entry as it was before the retry. */
  onRetry?(entry: FileEntry): void;
  onRemove?(entry: FileEntry): void;
  onReplace?(oldEntry: FileEntry, newEntry: FileEntry): void;
  /** Gets the entry as it was before the cancel. */
  onCancel?(entry: FileEntry): void;
}

/** What a caller does with the list. The operations stay the same functions for the manager's whole life. */
export interface FileUploadOperations {
  addFiles(input: FileInput): void;
  removeFile(id: string): void;
  replaceFile(id: string, file: UploadFile): void;
  /** Starts a waiting upload at once, whether a slot is free or not. */
  startUpload(id: string): void;
  startAll(): void;
  retryFile(id: string): void;
  retryAll(): void;
  pauseFile(id: string): void;
  resumeFile(id: string): void;
  cancelFile(id: string): void;
  cancelAll(): void;
  clear(): void;
  clearCompleted(): void;
}

export interface FileUploadControls extends FileUploadOperations {
  files: FileEntry[];
  overallProgress: AggregateProgress;
  isUploading: boolean;
  isProcessing: boolean;
}
