/*
 * Tests `watchConnection` with a mocked NetInfo and a mocked `fetch`, so no network is involved.
 * `onlineAfter` passes connection states to the listener that `watchConnection` has registered,
 * and collects what it reports. Fake timers skip the pause before the platform is asked again.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { watchConnection } from './connection';

jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn() }));
jest.useFakeTimers();

type Change = Pick<NetInfoState, 'isConnected' | 'isInternetReachable'>;

/** What the app is told after these changes, while the platform gives these answers. The last one is repeated. */
async function onlineAfter(changes: Change[], ...platformAnswers: boolean[]): Promise<boolean[]> {
  global.fetch = jest.fn(async () => {
    const answers = platformAnswers.length > 1 ? platformAnswers.shift() : platformAnswers[0];
    // A rejected `fetch` stands for a platform that doesn't answer.
    if (!answers) throw new Error();
    return new Response();
  });
  const heard: boolean[] = [];
  watchConnection(isOnline => heard.push(isOnline));
  const tell = jest.mocked(NetInfo.addEventListener).mock.lastCall![0];
  changes.forEach(change => tell(change as NetInfoState));
  // Nine seconds leave time for one repeated question, after 5 s, but not for a second one after
  // 10 s.
  await jest.advanceTimersByTimeAsync(9_000);
  return heard;
}

const NOT_TRIED = { isConnected: true, isInternetReachable: null };
const CUT_OFF = { isConnected: true, isInternetReachable: false };
const NO_NETWORK = { isConnected: false, isInternetReachable: false };

test('if Google can’t be reached, the platform itself decides whether the phone is online', async () => {
  expect(await onlineAfter([NOT_TRIED], false)).toEqual([true]);
  expect(await onlineAfter([NO_NETWORK], true)).toEqual([false]);
  expect(await onlineAfter([CUT_OFF], true)).toEqual([true]);
  expect(await onlineAfter([CUT_OFF], false, true)).toEqual([false, true]);
});

// Both changes arrive before the first answer can, so only the second one is reported.
test('an answer that arrives after the next change is ignored', async () => {
  expect(await onlineAfter([CUT_OFF, NO_NETWORK], true)).toEqual([false]);
});
