import { useMutation } from '@tanstack/react-query';

import { fetchCaptcha, login, sendOtp } from './service';

// No `useChange` here: a guarded change belongs to a session, and these run before there is one.
export const useCaptcha = () => useMutation({ mutationFn: fetchCaptcha });
export const useSendOtp = () => useMutation({ mutationFn: sendOtp });
export const useLogin = () => useMutation({ mutationFn: login });
