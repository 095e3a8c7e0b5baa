import { api } from '@/core/api';

import type { UserProfile } from './rules';

export async function fetchProfile(signal: AbortSignal): Promise<UserProfile> {
  const { data } = await api.user.get<UserProfile>('profile', { signal });
  return data;
}
