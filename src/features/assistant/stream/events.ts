import { isJsonObject } from '@/core/server/fields';

import { connectionLost } from '../errors';

const EVENT_NAMES = [
  'session',
  'tool',
  'delta',
  'table',
  'products',
  'dashboard',
  'help_images',
  'voucher',
  'confirm',
  'cart',
  'error',
  'done',
] as const;

export interface AssistantStreamEvent {
  event: (typeof EVENT_NAMES)[number];
  data: Record<string, unknown>;
}

/** Null if the event is unknown, or its data isn't a JSON object. */
export function parseSseBlock(block: string): AssistantStreamEvent | null {
  const lines = block.split('\n');
  const fieldOf = (name: string) =>
    lines
      .find(line => line.startsWith(name))
      ?.slice(name.length)
      .trim();

  const name = fieldOf('event:');
  const event = EVENT_NAMES.find(known => known === name);
  if (!event) return null;
  try {
    const data: unknown = JSON.parse(fieldOf('data:') ?? '{}');
    return isJsonObject(data) ? { event, data } : null;
  } catch {
    return null;
  }
}

/** Yields each event as soon as its block is complete. An abort ends the sequence without an error. */
export async function* readSseEvents(
  body: Pick<ReadableStream<Uint8Array>, 'getReader'>,
  signal: AbortSignal,
): AsyncGenerator<AssistantStreamEvent> {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let unfinished = '';
  try {
    while (!signal.aborted) {
      const bytes = await nextBytes(reader, signal);
      const blocks = (unfinished + decoder.decode(bytes, { stream: !!bytes })).split('\n\n');
      // The last block may come without a blank line.
      if (bytes) unfinished = blocks.pop() ?? '';
      for (const block of blocks) {
        const event = parseSseBlock(block);
        if (event && !signal.aborted) yield event;
      }
      if (!bytes) return;
    }
  } finally {
    reader.cancel().catch(() => {});
  }
}

/** Undefined at the end and after an abort: a read that is aborted before the first bytes may never settle. */
function nextBytes(
  reader: ReadableStreamDefaultReader<Uint8Array>,
  signal: AbortSignal,
): Promise<Uint8Array | undefined> {
  return new Promise((resolve, reject) => {
    const giveUp = () => resolve(undefined);
    signal.addEventListener('abort', giveUp);
    reader
      .read()
      .then(
        ({ value }) => resolve(value),
        () => reject(connectionLost()),
      )
      .finally(() => signal.removeEventListener('abort', giveUp));
  });
}
