/*
 * Keeps texts in the device's secure store under prefixed keys. Unlike in `preferences`, a failed
 * call rejects, so callers must handle it.
 */
import * as SecureStore from 'expo-secure-store';

const PREFIX = 'korva.';

export const secureStorage = {
  get: (key: string): Promise<string | null> => SecureStore.getItemAsync(PREFIX + key),
  set: (key: string, text: string): Promise<void> => SecureStore.setItemAsync(PREFIX + key, text),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(PREFIX + key),
};
