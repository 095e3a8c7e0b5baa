/*
 * Sends a file with `XMLHttpRequest`, which reports upload progress. `untilAborted` supplies the
 * promise; the request's events settle it, and an abort of the signal stops the request. An answer
 * with a status from 200 to 299 becomes the result, and everything else becomes an error.
 */
import type { UploadFile, UploadResult } from '../entries/fileEntry';
import { readAnswer, untilAborted, uploadAborted, type UploadAdapter } from './uploadAdapter';

export interface XhrUploadAdapterOptions {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  withCredentials?: boolean;
  /** The form field that holds the file. */
  fieldName?: string;
  /** Text fields that follow the file. */
  extraFields?: Record<string, string>;
}

/** Sends each file as one multipart form. */
export function createXhrUploadAdapter(options: XhrUploadAdapterOptions): UploadAdapter {
  const { url, method = 'POST', headers = {}, withCredentials = false } = options;

  return {
    upload: (file, { signal, onProgress }) =>
      untilAborted(signal, (succeed, fail) => {
        const request = new XMLHttpRequest();
        request.open(method, url);
        request.withCredentials = withCredentials;
        // Headers can only be set after `open`. A Content-Type among them would lack the boundary
        // that the request itself generates for the form.
        for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);

        request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
          if (lengthComputable) onProgress(loaded, total);
        };
        // Runs for every complete answer, including 413 or 500, so the status has to be checked
        // here.
        request.onload = () => {
          if (request.status >= 200 && request.status < 300) succeed(resultOf(request.responseText));
          else fail(new Error(`Upload failed with status ${request.status}.`));
        };
        request.onerror = () => fail(new Error('Upload failed (network error).'));
        request.onabort = () => fail(uploadAborted());
        request.send(formOf(file, options));
        return () => request.abort();
      }),
  };
}

function formOf(
  file: UploadFile,
  { fieldName = 'file', extraFields = {} }: XhrUploadAdapterOptions,
): FormData {
  const form = new FormData();
  form.append(fieldName, file as File, file.name);
  for (const [name, value] of Object.entries(extraFields)) form.append(name, value);
  return form;
}

function resultOf(body: string): UploadResult {
  const data = readAnswer(body);
  // Only a text `url` counts: {"url": 5} gives a result with `data` alone.
  const url = typeof data === 'object' && data !== null && 'url' in data ? data.url : undefined;
  return typeof url === 'string' ? { data, url } : { data };
}
