// A real upload server on loopback, which `startUploadServer` starts. Each argument is a number of received bytes at
// which all open connections are cut.
import { FileStore } from '@tus/file-store';
import { Server as TusServer } from '@tus/server';
import { createHash } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import {
  connect,
  createServer as createTcpServer,
  type AddressInfo,
  type Server as TcpServer,
} from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buffer } from 'node:stream/consumers';

import type { Arrival } from './startUploadServer';

type Answer = (request: IncomingMessage, response: ServerResponse) => void;

const directory = mkdtempSync(path.join(tmpdir(), 'upload-server-'));
process.on('exit', () => rmSync(directory, { recursive: true, force: true }));
// Without a handler, SIGTERM would end the process without an `exit` event, and the directory
// would stay behind. `stop` in `startUploadServer` sends this signal.
process.on('SIGTERM', () => process.exit());

const arrivals: Arrival[] = [];

function recordArrival(name: string, content: Buffer): void {
  // The hash lets a test compare contents without fetching the file.
  arrivals.push({ name, hash: createHash('sha256').update(content).digest('hex'), time: Date.now() });
}

const tus = new TusServer({
  path: '/tus',
  datastore: new FileStore({ directory }),
  onUploadFinish: async (_request, upload) => {
    recordArrival(upload.metadata?.filename ?? '', readFileSync(path.join(directory, upload.id)));
    return {};
  },
});

async function takeForm(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  // `Response` does the parsing of the form. It needs the request's own content type, because that
  // names the boundary between the parts.
  const form = await new Response(await buffer(request), { headers }).formData();
  // React Native's types replace those of Node.js here, and have no way to read a form.
  const [[fieldName, file], ...fields] = form as unknown as Iterable<[string, string | File]>;
  if (!(file instanceof File)) throw new TypeError('The first part of the form is no file.');
  recordArrival(file.name, Buffer.from(await file.arrayBuffer()));
  const key = request.headers['x-key'];
  response.end(JSON.stringify({ url: `/files/${file.name}`, fieldName, fields, key }));
}

/**
 * Looked up by the exact request URL, so a query string would miss. `/refuse` and `/text` read the
 * whole body before they answer, and `/silent` reads it but never answers.
 */
const answers: Record<string, Answer> = {
  '/arrivals': (_request, response) => response.end(JSON.stringify(arrivals)),
  // A form that was cut off counts as not arrived.
  '/form': (request, response) => takeForm(request, response).catch(() => response.destroy()),
  '/refuse': (request, response) => request.resume().on('end', () => response.writeHead(413).end()),
  '/text': (request, response) => request.resume().on('end', () => response.end('stored')),
  '/silent': request => request.resume(),
};

const server = createServer((request, response) => {
  const answer = answers[request.url ?? ''];
  // Paths outside the table go to the tus server, which also answers their OPTIONS requests
  // itself.
  if (!answer) return void tus.handle(request, response);
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'x-key');
  if (request.method === 'OPTIONS') response.end();
  else answer(request, response);
});

/**
 * Compared one after the other with a running total, so they should be given in ascending order.
 */
const cuts = process.argv.slice(2).map(Number);
const connections = new Set<() => void>();
let receivedBytes = 0;

/**
 * Tests connect to this plain TCP relay and not to the HTTP server behind it, so a connection can
 * break in the middle of a request.
 */
const line = createTcpServer(client => {
  const upstream = connect(portOf(server), '127.0.0.1');
  // Destroying a socket emits `close`, which calls this again; the repeated calls change nothing.
  const cut = () => {
    connections.delete(cut);
    client.destroy();
    upstream.destroy();
  };
  connections.add(cut);
  // A socket error without a listener would end the whole process.
  for (const end of [client, upstream]) end.on('error', cut).on('close', cut);

  client.on('data', chunk => {
    receivedBytes += chunk.length;
    if (cuts.length === 0 || receivedBytes < cuts[0]) return;
    // With 1000 and 5000, the chunk that brings the total to 1000 cuts all connections, and the
    // next cut comes at 5000. The total covers all connections, includes HTTP headers and isn't
    // reset.
    cuts.shift();
    connections.forEach(cutOne => cutOne());
  });
  client.pipe(upstream).pipe(client);
});

function portOf(listening: TcpServer): number {
  return (listening.address() as AddressInfo).port;
}

// Port 0 lets the system choose a free port. The URL is written once both servers listen, and
// `startUploadServer` takes the first output as the URL, so nothing may be printed before it.
server.listen(0, '127.0.0.1', () =>
  line.listen(0, '127.0.0.1', () => process.stdout.write(`http://127.0.0.1:${portOf(line)}`)),
);
