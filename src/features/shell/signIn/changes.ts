import { hashKey, useMutation } from '@tanstack/react-query';

import { fetchCaptcha, login, sendOtp } from './service';

// No `useChange` here: its changes belong to a session, and there is none yet.
export const useCaptcha = () => useMutation({ mutationFn: fetchCaptcha });
export const useSendOtp = () => useMutation({ mutationFn: sendOtpOnce });
export const useLogin = () => useMutation({ mutationFn: loginOnce });

const sendOtpOnce = joiningSame(sendOtp);
const loginOnce = joiningSame(login);

/** A busy phone delivers both taps of a double tap at once: the second one joins the first one's request. */
function joiningSame<Input, Result>(send: (input: Input) => Promise<Result>) {
  const underWay = new Map<string, Promise<Result>>();
  return (input: Input) => {
    const name = hashKey([input]);
    const answer = underWay.get(name) ?? send(input).finally(() => underWay.delete(name));
    underWay.set(name, answer);
    return answer;
  };
}
