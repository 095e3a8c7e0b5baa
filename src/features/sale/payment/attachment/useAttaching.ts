import { useState } from 'react';

import { showToast } from '@/design';
import {
  AttachmentError,
  type CropRect,
  finishImage,
  type ImageSource,
  type PickedImage,
  pickImage,
  rotateImage,
} from '@/design/pictures';
import { type ChangeHandlers, SHEET_LEAVES_MS, useChange } from '@/patterns';

import { saleKeys } from '../../keys';
import { uploadPaymentImage } from '../service';
import { attachmentFields, type ImageSlot, invalidIdField } from './rules';

interface HeldImage extends ImageSlot {
  image: PickedImage;
}

type Upload = HeldImage & { crop: CropRect | null };

/** A new picture replaces the old one in its slot, so sending it twice does no harm. */
function useUploadPaymentImage(orderHeaderId: string, paymentId: string, handlers: ChangeHandlers<Upload>) {
  return useChange<Upload>(
    {
      key: ['sale', 'paymentImage', paymentId],
      title: 'پیوست تصویر',
      send: async ({ slot, image, crop }) =>
        uploadPaymentImage(orderHeaderId, paymentId, slot, await finishImage(image, crop)),
      stale: [saleKeys.payment(orderHeaderId)],
      doneText: 'تصویر پیوست شد.',
    },
    handlers,
  );
}

/** Takes, crops and uploads a picture. It is kept until it has been uploaded, or the user cancels. */
export function useAttaching(orderHeaderId: string, paymentId: string) {
  const [held, setHeld] = useState<HeldImage | null>(null);
  const [rotation, setRotation] = useState<'running' | 'failed' | null>(null);
  const upload = useUploadPaymentImage(orderHeaderId, paymentId, {
    onDone: () => setHeld(null),
    isShown: !!held,
  });
  const isBusy = rotation === 'running' || upload.isBusy;

  async function pick(slot: ImageSlot, source: ImageSource) {
    if (invalidIdField(attachmentFields(orderHeaderId, paymentId, slot.slot))) {
      return showToast('ابتدا خودِ ردیفِ پرداخت را ثبت کنید، سپس تصویر را ضمیمه کنید.', 'danger');
    }
    // The system's picker doesn't open while a sheet is still sliding out.
    await new Promise(resolve => setTimeout(resolve, SHEET_LEAVES_MS));
    const image = await pickImage(source).catch(error => {
      showToast(error instanceof AttachmentError ? error.message : 'انتخاب تصویر انجام نشد.', 'danger');
    });
    if (image) setHeld({ ...slot, image });
  }

  async function rotate() {
    if (!held) return;
    setRotation('running');
    const image = await rotateImage(held.image).catch(() => null);
    if (image) setHeld({ ...held, image });
    setRotation(image ? null : 'failed');
  }

  function send(crop: CropRect | null) {
    setRotation(null);
    if (held) void upload.run({ ...held, crop });
  }

  function cancel() {
    if (isBusy) return;
    setRotation(null);
    setHeld(null);
  }

  const failure = rotation === 'failed' ? 'چرخاندن تصویر انجام نشد.' : upload.message;
  // The cropper closes when the server has the picture, even if the payments are still loading.
  const isStored = upload.isBusy && !upload.isSending;
  return { held: isStored ? null : held, isBusy, failure, pick, rotate, send, cancel };
}
