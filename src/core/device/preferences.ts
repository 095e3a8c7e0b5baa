import AsyncStorage from '@react-native-async-storage/async-storage';

const PREFIX = 'korva.pref.';

/** Small display choices. If one can't be read or written, the default is used, and no error is shown. */
export const preferences = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(PREFIX + key).catch(() => null),

  async set(key: string, value: string | null | undefined): Promise<void> {
    const written =
      value == null ? AsyncStorage.removeItem(PREFIX + key) : AsyncStorage.setItem(PREFIX + key, value);
    await written.catch(() => {});
  },
};
