/*
 * Plays an upload with a timer: each tick reports an equal share of the size, and the last one
 * fails or succeeds. An abort clears the timer, and `untilAborted` rejects the promise.
 */
import type { UploadFile } from '../entries/fileEntry';
import { untilAborted, type UploadAdapter } from './uploadAdapter';

export interface MockUploadAdapterOptions {
  durationMs?: number;
  steps?: number;
  shouldFail?(file: UploadFile): boolean;
}

/** Simulates an upload in steps, without a server. */
export function createMockUploadAdapter(options: MockUploadAdapterOptions = {}): UploadAdapter {
  const { durationMs = 1500, steps = 10, shouldFail } = options;

  return {
    upload: (file, { signal, onProgress }) =>
      untilAborted(signal, (succeed, fail) => {
        const { name, size } = file;
        let step = 0;

        const timer = setInterval(() => {
          step += 1;
          // By default, a tick comes every 150 ms. A file of 1000 bytes reports 100 to 900 in nine
          // ticks, and the tenth settles it.
          if (step < steps) {
            onProgress(Math.round((size * step) / steps), size);
            return;
          }
          clearInterval(timer);
          if (shouldFail?.(file) === true) {
            fail(new Error(`Mock upload failed for "${name}".`));
            return;
          }
          onProgress(size, size);
          succeed({ data: { name, size } });
        }, durationMs / steps);
        return () => clearInterval(timer);
      }),
  };
}
