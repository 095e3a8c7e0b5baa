/*
 * Tests the speech hook without a device: the recognizer is a mock, and its events are fired by
 * hand through the listeners that the hook registers. Each test starts listening through the
 * helper and then looks at the callbacks or the returned state.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';

import { useSpeechToText } from './useSpeechToText';

/**
 * Jest moves mock factories above the imports and lets them use outer variables just if their
 * names begin with "mock".
 */
const mockListeners: Record<string, (event: object) => void> = {};

jest.mock('expo-router', () => ({
  // A plain effect is enough here: its cleanup runs on unmount, which stands for leaving the
  // screen.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('expo-speech-recognition', () => ({
  ExpoSpeechRecognitionModule: { requestPermissionsAsync: jest.fn(), start: jest.fn(), abort: jest.fn() },
  useSpeechRecognitionEvent: (name: string, listener: () => void) => (mockListeners[name] = listener),
}));

const recognizer = jest.mocked(ExpoSpeechRecognitionModule);
const hear = (transcript: string, isFinal: boolean) =>
  act(() => mockListeners.result({ results: [{ transcript }], isFinal }));

async function listen(granted: boolean) {
  recognizer.requestPermissionsAsync.mockResolvedValue({ granted } as never);
  const [onText, onFinal] = [jest.fn(), jest.fn()];
  const hook = renderHook(() => useSpeechToText(onText, onFinal));
  // The two trailing spaces must shrink to one before the spoken words. Awaiting act lets the
  // permission promise settle, so listening has begun.
  await act(async () => hook.result.current.start('قیمت  '));
  return { ...hook, onText, onFinal };
}

test('spoken words follow the typed ones, and only a final result with words is sent', async () => {
  const { onText, onFinal } = await listen(true);
  hear('لن', false);
  hear('', true);
  hear('لنت', true);
  expect(onText.mock.calls.flat()).toEqual(['قیمت لن', 'قیمت', 'قیمت لنت']);
  expect(onFinal.mock.calls).toEqual([['قیمت لنت']]);
});

test.each(['leaving', 'sending by hand'])(
  '%s ends the listening, and a late result sends nothing',
  async how => {
    const { result, unmount, onText, onFinal } = await listen(true);
    // The mock is shared, so an abort from an earlier test could otherwise satisfy the check
    // below.
    recognizer.abort.mockClear();
    act(() => (how === 'leaving' ? unmount() : result.current.drop()));
    hear('لنت', true);
    expect(recognizer.abort).toHaveBeenCalled();
    expect([onText, onFinal].flatMap(({ mock }) => mock.calls)).toEqual([]);
  },
);

test('a refused microphone shows a message', async () => {
  const { result } = await listen(false);
  expect(result.current).toMatchObject({ isListening: false, error: 'دسترسی میکروفون داده نشده است.' });
});
