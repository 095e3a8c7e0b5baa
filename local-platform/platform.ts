/*
 * Runs an HTTP server that answers the app's calls from sample data and lets a test disturb them.
 * Each call is read, recorded and matched with an interference, which may delay, hold, break off
 * or replace the answer; otherwise `PlatformServices` replies. Paths under "/__control/" go to
 * `controlReply` instead, which changes the same `control` and `services` that the other calls
 * use.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

import { DevFixtureRefusal } from '@/core/server/devFixtures';

import { accounts } from './accounts';
import { Control, type Interference } from './Control';
import type { Registrar } from './devFixtureBook';
import { toExtreme } from './extremes';
import { allowOtherOrigins, type Call, readCall, type Reply, send } from './http';
import { PlatformServices, refusalReply, successReply } from './PlatformServices';

interface PlatformSettings {
  registrars?: Registrar[];
  /** 0 means any free port. */
  port?: number;
  host?: string;
  log?: (line: string) => void;
}

export interface RunningPlatform {
  port: number;
  close: () => Promise<void>;
}

/**
 * The status wins over the answer. Undefined means that the services should reply, whereas null is
 * an answer of its own.
 */
function replyOf({ status, message, answer }: Interference, { path }: Call): Reply | undefined {
  if (status) return refusalReply(new DevFixtureRefusal(status, message), path);
  if (typeof answer === 'string')
    return { status: 200, headers: { 'Content-Type': 'text/html' }, body: answer };
  return answer === undefined ? undefined : successReply(answer, path);
}

/** Begins an answer first. Otherwise a browser repeats the call by itself. */
function breakOffMidway(response: ServerResponse): void {
  // Promises 100 bytes, sends one and cuts the connection once that is written, so the client sees
  // an incomplete body.
  response.writeHead(200, { 'Content-Length': 100 }).write('{', () => response.destroy());
}

/** Starts a server that answers like the platform, with sample data. */
export async function startPlatform({
  registrars = [],
  port = 0,
  host = '127.0.0.1',
  log = () => {},
}: PlatformSettings = {}): Promise<RunningPlatform> {
  const control = new Control();
  // Replaced as a whole by a reset. A call that is still waiting then gets its reply from the new
  // services.
  let services = new PlatformServices(registrars, log);

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') return send(response, { status: 204 });
    const call = await readCall(request);
    if (call.path.startsWith('/__control/')) return send(response, controlReply(call));

    // Recorded before any waiting, so a test can see a call that is still held.
    const record = control.record(call, services.callerOf(call).mobileNumber);
    const interference = control.take(record);
    await pause(interference?.delayMs ?? 0);
    if (interference?.hold) await interference.removed;
    if (interference?.breakOff) return void response.destroy();
    // The services do the work but their reply is dropped: the client sees a failure although the
    // change was made. If a status is set, `replyOf` supplies the refusal below, so the call isn't
    // carried out twice.
    if (interference?.isCarriedOut) {
      await services.reply(call);
      if (!interference.status) return breakOffMidway(response);
    }
    const reply = (interference && replyOf(interference, call)) ?? (await services.reply(call));
    if (interference?.extreme) reply.body = toExtreme(reply.body, interference.extreme);
    // Calls that were broken off have returned before this and get no status here.
    Object.assign(record, { answeredBy: reply.answeredBy, status: reply.status });
    return send(response, reply, interference?.eventsBeforeBreak, interference?.removed);
  }

  function controlReply({ method, path, params, body }: Call): Reply {
    switch (`${method} ${path.replace('/__control/', '')}`) {
      case 'POST reset':
        control.reset();
        services = new PlatformServices(registrars, log);
        return { status: 204 };
      case 'POST expireTokens':
        services.sessions.expireAccessTokens();
        return { status: 204 };
      case 'GET accounts':
        return { status: 200, body: Object.values(accounts) };
      case 'GET secrets':
        return { status: 200, body: services.signInDesk.secrets() };
      case 'GET requests':
        return { status: 200, body: control.requestsTo(params.get('target') ?? '**') };
      case 'POST interferences':
        return { status: 200, body: { id: control.interfere(body as Interference) } };
      case 'DELETE interferences':
        control.remove(Number(params.get('id')));
        return { status: 204 };
      default:
        return { status: 404 };
    }
  }

  const server = createServer((request, response) => {
    // The answer may have begun already, so the connection is closed instead of sending an error.
    // The server keeps running.
    answer(request, response).catch(failure => {
      log(`${request.method} ${request.url}: ${failure}`);
      response.destroy();
    });
  });
  await new Promise<void>((resolve, reject) => {
    // A port that is in use rejects `startPlatform` instead of leaving it waiting.
    server.once('error', reject).listen(port, host, resolve);
  });
  // With port 0 the system chooses the port, so it is read from the server after listening has
  // begun.
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise(resolve => {
        control.reset();
        server.close(() => resolve());
        // `close` finishes only when no connection is left, so those still open are ended here.
        server.closeAllConnections();
      }),
  };
}
