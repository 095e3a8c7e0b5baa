import type { UploadAdapter } from '../adapters/uploadAdapter';
import type { FileEntry, FileError, UploadFile } from '../entries/fileEntry';
import type { Concurrency } from '../entries/queue';
import type { FileInput } from '../files/fileSources';
import type { FileRules, FileValidationResult } from '../files/validation';
import type { AggregateProgress } from '../progress/progress';

export interface FileUploadOptions extends FileRules {
  adapter: UploadAdapter;
  /** The list, if the caller owns it. The caller has to pass back every list that `onFilesChange` reports. */
  files?: FileEntry[];
  defaultFiles?: FileEntry[];
  /** The maximum number of entries in the list, whatever their status. */
  maxFiles?: number;
  /** If a batch is too large, accepts the files that still fit. Without this option, all of them are refused. */
  maxFilesOverflow?: 'accept-until-limit';
  allowDuplicates?: boolean;
  validate?(file: UploadFile): FileValidationResult | Promise<FileValidationResult>;
  /** Returns the file to upload for an added file. */
  transform?(file: UploadFile, context: { signal: AbortSignal }): UploadFile | Promise<UploadFile>;
  transformConcurrency?: number;
  generatePreview?: boolean;
  /** If false, accepted files wait for `startUpload` or `startAll`. */
  autoUpload?: boolean;
  concurrency?: Concurrency;
  maxRetries?: number;
  /** Passed to the adapter, like `metadata`. */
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

/** The caller's operations on the list. They stay the same functions for the manager's whole life. */
export interface FileUploadOperations {
  addFiles(input: FileInput): void;
  removeFile(id: string): void;
  replaceFile(id: string, file: UploadFile): void;
  /** Starts a waiting upload at once, even if no slot is free. */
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
