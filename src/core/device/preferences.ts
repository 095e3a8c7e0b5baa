import AsyncStorage from '@react-native-async-storage/async-storage';

const PREFIX = 'korva.pref.';

/** Small display choices. One that can't be read counts as not made, and one that can't be written is lost: no error is worth showing. */
export const preferences = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(PREFIX + key).catch(() => null),

  async set(key: string, value: string | null | undefined): Promise<void> {
    const written =
      value == null ? AsyncStorage.removeItem(PREFIX + key) : AsyncStorage.setItem(PREFIX + key, value);
    await written.catch(() => {});
  },
};
