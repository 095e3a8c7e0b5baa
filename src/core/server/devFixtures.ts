/**
 * Sample answers for developing without the platform's servers. Features register theirs beside their service
 * functions. Only the local platform (`local-platform/`) sets a recorder, and answers from them. The app has no
 * recorder: there, registering has no effect, and every call goes to a real address.
 */

type DevFixtureMethod = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** The user and the query parameters of a call. Before the sign-in, the texts are empty. */
export interface DevFixtureRequest {
  params: URLSearchParams;
  userId: string;
  shopId: string;
  mobileNumber: string;
  accessToken: string;
}

/** Gets the JSON body, or the query parameters if there is none. Returns the answer's data, or a promise of it. */
type DevFixtureHandler<Body> = (body: Body, path: string, request: DevFixtureRequest) => unknown;

export interface DevFixture {
  clientKey: string;
  method: DevFixtureMethod;
  pathPattern: string;
  handler: DevFixtureHandler<unknown>;
}

/** Given to a handler instead of a JSON body when the app sends a form with files. */
export interface DevFixtureForm {
  fields: Record<string, string>;
  files: DevFixtureFile[];
}

export interface DevFixtureFile {
  /** The form field of the file. */
  name: string;
  fileName: string;
  type: string;
  bytes: Uint8Array;
  /** The path under which the image service returns the file. */
  imagePath: string;
}

/** Thrown by a handler to refuse the call, as the platform would. */
export class DevFixtureRefusal extends Error {
  override readonly name = 'DevFixtureRefusal';

  constructor(
    readonly status: number,
    message = '',
    readonly headers: Record<string, string> = {},
    /** The chat service sends a code with some of its refusals. */
    readonly code?: string,
  ) {
    super(message);
  }
}

/** The usual refusal: the platform doesn't accept the data, and says why. */
export function refuse(message: string): never {
  throw new DevFixtureRefusal(422, message);
}

/** The id at the end of a call's path. */
export function lastSegment(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}

/** A successful answer with a message for the user. */
export class DevFixtureMessage {
  constructor(
    readonly data: unknown,
    readonly description: string,
  ) {}
}

export function withServerMessage(data: unknown, description: string): DevFixtureMessage {
  return new DevFixtureMessage(data, description);
}

/** A report. The local platform turns it into a page, and answers with the page's address. */
export class DevFixturePrint {
  constructor(readonly sheets: DevFixtureSheet[]) {}
}

export interface DevFixtureSheet {
  title: string;
  /** The lines above the table. Empty ones are left out. */
  notes: (string | null | undefined)[];
  /** The first row names the columns. */
  table: (string | number)[][];
}

export interface DevFixtureEvent {
  event: string;
  data?: unknown;
}

/** An answer that arrives in pieces, as server-sent events. */
export class DevFixtureEventStream {
  constructor(
    readonly events: Iterable<DevFixtureEvent> | AsyncIterable<DevFixtureEvent>,
    readonly pauseMs: number,
  ) {}
}

export function withEventStream(
  events: Iterable<DevFixtureEvent> | AsyncIterable<DevFixtureEvent>,
  pauseMs = 60,
): DevFixtureEventStream {
  return new DevFixtureEventStream(events, pauseMs);
}

/** A handler returns this to pass the call on to the next fixture that matches its path. */
export const NEXT_DEV_FIXTURE = Symbol('next development fixture');

type Recorder = (fixture: DevFixture) => void;

let recorder: Recorder | null = null;

/** The local platform sets the recorder before it calls the features' registrars, and removes it afterwards. */
export function recordDevFixtures(next: Recorder | null): void {
  recorder = next;
}

/** In `pathPattern`, "*" stands for exactly one path segment. The pattern has to match the whole path. */
export function registerDevFixture<Body = Record<string, string>>(
  clientKey: string,
  method: DevFixtureMethod,
  pathPattern: string,
  handler: DevFixtureHandler<Body>,
): void {
  recorder?.({ clientKey, method, pathPattern, handler: handler as DevFixtureHandler<unknown> });
}

/** The token of a preview inside the app. No build has such a preview. */
export const DEV_PREVIEW_TOKEN = 'dev-preview';

export function isDevPreviewToken(_token: string | null | undefined): boolean {
  return false;
}
