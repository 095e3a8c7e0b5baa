/**
 * Sample answers for developing without the platform's servers. Features register theirs beside their service
 * functions; only the local platform (`local-platform/`) installs a recorder and answers from them. In the app
 * there is no recorder: registration has no effect, and every call goes to a real address.
 */

type DevFixtureMethod = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** Who calls, and the query of the call. Before sign-in the texts are empty. */
export interface DevFixtureRequest {
  params: URLSearchParams;
  userId: string;
  shopId: string;
  mobileNumber: string;
  accessToken: string;
}

/** Gets the JSON body (without a body: the query parameters as a record) and gives the answer's data, or a promise of it. */
type DevFixtureHandler<Body> = (body: Body, path: string, request: DevFixtureRequest) => unknown;

export interface DevFixture {
  clientKey: string;
  method: DevFixtureMethod;
  pathPattern: string;
  handler: DevFixtureHandler<unknown>;
}

/** What a handler gets in place of a JSON body when the app sends a form with files. */
export interface DevFixtureForm {
  fields: Record<string, string>;
  files: DevFixtureFile[];
}

export interface DevFixtureFile {
  /** The form field that carried the file. */
  name: string;
  fileName: string;
  type: string;
  bytes: Uint8Array;
  /** Where the file can be read back, as a path of the image service. */
  imagePath: string;
}

/** Thrown by a handler to refuse the call, as the platform would. */
export class DevFixtureRefusal extends Error {
  override readonly name = 'DevFixtureRefusal';

  constructor(
    readonly status: number,
    message = '',
    readonly headers: Record<string, string> = {},
    /** The chat service names some of its refusals. */
    readonly code?: string,
  ) {
    super(message);
  }
}

/** The usual refusal: the platform doesn't take what was sent, and says why. */
export function refuse(message: string): never {
  throw new DevFixtureRefusal(422, message);
}

/** The id with which a call's path ends. */
export function lastSegment(path: string): string {
  return path.slice(path.lastIndexOf('/') + 1);
}

/** A success that brings a text of the server for the user. */
export class DevFixtureMessage {
  constructor(
    readonly data: unknown,
    readonly description: string,
  ) {}
}

export function withServerMessage(data: unknown, description: string): DevFixtureMessage {
  return new DevFixtureMessage(data, description);
}

/** A report. The local platform keeps it as a page, and answers with that page's address. */
export class DevFixturePrint {
  constructor(readonly sheets: DevFixtureSheet[]) {}
}

export interface DevFixtureSheet {
  title: string;
  /** Above the table; empty ones are left out. */
  notes: (string | null | undefined)[];
  /** The first row names the columns. */
  table: (string | number)[][];
}

export interface DevFixtureEvent {
  event: string;
  data?: unknown;
}

/** An answer that arrives piece by piece, as server-sent events. */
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

/** A handler answers this to leave the call to the next fixture that fits its path. */
export const NEXT_DEV_FIXTURE = Symbol('next development fixture');

type Recorder = (fixture: DevFixture) => void;

let recorder: Recorder | null = null;

/** Installed by the local platform around the run of the features' registrars. */
export function recordDevFixtures(next: Recorder | null): void {
  recorder = next;
}

/** In `pathPattern`, "*" stands for exactly one path segment; the pattern covers the whole path. */
export function registerDevFixture<Body = Record<string, string>>(
  clientKey: string,
  method: DevFixtureMethod,
  pathPattern: string,
  handler: DevFixtureHandler<Body>,
): void {
  recorder?.({ clientKey, method, pathPattern, handler: handler as DevFixtureHandler<unknown> });
}

/** The marker token of a preview inside the app, which no build has. */
export const DEV_PREVIEW_TOKEN = 'dev-preview';

export function isDevPreviewToken(_token: string | null | undefined): boolean {
  return false;
}
