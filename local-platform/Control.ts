import type { Extreme } from './extremes';
import type { Call } from './http';
import { pathPattern } from './pathPattern';

/** What a test may do to the calls of a target, such as "POST /api/sal/order" or "/image/**". */
export interface Interference {
  target: string;
  delayMs?: number;
  /** Refuses with this HTTP status. */
  status?: number;
  message?: string;
  /** Ends the connection without an answer. */
  breakOff?: boolean;
  /** Lets the call through, and then spoils its answer: with `status` by that status, else by breaking off. */
  isCarriedOut?: boolean;
  /** Answers with this in place of what the fixtures say: a text as a web page, anything else as the answer's data. */
  answer?: unknown;
  /** Takes what the fixtures say to this extreme. */
  extreme?: Extreme;
  /** Lets so many events of a streamed answer through, and ends the connection when the interference is removed. */
  eventsBeforeBreak?: number;
  /** Meets only every so-manyth call. */
  every?: number;
  /** Keeps the call waiting until the interference is removed. */
  hold?: boolean;
  /** How many calls it meets; all when absent. */
  times?: number;
}

export interface RequestRecord {
  method: string;
  path: string;
  params: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  /** Of the signed-in caller, else empty. */
  mobileNumber: string;
  /** Whose fixture answered; absent while the answer is on its way. */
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

/** The tests' hand on the platform: what came in, and what happens to it. */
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

  /** The first interference that meets this call; it counts the call. */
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
