import { Linking } from 'react-native';

import { originOf } from '../server/address';

/** Opens a web address in the system's browser. False if it isn't a web address, or can't be opened. */
export async function openAddress(address: string): Promise<boolean> {
  if (!originOf(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}
