import AsyncStorage from '@react-native-async-storage/async-storage';
import type { PreviousUpload } from 'tus-js-client';

import { createLocalStorageTusStore } from './tusStore';

// The library as a phone has it, without a storage of its own.
jest.mock('tus-js-client', () => ({ canStoreURLs: false }));

const noteOf = (uploadUrl: string) => ({ uploadUrl }) as PreviousUpload;

test('on a phone, notes outlast the store, are found by their file, and go when they are removed', async () => {
  const earlier = createLocalStorageTusStore();
  const key = await earlier.addUpload('letter', noteOf('https://files/1'));
  await earlier.addUpload('letter-2', noteOf('https://files/2'));
  await AsyncStorage.setItem('tus::letter::torn', '{');

  const later = createLocalStorageTusStore();
  expect(await later.findUploadsByFingerprint('letter')).toEqual([
    { uploadUrl: 'https://files/1', urlStorageKey: key },
  ]);
  await later.removeUpload(key);
  expect(await later.findAllUploads()).toMatchObject([{ uploadUrl: 'https://files/2' }]);
});
