import { useMemo } from 'react';

import { appConfig } from '../config';
import { useSession } from '../session/SessionProvider';
import { originOf } from './address';

interface ServerImageSource {
  uri: string;
  headers?: { Authorization: string };
}

export function serverImageUrl(path: string): string {
  return /^https?:\/\//.test(path) ? path : appConfig.services.image + path.replace(/^\/+/, '');
}

/** The source of a stored picture for the signed-in user; null without a path or a session. */
export function useServerImage(path: string | null | undefined): ServerImageSource | null {
  const accessToken = useSession().tokens?.accessToken;
  // The image view fetches again for every new source object, so it stays the same while its contents do.
  return useMemo(
    () => (typeof path === 'string' && path && accessToken ? imageSource(path, accessToken) : null),
    [path, accessToken],
  );
}

/** The token is for the platform's own servers; any other address gets the plain request of a browser. */
export function imageSource(path: string, accessToken: string): ServerImageSource {
  const uri = serverImageUrl(path);
  return originOf(uri) === originOf(appConfig.apiRoot)
    ? { uri, headers: { Authorization: `Bearer ${accessToken}` } }
    : { uri };
}
