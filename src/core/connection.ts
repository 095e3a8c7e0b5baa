import NetInfo from '@react-native-community/netinfo';

/** Tells at every change whether the phone is online. */
export function watchConnection(setOnline: (isOnline: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    // Until it has been tried, the internet counts as reachable.
    setOnline(isConnected === true && isInternetReachable !== false),
  );
}
