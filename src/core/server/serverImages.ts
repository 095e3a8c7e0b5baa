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

/** The source of a picture on the server; null without a path or a session. */
export function useServerImage(path: string | null | undefined): ServerImageSource | null {
  const accessToken = useSession().tokens?.accessToken;
  // The image view loads its picture again for every new source object, so the object only changes with its values.
  return useMemo(
    () => (typeof path === 'string' && path && accessToken ? imageSource(path, accessToken) : null),
    [path, accessToken],
  );
}

/** Only the platform's own servers get the token. A request to any other address has none. */
export function imageSource(path: string, accessToken: string): ServerImageSource {
  const uri = serverImageUrl(path);
  return originOf(uri) === originOf(appConfig.apiRoot)
    ? { uri, headers: { Authorization: `Bearer ${accessToken}` } }
    : { uri };
}
