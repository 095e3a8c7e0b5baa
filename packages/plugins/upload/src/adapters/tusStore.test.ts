/*
 * Checks the store that is used where the tus library has none, with a second store standing for
 * the restarted app.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { PreviousUpload } from 'tus-js-client';

import { createLocalStorageTusStore } from './tusStore';

// On a phone, the library has no storage of its own.
jest.mock('tus-js-client', () => ({ canStoreURLs: false }));

const uploadTo = (uploadUrl: string) => ({ uploadUrl }) as PreviousUpload;

test('on a phone, uploads are still stored after a restart, are found by their file, and can be removed', async () => {
  const earlier = createLocalStorageTusStore();
  const key = await earlier.addUpload('letter', uploadTo('https://files/1'));
  // This fingerprint begins with "letter" too; only the "::" after it in the key keeps the two
  // apart.
  await earlier.addUpload('letter-2', uploadTo('https://files/2'));
  // Cut-off JSON under the same fingerprint, which both lookups must skip instead of failing.
  await AsyncStorage.setItem('tus::letter::torn', '{');

  const later = createLocalStorageTusStore();
  expect(await later.findUploadsByFingerprint('letter')).toEqual([
    { uploadUrl: 'https://files/1', urlStorageKey: key },
  ]);
  await later.removeUpload(key);
  expect(await later.findAllUploads()).toMatchObject([{ uploadUrl: 'https://files/2' }]);
});
