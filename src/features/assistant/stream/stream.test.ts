import { type AssistantStreamEvent, parseSseBlock, readSseEvents } from './events';

test.each([
  ['event: done', { event: 'done', data: {} }],
  [
    ': ping\nid: 4\nevent:delta\ndata: {"text":"a "}\ndata: {"text":"b"}',
    { event: 'delta', data: { text: 'a ' } },
  ],
  ['event: thinking\ndata: {}', null],
  [' event: done', null],
  ['event: error\ndata: {', null],
  ['event: delta\ndata: null', null],
  ['event: table\ndata: [1]', null],
])('the block %j', (block, event) => {
  expect(parseSseBlock(block)).toEqual(event);
});

describe('reading a body', () => {
  function bodyOf(chunks: (string | Buffer)[], atEnd: () => Promise<unknown> = async () => ({ done: true })) {
    const reader = {
      read: () => (chunks.length > 0 ? Promise.resolve({ value: Buffer.from(chunks.shift()!) }) : atEnd()),
      cancel: jest.fn(async () => {}),
    };
    return { reader, body: { getReader: () => reader } as unknown as ReadableStream<Uint8Array> };
  }

  async function namesOf(events: AsyncIterable<AssistantStreamEvent>) {
    const names = [];
    for await (const { event } of events) names.push(event);
    return names;
  }

  test('reads every letter whole, wherever the chunks were cut', async () => {
    const bytes = Buffer.from('event: delta\ndata: {"text":"می‌شود 📊"}');
    for (let cut = 1; cut < bytes.length; cut += 1) {
      const { body } = bodyOf([bytes.subarray(0, cut), bytes.subarray(cut)]);
      for await (const { data } of readSseEvents(body, new AbortController().signal)) {
        expect(data.text).toBe('می‌شود 📊');
      }
    }
    expect.assertions(bytes.length - 1);
  });

  test('joins blocks across chunks, skips bad ones, and takes the last without its blank line', async () => {
    const { body } = bodyOf(['event: session\n', '\nevent: odd\n\nevent: to', 'ol\n\nevent: done']);
    expect(await namesOf(readSseEvents(body, new AbortController().signal))).toEqual([
      'session',
      'tool',
      'done',
    ]);
  });

  test('a stop ends a read that would hang forever, and cancels the body', async () => {
    const stop = new AbortController();
    const { body, reader } = bodyOf(
      ['event: tool\n\nevent: done'],
      () => new Promise(() => setTimeout(() => stop.abort())),
    );
    expect(await namesOf(readSseEvents(body, stop.signal))).toEqual(['tool']);
    expect(reader.cancel).toHaveBeenCalled();
  });
});
