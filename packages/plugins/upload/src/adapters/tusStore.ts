import AsyncStorage from '@react-native-async-storage/async-storage';
import { canStoreURLs, defaultOptions, type PreviousUpload, type UploadOptions } from 'tus-js-client';

/** Stores the addresses of unfinished uploads. */
export type TusStore = NonNullable<UploadOptions['urlStorage']>;

const PREFIX = 'tus::';

/** Uses the local storage of the browser, or of the phone. */
export function createLocalStorageTusStore(): TusStore {
  return canStoreURLs ? defaultOptions.urlStorage : phoneStore;
}

const phoneStore: TusStore = {
  findAllUploads: () => uploadsUnder(PREFIX),
  findUploadsByFingerprint: fingerprint => uploadsUnder(`${PREFIX}${fingerprint}::`),
  removeUpload: key => AsyncStorage.removeItem(key),
  async addUpload(fingerprint, upload) {
    // The key has a random part, because two copies of a file have the same fingerprint.
    const key = `${PREFIX}${fingerprint}::${Math.random().toString(36).slice(2)}`;
    await AsyncStorage.setItem(key, JSON.stringify(upload));
    return key;
  },
};

/** Skips an upload that can't be read. Its file is then sent from the beginning. */
async function uploadsUnder(prefix: string): Promise<PreviousUpload[]> {
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(prefix));
  return (await AsyncStorage.multiGet(keys)).flatMap(([urlStorageKey, text]) => {
    try {
      return [{ ...JSON.parse(text ?? ''), urlStorageKey }];
    } catch {
      return [];
    }
  });
}
