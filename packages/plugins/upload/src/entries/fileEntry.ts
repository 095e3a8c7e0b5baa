/** A browser's `File`, or the record that a phone's picker returns, with the address of the content. */
export interface UploadFile {
  readonly name: string;
  readonly size: number;
  readonly type: string;
  readonly uri?: string;
  readonly webkitRelativePath?: string;
}

export interface FileError {
  code: string;
  /** English, for developers and logs. */
  message: string;
}

export interface UploadResult {
  /** The server's answer, as the adapter read it. */
  data?: unknown;
  /** The address of the uploaded file. */
  url?: string;
}

export type FileEntryStatus =
  | 'idle'
  | 'processing'
  | 'queued'
  | 'waiting'
  | 'uploading'
  | 'paused'
  | 'retrying'
  | 'failed'
  | 'completed'
  | 'canceled';

export interface FileEntry {
  id: string;
  file: UploadFile;
  status: FileEntryStatus;
  /** Percent of the current upload. */
  progress: number;
  uploadedBytes: number;
  /** Bytes per second; null while it can't be measured. */
  speed: number | null;
  retryCount: number;
  previewUrl?: string;
  error?: FileError;
  result?: UploadResult;
  /** The file that was added, if a transform has replaced it. */
  originalFile?: UploadFile;
}

export function createFileEntry(file: UploadFile, id: string): FileEntry {
  return { id, file, status: 'idle', progress: 0, uploadedBytes: 0, speed: null, retryCount: 0 };
}

let lastEntryNumber = 0;

/** An id that is unique in the running app, across all managers. */
export function nextFileEntryId(): string {
  lastEntryNumber += 1;
  return `file-${Date.now().toString(36)}-${lastEntryNumber}`;
}
