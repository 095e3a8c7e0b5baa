/** @jest-environment jsdom */
import { startUploadServer, type UploadServer } from '../testing/startUploadServer';
import { createLocalStorageTusStore } from './tusStore';
import { createTusUploadAdapter } from './tusUploadAdapter';
import type { UploadAdapter, UploadCallOptions } from './uploadAdapter';
import { createXhrUploadAdapter } from './xhrUploadAdapter';

// Jest picks the library's build for Node.js, which can't read a browser's files.
jest.mock('tus-js-client', () => jest.requireActual('tus-js-client/lib.es5/browser/index.js'));
// The test browser logs every broken connection.
jest.spyOn(console, 'error').mockImplementation();

/**
 * Only set once `beforeAll` has run, while `describe` bodies and the `test.each` table are
 * evaluated earlier. That is why adapters are made inside functions: the address must not be read
 * before a test runs.
 */
let server: UploadServer;
beforeAll(async () => {
  server = await startUploadServer();
});
afterAll(() => server.stop());

/**
 * One byte for each character, so chunks of 50,000 bytes split the file into four.
 */
const CONTENT = 'x'.repeat(200_000);

/**
 * Each call makes a new object, but the same name, type, size and date give it the same tus
 * fingerprint. A second call can therefore stand for the same file picked again, or for a copy.
 */
function letter(name = 'letter.txt'): File {
  return new File([CONTENT], name, { type: 'text/plain', lastModified: 1 });
}

function callOptions(overrides: Partial<UploadCallOptions> = {}): UploadCallOptions {
  return { signal: new AbortController().signal, onProgress: jest.fn(), ...overrides };
}

describe('form adapter', () => {
  const sendTo = (path: string, options = callOptions()) =>
    createXhrUploadAdapter({
      url: server.url + path,
      headers: { 'x-key': 'secret' },
      fieldName: 'document',
      extraFields: { shop: 'نمونه', kind: '2' },
    }).upload(letter('نامه.txt'), options);

  test('sends the file first, then the fields, and reads the answer', async () => {
    const fields = [
      ['shop', 'نمونه'],
      ['kind', '2'],
    ];
    const url = '/files/نامه.txt';
    await expect(sendTo('/form')).resolves.toEqual({
      data: { url, fieldName: 'document', fields, key: 'secret' },
      url,
    });
    // This answer isn't JSON, so it stays text, and the result has no `url` key.
    await expect(sendTo('/text')).resolves.toEqual({ data: 'stored' });
  });

  test('fails with the status, or if there is no answer', async () => {
    await expect(sendTo('/refuse')).rejects.toThrow('Upload failed with status 413.');
    // Relies on nothing listening at this port, so the request ends without any status.
    const unreachable = createXhrUploadAdapter({ url: 'http://127.0.0.1:1/' });
    await expect(unreachable.upload(letter(), callOptions())).rejects.toThrow(
      'Upload failed (network error).',
    );
  });

  test('stops a running request', async () => {
    const controller = new AbortController();
    const upload = sendTo('/silent', callOptions({ signal: controller.signal }));
    // The delay lets the request get under way, so that the abort meets a running one.
    setTimeout(() => controller.abort(), 100);
    await expect(upload).rejects.toMatchObject({ name: 'AbortError', message: 'Upload aborted.' });
  });
});

describe('tus adapter', () => {
  // Each call starts with empty memory, as after a restart. Only what lies in the local storage
  // carries over.
  const adapterWithStore = () =>
    createTusUploadAdapter({ endpoint: `${server.url}/tus`, store: createLocalStorageTusStore() });

  // The first reported byte count tells where an upload began: 0 for a new one, at least 50,000
  // for one that continues after `breakOff`.
  const firstReport = ({ onProgress }: UploadCallOptions) => jest.mocked(onProgress).mock.calls[0][0];

  /** Uploads in chunks, and aborts as soon as the first one has arrived. */
  async function breakOff(adapter: UploadAdapter, file: File): Promise<void> {
    const controller = new AbortController();
    // More than 50,000 bytes means that the second chunk is being sent, so the server has
    // confirmed the first. At exactly 50,000, that answer could still be on its way.
    const onProgress = (sentBytes: number) => sentBytes > 50_000 && controller.abort();
    const upload = adapter.upload(
      file,
      callOptions({ chunkSize: 50_000, signal: controller.signal, onProgress }),
    );
    await expect(upload).rejects.toMatchObject({ name: 'AbortError' });
  }

  test('a file continues where it stopped, also in a later session, but a copy of it starts anew', async () => {
    await breakOff(adapterWithStore(), letter());

    const later = adapterWithStore();
    const first = callOptions();
    const copy = callOptions();
    // Both must run at the same time. They find the same stored address, and the first one takes
    // it. One after the other, the copy would find nothing stored, because a finished upload
    // removes its entry.
    const results = await Promise.all([later.upload(letter(), first), later.upload(letter(), copy)]);
    expect(firstReport(first)).toBeGreaterThanOrEqual(50_000);
    expect(firstReport(copy)).toBe(0);
    expect(results[0].url).not.toBe(results[1].url);
    expect(localStorage).toHaveLength(0);
  });

  test('an abort after the upload has no effect: the file can be sent again', async () => {
    // Without a store, an upload can only continue from the adapter's own memory, which is keyed
    // by the file object. The tests therefore reuse both the adapter and `file`.
    const adapter = createTusUploadAdapter({ endpoint: `${server.url}/tus` });
    const file = letter();
    const controller = new AbortController();
    const sent = await adapter.upload(file, callOptions({ signal: controller.signal }));
    // If this late abort still counted, the finished address would be remembered as interrupted,
    // and the second upload would return the same `url`.
    controller.abort();
    const again = await adapter.upload(file, callOptions());
    expect(again.url).not.toBe(sent.url);
  });

  test('a file that is stopped again before its first request still continues where it stopped', async () => {
    const adapter = createTusUploadAdapter({ endpoint: `${server.url}/tus` });
    const file = letter();
    await breakOff(adapter, file);

    const controller = new AbortController();
    const stopped = adapter.upload(file, callOptions({ signal: controller.signal }));
    // Comes before the upload has started. The adapter has already taken the remembered address
    // out of its memory by then, and has to put it back for the third attempt.
    controller.abort();
    await expect(stopped).rejects.toThrow('Upload aborted.');

    const options = callOptions();
    await adapter.upload(file, options);
    expect(firstReport(options)).toBeGreaterThanOrEqual(50_000);
  });
});

test.each([
  ['form', () => createXhrUploadAdapter({ url: `${server.url}/form` })],
  ['tus', () => createTusUploadAdapter({ endpoint: `${server.url}/tus` })],
])(
  'the %s adapter sends nothing of a file that was cancelled before the upload or at its start',
  async (name, makeAdapter) => {
    const early = AbortSignal.abort();
    const controller = new AbortController();
    // The first signal is aborted already, so its upload never begins. The second is aborted right
    // after the call, when the adapter has begun.
    const uploads = [early, controller.signal].map(signal =>
      makeAdapter().upload(letter(`unwanted-${name}.txt`), callOptions({ signal })),
    );
    controller.abort();
    for (const upload of uploads) await expect(upload).rejects.toThrow('Upload aborted.');

    await makeAdapter().upload(letter(`wanted-${name}.txt`), callOptions());
    const names = (await server.arrivals()).map(arrival => arrival.name);
    // "unwanted-form.txt" also ends with "wanted-form.txt", so the filter would let a cancelled
    // file through, and the expected single name shows that none arrived.
    expect(names.filter(arrived => arrived.endsWith(`wanted-${name}.txt`))).toEqual([`wanted-${name}.txt`]);
  },
);
