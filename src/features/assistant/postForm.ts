import { appendFile } from '@/design/pictures';

import { chatUrl, sendSignedIn } from './assistantFetch';

/** Photos are uploaded in full size, which may take minutes on a shop's mobile network. */
const TIMEOUT_MS = 300_000;

interface FormResponse {
  ok: boolean;
  status: number;
  json: () => Promise<unknown>;
}

export interface PictureFile {
  uri: string;
  mimeType: string;
  name: string;
}

/** Expo's `fetch` can't upload a file by its uri; `XMLHttpRequest` can. */
function postForm(url: string, form: FormData, headers: Record<string, string>): Promise<FormResponse> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.timeout = TIMEOUT_MS;
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    request.onload = () => {
      const { status, responseText } = request;
      resolve({ ok: status >= 200 && status < 300, status, json: async () => JSON.parse(responseText) });
    };
    request.onerror = request.ontimeout = () => reject(new TypeError('Network request failed'));
    request.send(form);
  });
}

/** Uploads a picture with the fields that have a value. Returns null if the session has expired. */
export async function postPicture(
  path: string,
  { uri, name, mimeType }: PictureFile,
  fields: Record<string, string | false | null> = {},
): Promise<FormResponse | null> {
  const form = new FormData();
  await appendFile(form, 'file', { uri, name, type: mimeType });
  Object.entries(fields).forEach(([field, value]) => value && form.append(field, value));
  return sendSignedIn(headers => postForm(chatUrl(path), form, { ...headers, Accept: 'application/json' }));
}
