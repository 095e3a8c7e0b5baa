import { Linking } from 'react-native';

import { originOf } from '../server/address';

/** Hands a web address to the system's browser; false when it is none, or when it couldn't be opened. */
export async function openAddress(address: string): Promise<boolean> {
  if (!originOf(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
