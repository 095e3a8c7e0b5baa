/*
 * Turns a parsed call into a reply: printed pages come first, then the sign-in check, then stored
 * pictures, and last the fixtures, asked in turn until one gives an answer. The sign-in fixtures
 * get the same desk and sessions that the check reads, so a login through a fixture counts for the
 * calls after it. Handlers refuse by throwing, and `reply` turns that into a status and a body
 * whose shape depends on the path.
 */
import {
  DevFixtureEventStream,
  type DevFixtureForm,
  DevFixtureMessage,
  DevFixturePrint,
  DevFixtureRefusal,
  NEXT_DEV_FIXTURE,
} from '@/core/server/devFixtures';

import { fittingFixtures, type RecordedFixture, recordFixtures, type Registrar } from './devFixtureBook';
import type { Call, Reply } from './http';
import { PictureShelf } from './pictures/PictureShelf';
import { Printer } from './Printer';
import { Sessions } from './sessions';
import { SignInDesk } from './SignInDesk';
import { registerSignInFixtures, SESSION_ENDED } from './signInFixtures';

/**
 * The `$` binds only the second branch: "/api/public/a/b" is open, but "/api/sec/login/x" is not.
 */
const OPEN_TO_ALL = /^\/api\/(public\/|sec\/(captcha|sentOtp|login|refreshToken|logout)$)/;
const NOBODY = { userId: '', shopId: '', mobileNumber: '' };

/** Answers the calls with sign-in, pictures, printed reports and the features' fixtures, and keeps their state. */
export class PlatformServices {
  readonly sessions = new Sessions();
  readonly signInDesk: SignInDesk;
  private readonly pictures = new PictureShelf();
  private readonly printer = new Printer();
  private readonly fixtures: RecordedFixture[];

  constructor(
    registrars: Registrar[],
    private readonly log: (line: string) => void,
  ) {
    // The desk must exist before `recordFixtures`, which runs `register` at once. Sign-in goes
    // first in the list because the later sort is stable, so it stays ahead of features with
    // equally many wildcards.
    this.signInDesk = new SignInDesk(log);
    const signIn = {
      name: 'sign-in',
      register: () => registerSignInFixtures(this.signInDesk, this.sessions),
    };
    this.fixtures = recordFixtures([signIn, ...registrars]);
  }

  callerOf({ headers }: Call): typeof NOBODY {
    const session = this.sessions.of(accessTokenOf(headers.authorization));
    if (!session) return NOBODY;
    const { account, profile } = session;
    return { userId: account.person.userId, shopId: profile.shopId, mobileNumber: account.mobileNumber };
  }

  async reply(call: Call): Promise<Reply> {
    // Comes before the sign-in check, since a page opened without a token would otherwise get a
    // 401.
    const printed = this.printer.find(call.path);
    if (printed) return { answeredBy: 'printer', ...printed };
    try {
      if (!this.callerOf(call).userId && !OPEN_TO_ALL.test(call.path)) {
        throw new DevFixtureRefusal(401, SESSION_ENDED);
      }
      const picture = this.pictures.find(call.path);
      // The `await` keeps a rejected handler inside this `try`; without it the failure would skip
      // the `catch`.
      return picture ? { answeredBy: 'pictures', ...picture } : await this.fixtureReply(call);
    } catch (failure) {
      if (failure instanceof DevFixtureRefusal) return refusalReply(failure, call.path);
      this.log(`${call.method} ${call.path}: ${failure instanceof Error ? failure.stack : failure}`);
      return refusalReply(new DevFixtureRefusal(500), call.path);
    }
  }

  private async fixtureReply(call: Call): Promise<Reply> {
    const { method, path, params, headers } = call;
    const request = { ...this.callerOf(call), params, accessToken: accessTokenOf(headers.authorization) };
    // A call without a body gets its query parameters as the body; of a repeated parameter, the
    // last value wins.
    const body = this.withStoredFiles(call.body) ?? Object.fromEntries(params);
    for (const fixture of fittingFixtures(this.fixtures, method, path, params)) {
      // With the base "/api/sal/", the path "/api/sal/order" reaches the handler as "order".
      const servicePath = decodeURIComponent(path.slice(fixture.base.length));
      const data = await fixture.handler(body, servicePath, request);
      // The handler has passed the call on, so the next fitting fixture is asked.
      if (data === NEXT_DEV_FIXTURE) continue;
      const answer =
        data instanceof DevFixturePrint ? `http://${headers.host}${this.printer.print(data)}` : data;
      return { answeredBy: fixture.registrar, ...successReply(answer, path) };
    }
    this.log(`nobody answers ${method} ${path}`);
    throw new DevFixtureRefusal(404);
  }

  /** Stores uploaded files, so that they can be loaded as pictures. */
  private withStoredFiles(body: unknown): unknown {
    for (const file of (body as Partial<DevFixtureForm> | undefined)?.files ?? []) {
      file.imagePath = this.pictures.store(file);
    }
    return body;
  }
}

function accessTokenOf(authorization = ''): string {
  return authorization.replace(/^Bearer /, '');
}

/** Only the chat service answers without an envelope around its data. */
function isPlain(path: string): boolean {
  return path.startsWith('/api/chat/');
}

/**
 * The event stream is tested first, so it goes out unwrapped on every path. A missing answer
 * becomes null, because JSON would drop an undefined field.
 */
export function successReply(answer: unknown, path: string): Reply {
  if (answer instanceof DevFixtureEventStream) return { status: 200, events: answer };
  if (isPlain(path)) return { status: 200, body: answer ?? null };
  const { data, description } =
    answer instanceof DevFixtureMessage ? answer : { data: answer, description: undefined };
  return { status: 200, body: { success: true, data: data ?? null, message: messageOf(description) } };
}

export function refusalReply({ status, message, headers, code }: DevFixtureRefusal, path: string): Reply {
  const body = isPlain(path)
    ? { message, code }
    : { success: false, data: null, message: messageOf(message) };
  return { status, headers, body };
}

function messageOf(description: string | undefined) {
  return description ? { code: null, description, color: null, type: null, timeout: null } : null;
}
