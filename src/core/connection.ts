import NetInfo from '@react-native-community/netinfo';

import { appConfig } from './config';

/** Tells at every change whether the phone is online. */
export function watchConnection(setOnline: (isOnline: boolean) => void): () => void {
  let changes = 0;

  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    const change = ++changes;
    // Until it has been tried, the internet counts as reachable.
    if (isConnected !== true || isInternetReachable !== false) return setOnline(isConnected === true);
    void platformAnswers().then(answers => {
      if (change === changes) setOnline(answers);
    });
  });
}

/**
 * Android takes the internet for unreachable as soon as Google's servers are. The platform may well answer all the same:
 * from within the country while the lines abroad are cut, or from the developer's own machine.
 */
function platformAnswers(): Promise<boolean> {
  return fetch(appConfig.apiRoot, { method: 'HEAD' }).then(
    () => true,
    () => false,
  );
}
