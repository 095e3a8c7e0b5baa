import { useState } from 'react';

import { errorText } from '@/core/apiError';

import { useLogin } from './queries';
import type { LoginCredentials, LoginProfile } from './rules';
import { useCompleteLogin } from './useCompleteLogin';

export interface LoginFlow {
  isPending: boolean;
  /** While there is a list, even an empty one, the user is to choose from it. */
  profiles: LoginProfile[] | null;
  loadingProfileId: string | null;
  error: string | null;
  clearError(): void;
  submit(credentials: LoginCredentials): void;
  choose(credentials: LoginCredentials, profile: LoginProfile): void;
  backToForm(): void;
}

/** A login attempt, from the typed credentials over the choice of a profile to the session. */
export function useLoginFlow(): LoginFlow {
  const { mutateAsync: login } = useLogin();
  const completeLogin = useCompleteLogin();
  const [isPending, setIsPending] = useState(false);
  const [profiles, setProfiles] = useState<LoginProfile[] | null>(null);
  const [loadingProfileId, setLoadingProfileId] = useState<string | null>(null);
  const [error, setError] = useState<string | null>(null);

  async function attempt(credentials: LoginCredentials, chosen?: LoginProfile) {
    setError(null);
    setIsPending(true);
    try {
      const outcome = await login(credentials);
      if (outcome.kind === 'chooseProfile') setProfiles(outcome.profiles);
      else await completeLogin(outcome.user, chosen);
    } catch (failure) {
      setError(errorText(failure, 'ارتباط با سرور برقرار نشد. دوباره تلاش کنید.'));
    }
    setIsPending(false);
    setLoadingProfileId(null);
  }

  return {
    isPending,
    profiles,
    loadingProfileId,
    error,
    clearError: () => setError(null),
    submit: credentials => void attempt(credentials),
    choose(credentials, profile) {
      setLoadingProfileId(profile.ownerUserInfoId);
      const { shopId, ownerUserInfoId } = profile;
      void attempt({ ...credentials, shopId, ownerUserInfoId }, profile);
    },
    backToForm() {
      setProfiles(null);
      setError(null);
    },
  };
}
