import { hasServerMessage } from './envelope';
import type { ResponseTransform, ServiceClient } from './httpClient';

export interface MessageProbe {
  /** The server has said something itself, and the app has shown it: the screen needs no toast of its own. */
  hadMessage: boolean;
}

/** For a write that turns out to have arrived earlier: whatever the server said of it got lost. */
export const NO_MESSAGE: MessageProbe = { hadMessage: false };

/** Looks at one call's answer as it came, before it is unwrapped. Pass `transformResponse` with that call. */
export function messageProbe(client: Pick<ServiceClient, 'defaults'>) {
  const probe: MessageProbe = { hadMessage: false };
  const look: ResponseTransform = body => {
    probe.hadMessage = hasServerMessage(body);
    return body;
  };
  return { probe, transformResponse: [...client.defaults.transformResponse, look] };
}

/** A change's `doneText`: the app's own toast stays silent where the server has spoken. */
export function unlessServerSpoke(text: string): (answer: MessageProbe) => string | null {
  return ({ hadMessage }) => (hadMessage ? null : text);
}
