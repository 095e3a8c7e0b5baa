/*
 * Fetches the version information and derives the update decision from it. Callers share one
 * cached answer through the query key.
 */
import { useQuery } from '@tanstack/react-query';

import { appConfig } from '@/core/config';
import { lasting } from '@/core/server/queryClient';

import { decideUpdate, type UpdateDecision } from './rules';
import { fetchAppVersion } from './service';

/**
 * 6 × 60 × 60 × 1000 milliseconds.
 */
const SIX_HOURS_MS = 21_600_000;

export function useAppVersionInfo() {
  const { installChannel } = appConfig;
  return useQuery({
    queryKey: ['appUpdate', 'version', installChannel],
    queryFn: ({ signal }) => fetchAppVersion(installChannel, signal),
    ...lasting(SIX_HOURS_MS),
    retry: false,
    refetchOnWindowFocus: true,
  });
}

export function useAppUpdate(): UpdateDecision {
  const { data: info } = useAppVersionInfo();
  // While loading, or after a failed first request, there is no update, so a missing answer never
  // blocks the user.
  return info ? decideUpdate(appConfig.version, info) : { kind: 'none' };
}
