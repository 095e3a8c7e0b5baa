import type { UploadFile, UploadResult } from '../entries/fileEntry';

export interface UploadCallOptions {
  /** Fires when the upload is no longer wanted: the adapter stops and fails. */
  signal: AbortSignal;
  chunkSize?: number;
  metadata?: unknown;
  onProgress(sentBytes: number, totalBytes: number): void;
}

/** Brings one file to a server. A call settles once, and tells of every failure by failing. */
export interface UploadAdapter {
  upload(file: UploadFile, options: UploadCallOptions): Promise<UploadResult>;
}

export function uploadAborted(): Error {
  const failure = new Error('Upload aborted.');
  failure.name = 'AbortError';
  return failure;
}

/** The body of a server's answer: what its JSON says, else its text; nothing for an empty body. */
export function readAnswer(body: string): unknown {
  if (body === '') return undefined;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}
