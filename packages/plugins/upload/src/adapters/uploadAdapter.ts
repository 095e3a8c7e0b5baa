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

/**
 * One call of an adapter: `begin` starts the upload and gives back how to stop it. A signal that fired before
 * starts nothing, and one that fires after the upload settled finds nobody listening.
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

/** The body of a server's answer: what its JSON says, else its text; nothing for an empty body. */
export function readAnswer(body: string): unknown {
  if (body === '') return undefined;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}
