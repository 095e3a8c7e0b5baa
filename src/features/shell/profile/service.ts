/*
 * Fetches the profile with an abortable request and passes the answer's body through recordOf.
 */
import { api } from '@/core/server/api';
import { recordOf } from '@/core/server/records';

import type { UserProfile } from './rules';

export async function fetchProfile(signal: AbortSignal): Promise<UserProfile> {
  const { data } = await api.user.get<UserProfile>('profile', { signal });
  return recordOf(data);
}
