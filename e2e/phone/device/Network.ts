import type { Native } from './engine';

export interface Request {
  method: string;
  url: string;
  headers: [string, string][];
  body?: string | Uint8Array<ArrayBuffer> | null;
}

/**
 * The phone's network. Requests to the local platform's usual address go to the port on which it listens here. No other
 * server can be reached.
 */
export class Network {
  underWay = 0;
  readonly refused: string[] = [];
  private readonly aborts = new Map<number, AbortController>();

  constructor(
    private readonly platformPort: number,
    private readonly tell: (event: string, details: unknown[]) => void,
  ) {}

  /** The native module that `XMLHttpRequest` uses. */
  readonly networking: Native = {
    sendRequest: (
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      { string, base64 }: { string?: string; base64?: string },
      responseType: string,
      inPieces: boolean,
      timeoutMs: number,
    ) => {
      const body = base64 === undefined ? string : Buffer.from(base64, 'base64');
      void this.answer(id, { method, url, headers, body }, responseType === 'text', inPieces, timeoutMs);
    },
    abortRequest: (id: number) => this.aborts.get(id)?.abort(),
  };

  async send({ method, url, headers, body }: Request, signal: AbortSignal): Promise<Response> {
    const { hostname, pathname, search } = new URL(url);
    if (hostname !== 'localhost') throw new Error(`Only the local platform can be reached, not ${url}`);
    this.underWay += 1;
    try {
      const address = `http://127.0.0.1:${this.platformPort}${pathname}${search}`;
      const response = await fetch(address, { method, headers, body, signal });
      if (!response.ok) this.refused.push(`${method} ${pathname} (${response.status})`);
      return response;
    } finally {
      this.underWay -= 1;
    }
  }

  /** Sends the app the same events about the answer as a phone. */
  private async answer(id: number, request: Request, isText: boolean, inPieces: boolean, timeoutMs: number) {
    const abort = new AbortController();
    this.aborts.set(id, abort);
    const deadline = timeoutMs ? setTimeout(() => abort.abort(), timeoutMs) : undefined;
    try {
      const response = await this.send(request, abort.signal);
      const headers = Object.fromEntries(response.headers);
      this.tell('didReceiveNetworkResponse', [id, response.status, headers, request.url]);
      if (isText && inPieces) {
        const write = (piece: string) => this.tell('didReceiveNetworkIncrementalData', [id, piece, -1, -1]);
        await response.body?.pipeThrough(new TextDecoderStream()).pipeTo(new WritableStream({ write }));
      } else {
        const bytes = Buffer.from(await response.arrayBuffer());
        this.tell('didReceiveNetworkData', [id, bytes.toString(isText ? 'utf8' : 'base64')]);
      }
      this.tell('didCompleteNetworkResponse', [id, null, false]);
    } catch (failure) {
      // False even after a timeout: Android reports only timeouts of the socket here, not those of the call.
      this.tell('didCompleteNetworkResponse', [id, String(failure), false]);
    } finally {
      clearTimeout(deadline);
    }
  }
}
