/*
 * Loads the profile while the user is signed in, with one cache entry per shop that counts as
 * fresh for five minutes.
 */
import { useQuery } from '@tanstack/react-query';

import { useSession } from '@/core/session/SessionProvider';

import { fetchProfile } from './service';

export function useProfile() {
  const { status, profile } = useSession();
  return useQuery({
    queryKey: ['user', 'profile', profile?.shopId],
    queryFn: ({ signal }) => fetchProfile(signal),
    enabled: status === 'signedIn',
    staleTime: 300_000,
    retry: false,
  });
}
