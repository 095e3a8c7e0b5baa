import type { Extreme } from './extremes';
import type { Call } from './http';
import { pathPattern } from './pathPattern';

/** How a test interferes with the calls of a target, such as "POST /api/sal/order" or "/image/**". */
export interface Interference {
  target: string;
  delayMs?: number;
  /** Refuses with this HTTP status. */
  status?: number;
  message?: string;
  /** Ends the connection without an answer. */
  breakOff?: boolean;
  /** Carries out the call, but then answers with `status`, or ends the connection if that is absent. */
  isCarriedOut?: boolean;
  /** Replaces the fixtures' answer. A string is sent as a web page, anything else as the answer's data. */
  answer?: unknown;
  /** Makes the texts and amounts of the fixtures' answer long, or its lists empty. */
  extreme?: Extreme;
  /** Sends only this many events of a streamed answer, and ends the connection when the interference is removed. */
  eventsBeforeBreak?: number;
  /** With 3, only every third call is affected. */
  every?: number;
  /** Keeps the call waiting until the interference is removed. */
  hold?: boolean;
  /** How many calls are affected; if absent, all. */
  times?: number;
}

export interface RequestRecord {
  method: string;
  path: string;
  params: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  /** The signed-in caller's, or an empty string. */
  mobileNumber: string;
  /** The feature whose fixture has answered; absent until then. */
  answeredBy?: string;
  status?: number;
}

interface ActiveInterference extends Interference {
  id: number;
  seen: number;
  removed: Promise<void>;
  remove: () => void;
}

function fits(target: string, { method, path }: Pick<RequestRecord, 'method' | 'path'>): boolean {
  const [first, second] = target.split(' ');
  return second === undefined
    ? pathPattern(first).test(path)
    : first === method && pathPattern(second).test(path);
}

const REMEMBERED_REQUESTS = 1_000;

/** Records the platform's calls for tests, and keeps the interferences that tests have added. */
export class Control {
  private requests: RequestRecord[] = [];
  private interferences: ActiveInterference[] = [];
  private lastId = 0;

  record({ method, path, params, headers, body }: Call, mobileNumber: string): RequestRecord {
    const record: RequestRecord = {
      method,
      path,
      params: Object.fromEntries(params),
      headers,
      body,
      mobileNumber,
    };
    this.requests = [...this.requests, record].slice(-REMEMBERED_REQUESTS);
    return record;
  }

  requestsTo(target: string): RequestRecord[] {
    return this.requests.filter(request => fits(target, request));
  }

  interfere(interference: Interference): number {
    let remove = () => {};
    const removed = new Promise<void>(resolve => (remove = resolve));
    const id = ++this.lastId;
    this.interferences.push({ ...interference, id, seen: 0, removed, remove });
    return id;
  }

  remove(id: number): void {
    this.interferences.find(each => each.id === id)?.remove();
    this.interferences = this.interferences.filter(each => each.id !== id);
  }

  /** Returns the first interference that affects this call, and counts the call. */
  take(request: RequestRecord): ActiveInterference | undefined {
    const met = this.interferences.find(
      each => (each.times === undefined || each.times > 0) && fits(each.target, request),
    );
    if (!met || ++met.seen % (met.every ?? 1) !== 0) return undefined;
    if (met.times !== undefined) met.times -= 1;
    return met;
  }

  reset(): void {
    this.interferences.forEach(each => each.remove());
    this.interferences = [];
    this.requests = [];
  }
}
