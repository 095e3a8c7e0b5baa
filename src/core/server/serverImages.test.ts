/*
 * Checks that a relative path is completed with the image service's address, and that the token
 * goes along only to the origin of `apiRoot`. The last two addresses merely begin with the same
 * text, so they get none.
 */
import { appConfig } from '../config';
import { imageSource } from './serverImages';

const { apiRoot, services } = appConfig;

test.each([
  ['/goods/1.png', `${services.image}goods/1.png`, true],
  [`${apiRoot}/api/chat/help/1.png`, `${apiRoot}/api/chat/help/1.png`, true],
  ['https://pictures.test/1.png', 'https://pictures.test/1.png', false],
  [`${apiRoot}.pictures.test/1.png`, `${apiRoot}.pictures.test/1.png`, false],
  [`${apiRoot}@pictures.test/1.png`, `${apiRoot}@pictures.test/1.png`, false],
])('%s gets the token only if it is the platform’s own', (path, uri, getsToken) => {
  expect(imageSource(path, 'secret')).toEqual(
    getsToken ? { uri, headers: { Authorization: 'Bearer secret' } } : { uri },
  );
});
