import { type AssistantStreamEvent, parseSseBlock, readSseEvents } from './events';
import { createUtf8Decoder } from './utf8';

const bytesOf = (text: string) => [...Buffer.from(text)];

describe('the decoder', () => {
  test('reads every letter whole, wherever the chunks were cut', () => {
    const text = 'a می‌شود 📊';
    const bytes = Uint8Array.from(bytesOf(text));
    for (let cut = 0; cut <= bytes.length; cut += 1) {
      const decoder = createUtf8Decoder();
      expect(decoder.write(bytes.slice(0, cut)) + decoder.write(bytes.slice(cut)) + decoder.end()).toBe(text);
    }
  });

  test.each([
    ['a lone continuation', [0x80, 0x61], '\uFFFDa'],
    ['a letter cut short, without eating the line feed after it', [0xd8, 0x0a], '\uFFFD\n'],
    ['a letter cut short by the end', [0x61, 0xe2, 0x80], 'a\uFFFD'],
    ['a line feed in a longer form', [0xc0, 0x8a], '\uFFFD'],
    ['a number beyond all characters', [0xf7, 0xbf, 0xbf, 0xbf], '\uFFFD'],
    ['half of a surrogate pair', [0xed, 0xa0, 0x80], '\uFFFD'],
  ])('replaces %s', (_, bytes, text) => {
    const decoder = createUtf8Decoder();
    expect(decoder.write(Uint8Array.from(bytes)) + decoder.end()).toBe(text);
  });
});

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
  function bodyOf(chunks: string[], atEnd: () => Promise<unknown> = async () => ({ done: true })) {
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

  test('joins blocks across chunks, skips bad ones, and takes the last without its blank line', async () => {
    const { body } = bodyOf(['event: session\n', '\nevent: odd\n\nevent: to', 'ol\n\nevent: done']);
    expect(await namesOf(readSseEvents(body, new AbortController().signal))).toEqual([
      'session',
      'tool',
      'done',
    ]);
  });

  test('a stop ends a read that would hang for ever, and lets go of the body', async () => {
    const stop = new AbortController();
    const { body, reader } = bodyOf(
      ['event: tool\n\nevent: done'],
      () => new Promise(() => setTimeout(() => stop.abort())),
    );
    expect(await namesOf(readSseEvents(body, stop.signal))).toEqual(['tool']);
    expect(reader.cancel).toHaveBeenCalled();
  });
});
