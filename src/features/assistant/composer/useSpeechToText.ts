import { useFocusEffect } from 'expo-router';
import {
  ExpoSpeechRecognitionModule as recognizer,
  useSpeechRecognitionEvent,
} from 'expo-speech-recognition';
import { useCallback, useRef, useState } from 'react';

const SILENCE_MS = 5000;

const ERROR_TEXTS: Record<string, string> = {
  'no-speech': 'صدایی شنیده نشد.',
  'audio-capture': 'میکروفونی پیدا نشد.',
  'not-allowed': 'دسترسی میکروفون داده نشده است.',
  'service-not-allowed': 'تشخیص گفتار روی این گوشی فعال نیست.',
  'language-not-supported': 'زبان فارسی برای تشخیص گفتار روی این گوشی نصب نیست.',
};

/** Adds the recognised words to the typed text. Listening ends when the user leaves the screen. */
export function useSpeechToText(onText: (text: string) => void, onFinal: (text: string) => void) {
  const [isListening, setIsListening] = useState(false);
  const [error, setError] = useState('');
  /** The text that was typed before the listening began; null while not listening. */
  const prefix = useRef<string | null>(null);

  function end(errorCode?: string) {
    prefix.current = null;
    setIsListening(false);
    if (errorCode) setError(ERROR_TEXTS[errorCode] ?? 'تشخیص گفتار انجام نشد.');
  }

  useSpeechRecognitionEvent('result', ({ results, isFinal }) => {
    if (prefix.current === null) return;
    const transcript = results[0]?.transcript ?? '';
    const text = [prefix.current, transcript].filter(Boolean).join(' ');
    onText(text);
    if (isFinal && transcript.trim() !== '') onFinal(text);
  });
  useSpeechRecognitionEvent('end', () => end());
  useSpeechRecognitionEvent('error', event => end(event.error === 'aborted' ? undefined : event.error));

  /** Stops without a final result: the text has been sent already, or the user has left. */
  const drop = useCallback(() => {
    if (prefix.current !== null) recognizer.abort();
    prefix.current = null;
  }, []);
  useFocusEffect(useCallback(() => drop, [drop]));

  async function listen(typed: string) {
    const { granted } = await recognizer.requestPermissionsAsync();
    if (!granted) return end('not-allowed');
    prefix.current = typed.trimEnd();
    setIsListening(true);
    recognizer.start({
      lang: 'fa-IR',
      interimResults: true,
      continuous: false,
      androidIntentOptions: {
        EXTRA_SPEECH_INPUT_COMPLETE_SILENCE_LENGTH_MILLIS: SILENCE_MS,
        EXTRA_SPEECH_INPUT_POSSIBLY_COMPLETE_SILENCE_LENGTH_MILLIS: SILENCE_MS,
      },
    });
  }

  function start(typed: string) {
    setError('');
    // Throws in a browser without speech recognition.
    listen(typed).catch(() => end('service-not-allowed'));
  }

  return { isListening, error, start, stop: () => recognizer.stop(), drop };
}
