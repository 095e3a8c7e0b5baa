import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { errorText, isUncertain } from '@/core/server/apiError';
import { sessionGeneration } from '@/core/session/sessionStore';

import { useLogin } from './changes';
import type { LoginCredentials, LoginProfile } from './rules';
import { useCompleteLogin } from './useCompleteLogin';

export interface LoginFlow {
  isPending: boolean;
  /** While there is a list, even an empty one, the user is to choose from it. */
  profiles: LoginProfile[] | null;
  /** The profile of the latest try. */
  chosen: LoginProfile | null;
  error: string | null;
  clearError(): void;
  /** `onRefused`: the server has said no to these credentials; a failure on the way says nothing about them. */
  submit(credentials: LoginCredentials, onRefused?: () => void): void;
  choose(profile: LoginProfile): void;
  backToForm(): void;
}

interface Offer {
  profiles: LoginProfile[];
  /** What the server accepted; the form may have been changed while it answered. */
  credentials: LoginCredentials;
}

/** A login attempt, from the typed credentials over the choice of a profile to the session. */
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
      // Whoever has left the screen, or is in by another login, has given this one up.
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
