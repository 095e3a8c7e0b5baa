import type { UploadFile, UploadResult } from '../entries/fileEntry';

export interface UploadCallOptions {
  /** When it is aborted, the adapter stops, and the upload fails. */
  signal: AbortSignal;
  chunkSize?: number;
  metadata?: unknown;
  onProgress(sentBytes: number, totalBytes: number): void;
}

/** Uploads one file to a server. Every failure rejects the promise. */
export interface UploadAdapter {
  upload(file: UploadFile, options: UploadCallOptions): Promise<UploadResult>;
}

export function uploadAborted(): Error {
  const failure = new Error('Upload aborted.');
  failure.name = 'AbortError';
  return failure;
}

/**
 * Runs one upload. `begin` starts it, and returns a function that stops it. If the signal was aborted before, nothing
 * starts. An abort after the end has no effect.
 */
export async function untilAborted(
  signal: AbortSignal,
  begin: (succeed: (result: UploadResult) => void, fail: (failure: Error) => void) => () => void,
): Promise<UploadResult> {
  if (signal.aborted) throw uploadAborted();
  let onAbort = () => {};
  try {
    return await new Promise<UploadResult>((succeed, fail) => {
      const stop = begin(succeed, fail);
      onAbort = () => {
        stop();
        fail(uploadAborted());
      };
      signal.addEventListener('abort', onAbort);
    });
  } finally {
    signal.removeEventListener('abort', onAbort);
  }
}

/** The server's answer as parsed JSON, or as text if it isn't JSON; undefined if it is empty. */
export function readAnswer(body: string): unknown {
  if (body === '') return undefined;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}
