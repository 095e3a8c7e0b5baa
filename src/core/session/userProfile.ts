import { useQuery } from '@tanstack/react-query';

import { api } from '../server/api';
import { lasting } from '../server/queryClient';
import { recordOf } from '../server/records';
import { useSession } from './SessionProvider';
import type { SessionUser } from './sessionStore';

export interface UserProfile {
  firstName?: string | null;
  lastName?: string | null;
  /** Only a person has one. */
  nationalCode?: string | null;
  /** Only a company has one, so it tells a company's profile from a person's. */
  nationalId?: string | null;
  mobileNumber?: string | null;
  profileImage?: string | null;
  ownerBusinessName?: string | null;
}

/** The data of the signed-in user: from the sign-in, and from the server's profile as soon as it is loaded. */
export function knownUser(user: SessionUser | null, profile: UserProfile | undefined) {
  return profile ? { ...user, ...profile, mobileNumber: profile.mobileNumber || user?.mobileNumber } : user;
}

async function fetchProfile(signal: AbortSignal): Promise<UserProfile> {
  const { data } = await api.user.get<UserProfile>('profile', { signal });
  return recordOf(data);
}

export function useProfile() {
  const { status, profile } = useSession();
  return useQuery({
    queryKey: ['user', 'profile', profile?.shopId],
    queryFn: ({ signal }) => fetchProfile(signal),
    enabled: status === 'signedIn',
    ...lasting(300_000),
    retry: false,
    refetchOnWindowFocus: true,
  });
}
