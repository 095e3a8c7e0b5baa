import axios from 'axios';

import type { Interference, RequestRecord } from './Control';
import type { Extreme } from './extremes';

/**
 * A test's hand on a local platform. Targets are addresses, with or without a method: "POST /api/sal/order",
 * "/api/inv/**"; "*" is one path segment, "**" anything.
 */
export class PlatformControl {
  constructor(private readonly port: number) {}

  /** Fresh sample data, nobody signed in, no interference. */
  reset(): Promise<void> {
    return this.send('POST', 'reset');
  }

  /** The calls that came in, the oldest first. */
  requests(target = '**'): Promise<RequestRecord[]> {
    return this.send('GET', `requests?${new URLSearchParams({ target })}`);
  }

  /** What those calls carried. */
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
   * The next streamed answer halts after so many events, and breaks off when the function that this gives is called. A
   * browser forgets what it hasn't read of a broken answer, so wait for what must be there first.
   */
  breakStream(target: string, eventsBeforeBreak: number): Promise<() => Promise<void>> {
    return this.interfere({ target, eventsBeforeBreak, times: 1 });
  }

  /** The platform does what was asked, and the app never hears of it; or hears the given status, as from a gateway. */
  loseAnswer(
    target: string,
    { times = 1, ...how }: Pick<Interference, 'times' | 'every' | 'status'> = {},
  ): Promise<() => Promise<void>> {
    return this.interfere({ target, isCarriedOut: true, times: how.every ? undefined : times, ...how });
  }

  /** Answers with status 200 and does nothing: a text goes out as a web page, anything else as the answer's data. */
  answerWith(target: string, answer: unknown, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, answer, times });
  }

  /** Meant for a whole service: "/api/inv/**". */
  exaggerate(target: string, extreme: Extreme): Promise<() => Promise<void>> {
    return this.interfere({ target, extreme });
  }

  /** Keeps the calls waiting until the function that it gives is called. */
  hold(target: string, times?: number): Promise<() => Promise<void>> {
    return this.interfere({ target, hold: true, times });
  }

  /** The same, and then they are refused. */
  holdAndRefuse(target: string, status: number, message?: string): Promise<() => Promise<void>> {
    return this.interfere({ target, hold: true, status, message });
  }

  /** From now on every access token is refused until it has been renewed. */
  expireTokens(): Promise<void> {
    return this.send('POST', 'expireTokens');
  }

  /** What the latest captcha picture shows. */
  async captchaAnswer(): Promise<string> {
    const { captchaAnswer } = await this.send<{ captchaAnswer: string | null }>('GET', 'secrets');
    return captchaAnswer ?? '';
  }

  /** The code that was last sent to the number as a text message. */
  async oneTimeCode(mobileNumber: string): Promise<string> {
    const { codes } = await this.send<{ codes: Record<string, string> }>('GET', 'secrets');
    return codes[mobileNumber] ?? '';
  }

  /** Gives the function that ends the interference. */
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
