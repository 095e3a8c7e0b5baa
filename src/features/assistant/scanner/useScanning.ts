/*
 * Controls when pictures are sent to be read, from the camera or from the gallery. Camera
 * sightings pass two gates: the thirty-second window, kept in state because the screen shows it,
 * and the earliest time for the next frame, kept in a ref.
 */
import { useEffect, useRef, useState } from 'react';

import { pickFromGallery } from '@/design/pictures';

import type { BarcodeResult } from '../payloads';
import { BarcodeRequestError, scanBarcodeFrame } from './service';

const WINDOW_MS = 30_000;
const PAUSE_MS = 3000;
const HINT = 'بارکد یا QR را جلوی دوربین نگه دارید…';
const WINDOW_OVER = 'بارکد یا QR پیدا نشد. دوباره امتحان کنید یا اسکنر را ببندید.';

export interface ScanListeners {
  onResult: (result: BarcodeResult) => void;
  onFail: (message: string) => void;
}

const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : '');

/** The phone only detects that a code is in view. The service reads it from a photo, one at a time. */
export function useScanning(isWatching: boolean, { onResult, onFail }: ScanListeners) {
  const [status, setStatus] = useState('');
  const [isWindowOver, setIsWindowOver] = useState(false);
  const [isReadingGallery, setIsReadingGallery] = useState(false);
  const nextAllowedAt = useRef(0);

  useEffect(() => {
    // scanAgain clears isWindowOver, which runs this effect again and so starts a full new window.
    if (!isWatching || isWindowOver) return undefined;
    const timer = setTimeout(() => setIsWindowOver(true), WINDOW_MS);
    return () => clearTimeout(timer);
  }, [isWatching, isWindowOver]);

  async function onCodeInView(takeStill: () => Promise<{ uri: string }>) {
    if (isWindowOver || Date.now() < nextAllowedAt.current) return;
    // Acts as a lock while a frame is being read. The ref changes at once, so a second sighting
    // before the next render is already turned away.
    nextAllowedAt.current = Infinity;
    setStatus('بارکد دیده شد؛ در حال خواندن…');
    await takeStill()
      .then(({ uri }) => scanBarcodeFrame({ uri, mimeType: 'image/jpeg', name: 'frame.jpg' }))
      .then(
        result => (result.codes.length > 0 ? onResult(result) : setStatus(result.message || HINT)),
        failure => {
          // Only these two statuses end the scan. After others, or a failed still, the status line
          // changes and the camera goes on.
          const isBarred = failure instanceof BarcodeRequestError && [401, 403].includes(failure.status);
          return isBarred ? onFail(failure.message) : setStatus(messageOf(failure) || HINT);
        },
      );
    // Counted from the end of the reading, so a slow answer doesn't use up the pause.
    nextAllowedAt.current = Date.now() + PAUSE_MS;
  }

  async function readFromGallery() {
    const image = await pickFromGallery();
    if (!image) return;
    setIsReadingGallery(true);
    setStatus('');
    // Unlike a camera frame, a gallery picture is reported even if no code was found.
    onResult(await scanBarcodeFrame({ ...image, name: image.file?.name ?? 'barcode.jpg' }));
  }

  async function scanFromGallery() {
    await readFromGallery().catch(failure =>
      onFail(messageOf(failure) || 'عکس خوانده نشد؛ دوباره تلاش کنید.'),
    );
    // Runs after success, failure and a cancelled choice alike, so the button can't stay disabled.
    setIsReadingGallery(false);
  }

  function scanAgain() {
    setIsWindowOver(false);
    setStatus('');
  }

  return {
    status: isWindowOver ? WINDOW_OVER : status,
    isWindowOver,
    isReadingGallery,
    onCodeInView,
    scanFromGallery,
    scanAgain,
  };
}
