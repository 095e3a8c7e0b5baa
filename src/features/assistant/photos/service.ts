/*
 * Talks to the chat service about receipt photos: one call uploads a photo and returns its
 * attachment, the other asks where the receipt lies in the picture. They treat failure in opposite
 * ways. An upload that is answered with a failure throws `ReceiptUploadError`, whose `code` lets
 * the caller choose the next step, while a failed suggestion just becomes null.
 */
import { isJsonObject } from '@/core/server/fields';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';
import type { CropRect, PickedImage } from '@/design/pictures';

import { serverMessage, SESSION_EXPIRED } from '../errors';
import type { ScannedCode } from '../payloads';
import { postPicture } from '../postForm';

export const PHOTO_UNREAD = 'عکس رسید خوانده نشد؛ دوباره تلاش کنید.';

export type ReceiptBox = CropRect;
export type ReceiptPhotoKind = 'auto' | 'pos_voucher' | 'bank_transfer';

export interface ReceiptPhoto extends PickedImage {
  name: string;
  /** The frame that the service suggests; null if it has none, undefined until it has answered. */
  suggestion?: ReceiptBox | null;
}

/**
 * `code` is the service's own word for the reason, and is undefined if it gave none.
 */
export class ReceiptUploadError extends Error {
  constructor(
    message: string,
    readonly status: number,
    readonly code?: 'low_quality' | 'crop_required' | (string & {}),
  ) {
    super(message);
  }
}

interface ReceiptUpload {
  photo: ReceiptPhoto;
  /** Null for the whole picture. */
  box: ReceiptBox | null;
  sessionId: string | null;
  kind: ReceiptPhotoKind;
  /** Reads the photo even if its quality is low. */
  force: boolean;
}

export interface ReceiptAttachment {
  attachment_id: string;
  barcodes: ScannedCode[];
}

export async function uploadReceipt({
  photo,
  box,
  sessionId,
  kind,
  force,
}: ReceiptUpload): Promise<ReceiptAttachment> {
  // `postPicture` leaves out fields without a value, so a null `box` or a false `force` is not
  // sent at all. A box with x 10, y 20, w 300 and h 400 goes as "10,20,300,400".
  const response = await postPicture('attachments', photo, {
    kind,
    box: box && [box.x, box.y, box.w, box.h].join(','),
    sessionId,
    force: force && 'true',
  });
  if (!response) throw new ReceiptUploadError(SESSION_EXPIRED, 401);

  // An error page may not be JSON. The failure must still reach the caller with its status, not as
  // a parsing error.
  const body = await response.json().catch(() => null);
  const { attachment_id, barcodes, code } = isJsonObject(body) ? body : ({} as Record<string, unknown>);
  // A successful status is not enough: without an id there is nothing to attach to a question.
  if (response.ok && attachment_id)
    return { attachment_id: textOf(attachment_id), barcodes: arrayOf(barcodes) };
  throw new ReceiptUploadError(serverMessage(body, PHOTO_UNREAD), response.status, textOf(code) || undefined);
}

/** Never fails: without a suggestion, the frame starts in its default position. */
export async function suggestReceiptBox(photo: ReceiptPhoto): Promise<ReceiptBox | null> {
  const body = await postPicture('attachments/suggest-box', photo)
    .then(response => (response?.ok ? response.json() : null))
    .catch(() => null);
  return isJsonObject(body) && isBox(body.suggestion) ? body.suggestion : null;
}

/**
 * `Number.isFinite` doesn't convert, so a numeric string such as "10" is refused along with NaN
 * and missing sides.
 */
function isBox(value: unknown): value is ReceiptBox {
  return isJsonObject(value) && [value.x, value.y, value.w, value.h].every(Number.isFinite);
}
