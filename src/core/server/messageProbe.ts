import { hasServerMessage } from './envelope';
import type { ResponseTransform, ServiceClient } from './httpClient';

export interface MessageProbe {
  /** The server has sent a message, and the app has shown it, so the screen needs no toast of its own. */
  hadMessage: boolean;
}

/** For a change in doubt that has arrived after all: the server's message got lost with its answer. */
export const NO_MESSAGE: MessageProbe = { hadMessage: false };

/** Checks one call's answer for a message, before it is unwrapped. Pass `transformResponse` with that call. */
export function messageProbe(client: Pick<ServiceClient, 'defaults'>) {
  const probe: MessageProbe = { hadMessage: false };
  const look: ResponseTransform = body => {
    probe.hadMessage = hasServerMessage(body);
    return body;
  };
  return { probe, transformResponse: [...client.defaults.transformResponse, look] };
}

/** For a change's `doneText`: the app's own toast shows only if the server sent no message. */
export function unlessServerSpoke(text: string): (answer: MessageProbe) => string | null {
  return ({ hadMessage }) => (hadMessage ? null : text);
}
