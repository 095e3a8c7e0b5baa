/*
 * Tests the panel addresses and the pace of scanning. Only postForm is mocked, so the hook and the
 * service run with their real rules, and the number of postPicture calls equals the number of
 * frames sent. Fake timers also drive Date.now, on which the pause between frames depends.
 */
import { act, renderHook } from '@testing-library/react-native';

import { postPicture } from '../postForm';
import { documentPanelPath, panelUrl } from './panelLinks';
import { useScanning } from './useScanning';

jest.mock('../postForm');

test.each([
  [{ page_path: '/doc', document_id: 'a/b' }, 'https://panel.test/doc?referenceId=a%2Fb'],
  [{ page_path: '/doc?tab=1', document_id: '7' }, 'https://panel.test/doc?tab=1&referenceId=7'],
  [{ page_path: '/doc', can_navigate: false }, null],
  [{ page_path: '@elsewhere.test/doc' }, null],
  [{ page_path: '.elsewhere.test/doc' }, null],
  [{ page_path: ':8443/doc' }, null],
])('the address of %j', (document, address) => {
  // can_navigate is true unless the row overrides it. The root ends in two slashes to show that
  // they are trimmed before the path is joined.
  expect(panelUrl('https://panel.test//', documentPanelPath({ can_navigate: true, ...document }))).toBe(
    address,
  );
});

describe('watching for codes', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function watch(status: number, body: unknown) {
    jest
      .mocked(postPicture)
      .mockReset()
      .mockResolvedValue({ ok: status === 200, status, json: async () => body });
    const listeners = { onResult: jest.fn(), onFail: jest.fn() };
    const { result } = renderHook(() => useScanning(true, listeners));

    /** Reports a code twice: the camera does it many times a second. Returns how many frames have been sent so far. */
    async function seeAfter(ms: number) {
      act(() => jest.advanceTimersByTime(ms));
      // Both calls start before either finishes, so a count that rises by one proves that the
      // second was turned away.
      await act(() =>
        Promise.all([1, 2].map(() => result.current.onCodeInView(async () => ({ uri: 'frame' })))),
      );
      return jest.mocked(postPicture).mock.calls.length;
    }
    return { result, seeAfter, ...listeners };
  }

  test('one frame at a time, a pause after each, and none after thirty seconds until asked again', async () => {
    const { result, seeAfter } = watch(200, { codes: [], message: 'تار است' });
    // The first frame goes out at 0 ms and blocks others until 3000. At 2999 nothing is sent; at
    // 3000 the second frame follows.
    expect([await seeAfter(0), await seeAfter(2999), await seeAfter(1)]).toEqual([1, 1, 2]);
    expect(result.current.status).toBe('تار است');
    expect(await seeAfter(27_000)).toBe(2);
    act(() => result.current.scanAgain());
    // The new window starts at 30,000 ms. At 59,999 the third frame is sent; at 62,999 the pause
    // is over, but the window closed at 60,000.
    expect([await seeAfter(29_999), await seeAfter(3000)]).toEqual([3, 3]);
  });

  test.each([
    [200, { codes: [{}] }, 1, 0],
    [429, {}, 0, 0],
    [500, {}, 0, 0],
    [403, {}, 0, 1],
  ])('only a code or a missing permission ends the scan: %i', async (status, body, results, failures) => {
    const { seeAfter, onResult, onFail } = watch(status, body);
    await seeAfter(0);
    expect([onResult.mock.calls.length, onFail.mock.calls.length]).toEqual([results, failures]);
  });
});
