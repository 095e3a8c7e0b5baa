import { Upload } from 'tus-js-client';

import type { UploadFile } from '../entries/fileEntry';
import type { TusStore } from './tusStore';
import { readAnswer, untilAborted, uploadAborted, type UploadAdapter } from './uploadAdapter';

export interface TusUploadAdapterOptions {
  /** The address at which the server creates new uploads. */
  endpoint: string;
  headers?: Record<string, string>;
  /** The pauses before new attempts after a broken connection, in milliseconds. */
  retryDelays?: number[];
  /** Lets an upload continue after the app was closed. Without a store, it only continues after a pause or retry. */
  store?: TusStore;
}

/** Uploads over the tus protocol: after a pause or a broken connection, a file continues where it stopped. */
export function createTusUploadAdapter(options: TusUploadAdapterOptions): UploadAdapter {
  const { store, ...connection } = options;
  const interrupted = new WeakMap<UploadFile, string>();
  const takenUrls = new Set<string | null>();

  /** The store can't tell two copies of a file apart, so an address that was used here is never used for another. */
  async function pickUpStored(upload: Upload): Promise<void> {
    const stored = store ? await upload.findPreviousUploads() : [];
    const previous = stored.find(({ uploadUrl }) =>
      upload.url ? uploadUrl === upload.url : uploadUrl && !takenUrls.has(uploadUrl),
    );
    if (!previous) return;
    upload.resumeFromPreviousUpload(previous);
    takenUrls.add(upload.url);
  }

  return {
    upload: (file, { signal, chunkSize, metadata, onProgress }) =>
      untilAborted(signal, (succeed, fail) => {
        const breakOff = (failure: Error) => {
          if (upload.url) interrupted.set(file, upload.url);
          fail(failure);
        };
        const upload = new Upload(file as File, {
          ...connection,
          ...(chunkSize !== undefined && { chunkSize }),
          ...(store && { urlStorage: store }),
          storeFingerprintForResuming: store !== undefined,
          removeFingerprintOnSuccess: true,
          metadata: { filename: file.name, filetype: file.type, ...textFields(metadata) },
          // The library ignores an abort before its first request.
          onBeforeRequest: () => {
            if (!signal.aborted) return;
            void upload.abort();
            throw uploadAborted();
          },
          onUploadUrlAvailable: () => takenUrls.add(upload.url),
          onProgress,
          onSuccess: ({ lastResponse }) =>
            succeed({ data: readAnswer(lastResponse.getBody()), url: upload.url ?? undefined }),
          onError: breakOff,
        });
        upload.url = interrupted.get(file) ?? null;
        interrupted.delete(file);

        pickUpStored(upload).then(() => upload.start(), breakOff);
        return () => {
          void upload.abort();
          breakOff(uploadAborted());
        };
      }),
  };
}

function textFields(metadata: unknown): Record<string, string> {
  const fields = typeof metadata === 'object' ? Object.entries(metadata ?? {}) : [];
  return Object.fromEntries(fields.map(([name, value]) => [name, String(value)]));
}
