import AsyncStorage from '@react-native-async-storage/async-storage';
import { canStoreURLs, defaultOptions, type PreviousUpload, type UploadOptions } from 'tus-js-client';

/** Where the adapter keeps the addresses of unfinished uploads. */
export type TusStore = NonNullable<UploadOptions['urlStorage']>;

const PREFIX = 'tus::';

/** Keeps unfinished uploads in the platform's local storage: the browser's, or the phone's. */
export function createLocalStorageTusStore(): TusStore {
  return canStoreURLs ? defaultOptions.urlStorage : phoneStore;
}

const phoneStore: TusStore = {
  findAllUploads: () => notesUnder(PREFIX),
  findUploadsByFingerprint: fingerprint => notesUnder(`${PREFIX}${fingerprint}::`),
  removeUpload: key => AsyncStorage.removeItem(key),
  async addUpload(fingerprint, upload) {
    // Two copies of a file share a fingerprint.
    const key = `${PREFIX}${fingerprint}::${Math.random().toString(36).slice(2)}`;
    await AsyncStorage.setItem(key, JSON.stringify(upload));
    return key;
  },
};

/** A note that can't be read is passed over: its file then starts from the beginning. */
async function notesUnder(prefix: string): Promise<PreviousUpload[]> {
  const keys = (await AsyncStorage.getAllKeys()).filter(key => key.startsWith(prefix));
  return (await AsyncStorage.multiGet(keys)).flatMap(([urlStorageKey, text]) => {
    try {
      return [{ ...JSON.parse(text ?? ''), urlStorageKey }];
    } catch {
      return [];
    }
  });
}
