import { useMutation } from '@tanstack/react-query';

import { fetchCaptcha, login, sendOtp } from './service';

export const useCaptcha = () => useMutation({ mutationFn: fetchCaptcha });
export const useSendOtp = () => useMutation({ mutationFn: sendOtp });
export const useLogin = () => useMutation({ mutationFn: login });
