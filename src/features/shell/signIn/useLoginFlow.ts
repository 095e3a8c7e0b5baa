import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { errorText, isUncertain } from '@/core/server/apiError';
import { sessionGeneration } from '@/core/session/sessionStore';

import { useLogin } from './changes';
import type { LoginCredentials, LoginProfile } from './rules';
import { useCompleteLogin } from './useCompleteLogin';

export interface LoginFlow {
  isPending: boolean;
  /** Null unless the user has to choose a profile. The list may be empty. */
  profiles: LoginProfile[] | null;
  /** The profile of the latest try. */
  chosen: LoginProfile | null;
  error: string | null;
  clearError(): void;
  /** `onRefused` is called if the server rejects the credentials, but not if its answer is missing. */
  submit(credentials: LoginCredentials, onRefused?: () => void): void;
  choose(profile: LoginProfile): void;
  backToForm(): void;
}

interface Offer {
  profiles: LoginProfile[];
  /** The credentials that the server has accepted. The user may have changed the form meanwhile. */
  credentials: LoginCredentials;
}

/** A login: the typed credentials, the choice of a profile if there are several, and the session. */
export function useLoginFlow(): LoginFlow {
  const navigation = useNavigation();
  const { mutateAsync: login } = useLogin();
  const completeLogin = useCompleteLogin();
  const [isPending, setIsPending] = useState(false);
  const [offer, setOffer] = useState<Offer | null>(null);
  const [chosen, setChosen] = useState<LoginProfile | null>(null);
  const [error, setError] = useState<string | null>(null);

  async function attempt(credentials: LoginCredentials, profile?: LoginProfile, onRefused = () => {}) {
    setError(null);
    setChosen(profile ?? null);
    setIsPending(true);
    const generation = sessionGeneration.get();
    try {
      const outcome = await login(credentials);
      // The user may have left the screen, or have signed in another way.
      const isWanted = navigation.isFocused() && sessionGeneration.get() === generation;
      if (!isWanted) return setIsPending(false);
      if (outcome.kind === 'chooseProfile') setOffer({ profiles: outcome.profiles, credentials });
      else await completeLogin(outcome.user, profile);
    } catch (failure) {
      setError(errorText(failure, 'ارتباط با سرور برقرار نشد. دوباره تلاش کنید.'));
      if (!isUncertain(failure)) onRefused();
    }
    setIsPending(false);
  }

  return {
    isPending,
    profiles: offer?.profiles ?? null,
    chosen,
    error,
    clearError: () => setError(null),
    submit: (credentials, onRefused) => void attempt(credentials, undefined, onRefused),
    choose(profile) {
      const { shopId, ownerUserInfoId } = profile;
      if (offer) void attempt({ ...offer.credentials, shopId, ownerUserInfoId }, profile);
    },
    backToForm() {
      setOffer(null);
      setError(null);
    },
  };
}
