import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';

import type { DevFixtureEventStream, DevFixtureFile, DevFixtureForm } from '@/core/server/devFixtures';

/** A parsed request. */
export interface Call {
  method: string;
  /** The whole path, still percent-encoded. */
  path: string;
  params: URLSearchParams;
  headers: IncomingMessage['headers'];
  /** JSON, a form, or undefined. */
  body: unknown;
}

export interface Reply {
  status: number;
  headers?: Record<string, string>;
  /** Text and bytes are sent as they are, everything else as JSON. */
  body?: unknown;
  /** Sent instead of a body. */
  events?: DevFixtureEventStream;
  /** Who has answered, such as a feature; the request log shows it. */
  answeredBy?: string;
}

export async function readCall(request: IncomingMessage): Promise<Call> {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://platform');
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return {
    method: request.method ?? 'GET',
    path: pathname,
    params: searchParams,
    headers: request.headers,
    body: await parseBody(Buffer.concat(chunks), request.headers['content-type'] ?? ''),
  };
}

async function parseBody(bytes: Buffer, type: string): Promise<unknown> {
  if (bytes.length === 0) return undefined;
  if (type.startsWith('multipart/form-data')) return parseForm(bytes, type);
  try {
    return JSON.parse(bytes.toString('utf8'));
  } catch {
    return undefined;
  }
}

async function parseForm(bytes: Buffer, type: string): Promise<DevFixtureForm> {
  const response = new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } });
  // React Native's types don't know that the form can be iterated in Node.js.
  const form = (await response.formData()) as unknown as Iterable<[name: string, value: string | File]>;
  const fields: Record<string, string> = {};
  const files: DevFixtureFile[] = [];
  for (const [name, value] of form) {
    if (typeof value === 'string') {
      fields[name] = value;
    } else {
      const fileBytes = new Uint8Array(await value.arrayBuffer());
      files.push({ name, fileName: value.name, type: value.type, bytes: fileBytes, imagePath: '' });
    }
  }
  return { fields, files };
}

/** The page comes from another port, so the browser needs these headers to call the platform. */
export function allowOtherOrigins(request: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, DELETE, PATCH, OPTIONS');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? 'Authorization, Content-Type',
  );
  response.setHeader('Access-Control-Expose-Headers', 'Retry-After, Location');
  response.setHeader('Access-Control-Max-Age', '600');
}

export async function send(
  response: ServerResponse,
  reply: Reply,
  eventsBeforeBreak = Infinity,
  broken = Promise.resolve(),
): Promise<void> {
  const { status, headers = {}, body, events } = reply;
  if (events) return sendEvents(response, events, eventsBeforeBreak, broken);
  const isRaw = typeof body === 'string' || body instanceof Uint8Array;
  response.writeHead(
    status,
    isRaw ? headers : { 'Content-Type': 'application/json; charset=utf-8', ...headers },
  );
  response.end(isRaw || body === undefined ? body : JSON.stringify(body));
}

/** Sends the events one by one, until the last one or until the client has disconnected. */
async function sendEvents(
  response: ServerResponse,
  { events, pauseMs }: DevFixtureEventStream,
  eventsLeft: number,
  broken: Promise<void>,
): Promise<void> {
  response.writeHead(200, {
    'Content-Type': 'text/event-stream; charset=utf-8',
    'Cache-Control': 'no-cache',
  });
  for await (const { event, data = {} } of events) {
    if (eventsLeft-- === 0) {
      await broken;
      response.destroy();
    }
    if (response.destroyed) return;
    response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
    await pause(pauseMs);
  }
  response.end();
}
