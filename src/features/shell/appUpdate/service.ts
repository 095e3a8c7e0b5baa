/*
 * Requests the version information for an install channel and normalises it, so callers get a list
 * of notes even if the server sent none.
 */
import { api } from '@/core/server/api';

import { type AppVersionInfo, readAppVersionInfo, type WireVersionInfo } from './rules';

export async function fetchAppVersion(channel: string, signal: AbortSignal): Promise<AppVersionInfo> {
  const params = { platform: 'android', channel };
  const { data } = await api.public.get<WireVersionInfo>('app/version', { params, signal, skipAuth: true });
  return readAppVersionInfo(data);
}
