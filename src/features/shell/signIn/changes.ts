import { hashKey, useMutation } from '@tanstack/react-query';

import { fetchCaptcha, login, sendOtp } from './service';

// No `useChange` here: a guarded change belongs to a session, and these run before there is one.
export const useCaptcha = () => useMutation({ mutationFn: fetchCaptcha });
export const useSendOtp = () => useMutation({ mutationFn: sendOtpOnce });
export const useLogin = () => useMutation({ mutationFn: loginOnce });

const sendOtpOnce = joiningSame(sendOtp);
const loginOnce = joiningSame(login);

/** A busy phone hands over both taps of a double tap at once: the second joins what the first has started. */
function joiningSame<Input, Result>(send: (input: Input) => Promise<Result>) {
  const underWay = new Map<string, Promise<Result>>();
  return (input: Input) => {
    const name = hashKey([input]);
    const answer = underWay.get(name) ?? send(input).finally(() => underWay.delete(name));
    underWay.set(name, answer);
    return answer;
  };
}
