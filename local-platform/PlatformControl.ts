import axios from 'axios';

import type { Interference, RequestRecord } from './Control';
import type { Extreme } from './extremes';

/**
 * Lets a test control a local platform. Targets are addresses, with or without a method: "POST /api/sal/order",
 * "/api/inv/**"; "*" is one path segment, "**" anything.
 */
export class PlatformControl {
  constructor(private readonly port: number) {}

  /** Restores the sample data, signs everybody out, and removes all interferences. */
  reset(): Promise<void> {
    return this.send('POST', 'reset');
  }

  /** The calls that have arrived, the oldest first. */
  requests(target = '**'): Promise<RequestRecord[]> {
    return this.send('GET', `requests?${new URLSearchParams({ target })}`);
  }

  async bodies<Body = Record<string, unknown>>(target: string): Promise<Body[]> {
    return (await this.requests(target)).map(({ body }) => body as Body);
  }

  slow(target: string, delayMs: number, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, delayMs, times });
  }

  refuse(target: string, status: number, message?: string, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, status, message, times });
  }

  breakOff(target: string, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, breakOff: true, times });
  }

  /**
   * The next streamed answer pauses after so many events, and breaks off when the returned function is called. Before
   * calling it, wait until the page shows the events: a browser drops the unread part of a broken answer.
   */
  breakStream(target: string, eventsBeforeBreak: number): Promise<() => Promise<void>> {
    return this.interfere({ target, eventsBeforeBreak, times: 1 });
  }

  /** The platform carries out the call, but the app gets no answer, or only the given status, as from a gateway. */
  loseAnswer(
    target: string,
    { times = 1, ...how }: Pick<Interference, 'times' | 'every' | 'status'> = {},
  ): Promise<() => Promise<void>> {
    return this.interfere({ target, isCarriedOut: true, times: how.every ? undefined : times, ...how });
  }

  /** Answers with status 200 without carrying out the call. A string is sent as a web page, anything else as data. */
  answerWith(target: string, answer: unknown, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, answer, times });
  }

  /** The target is normally a whole service: "/api/inv/**". */
  exaggerate(target: string, extreme: Extreme): Promise<() => Promise<void>> {
    return this.interfere({ target, extreme });
  }

  /** Keeps the calls waiting until the returned function is called. */
  hold(target: string, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, hold: true, times });
  }

  /** Like `hold`, but then refuses the calls. */
  holdAndRefuse(target: string, status: number, message?: string): Promise<() => Promise<void>> {
    return this.interfere({ target, hold: true, status, message });
  }

  /** Refuses all present access tokens, so that the app has to renew them. */
  expireTokens(): Promise<void> {
    return this.send('POST', 'expireTokens');
  }

  /** The digits in the latest captcha picture. */
  async captchaAnswer(): Promise<string> {
    const { captchaAnswer } = await this.send<{ captchaAnswer: string | null }>('GET', 'secrets');
    return captchaAnswer ?? '';
  }

  /** The last code that was sent to the number as a text message. */
  async oneTimeCode(mobileNumber: string): Promise<string> {
    const { codes } = await this.send<{ codes: Record<string, string> }>('GET', 'secrets');
    return codes[mobileNumber] ?? '';
  }

  /** Returns a function that ends the interference. */
  private async interfere(interference: Interference): Promise<() => Promise<void>> {
    const { id } = await this.send<{ id: number }>('POST', 'interferences', interference);
    return () => this.send('DELETE', `interferences?id=${id}`);
  }

  private async send<Data = void>(method: string, path: string, data?: unknown): Promise<Data> {
    const response = await axios.request<Data>({
      method,
      url: `http://127.0.0.1:${this.port}/__control/${path}`,
      data,
    });
    return response.data;
  }
}
