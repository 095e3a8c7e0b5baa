/*
 * Holds the state of a receipt photo from picking to upload. A picked or rotated photo is shown at
 * once, and its suggested frame is filled in when the service answers. Rotation and upload share
 * one lock, so they can't overlap. Late results are matched to the held photo by `uri`, which must
 * therefore differ for each picture.
 */
import { useRef, useState } from 'react';

import { AttachmentError, type PickedImage, pickImage, rotateImage } from '@/design/pictures';

import {
  PHOTO_UNREAD,
  type ReceiptAttachment,
  type ReceiptBox,
  type ReceiptPhoto,
  type ReceiptPhotoKind,
  ReceiptUploadError,
  suggestReceiptBox,
  uploadReceipt,
} from './service';

interface PhotoListeners {
  getSessionId: () => string | null;
  onUploaded: (attachment: ReceiptAttachment) => void;
  /** The text of the error line; empty clears it. */
  onError: (text: string) => void;
}

interface LowQuality {
  /**
   * The refused photo and its box are kept here, because the held photo is dropped by then and a
   * forced retry needs both.
   */
  photo: ReceiptPhoto;
  box: ReceiptBox | null;
  message: string;
}

/** Picks a photo of a receipt, lets the user frame and rotate it, and uploads it. */
export function useReceiptPhotos({ getSessionId, onUploaded, onError }: PhotoListeners) {
  const [photo, setPhoto] = useState<ReceiptPhoto | null>(null);
  // Nothing in this hook resets the kind, so it carries over to the next photo.
  const [kind, setKind] = useState<ReceiptPhotoKind>('auto');
  const [lowQuality, setLowQuality] = useState<LowQuality | null>(null);
  const [isBusy, setIsBusy] = useState(false);
  // Both taps of a double tap arrive before the buttons are disabled.
  const isWorking = useRef(false);

  /** A late answer must not change a photo that the user has rotated, dropped or replaced meanwhile. */
  function replaceHeld({ uri }: ReceiptPhoto, change: (held: ReceiptPhoto) => ReceiptPhoto | null) {
    // The updater form reads the photo held at that moment, not the one from the render in which
    // the request began.
    setPhoto(held => (held?.uri === uri ? change(held) : held));
  }

  function withSuggestionToCome(image: PickedImage): ReceiptPhoto {
    const next = { ...image, name: image.file?.name ?? 'receipt.jpg' };
    void suggestReceiptBox(next).then(suggestion => replaceHeld(next, held => ({ ...held, suggestion })));
    return next;
  }

  // `work` must handle its own failures: the lock is released after the `await`, so a rejection
  // would leave the buttons busy.
  async function alone(work: () => Promise<void>) {
    if (isWorking.current) return;
    isWorking.current = true;
    setIsBusy(true);
    onError('');
    await work();
    isWorking.current = false;
    setIsBusy(false);
  }

  function pick(source: 'camera' | 'gallery') {
    onError('');
    // A pick without an image leaves the held photo as it is.
    pickImage(source).then(
      image => image && setPhoto(withSuggestionToCome(image)),
      failure => onError(failure instanceof AttachmentError ? failure.message : PHOTO_UNREAD),
    );
  }

  function rotatePhoto(shown: ReceiptPhoto) {
    void alone(() =>
      rotateImage(shown).then(
        image => {
          // Made outside the updater, since React may run an updater twice and each run would ask
          // for another suggestion.
          const turned = withSuggestionToCome(image);
          replaceHeld(shown, () => turned);
        },
        () => onError('چرخاندن عکس انجام نشد؛ دوباره تلاش کنید.'),
      ),
    );
  }

  function upload(sent: ReceiptPhoto, box: ReceiptBox | null, force = false) {
    function accept(attachment: ReceiptAttachment) {
      replaceHeld(sent, () => null);
      onUploaded(attachment);
    }

    function refuse(failure: unknown) {
      const { code, message } =
        failure instanceof ReceiptUploadError ? failure : { code: '', message: PHOTO_UNREAD };
      // A forced retry has no held photo, so the cropper opens again with the one just sent,
      // unless the user has picked another meanwhile.
      if (code === 'crop_required') setPhoto(held => held ?? sent);
      else replaceHeld(sent, () => null);
      if (code === 'low_quality') setLowQuality({ photo: sent, box, message });
      else onError(message);
    }

    void alone(() => {
      // Inside the lock, so that a tap that is ignored doesn't remove the notice.
      setLowQuality(null);
      return uploadReceipt({ photo: sent, box, sessionId: getSessionId(), kind, force }).then(accept, refuse);
    });
  }

  return {
    photo,
    kind,
    lowQuality,
    isBusy,
    setKind,
    pick,
    rotatePhoto,
    upload,
    dropPhoto: () => setPhoto(null),
    dropLowQuality: () => setLowQuality(null),
  };
}
