import type { PaymentDetail } from '../records';

export interface ImageSlot {
  /** 0 if the payment has only one picture. */
  slot: number;
  title: string;
}

export const CHEQUE_IMAGE_SLOTS: ImageSlot[] = [
  { slot: 1, title: 'روی چک' },
  { slot: 2, title: 'پشت چک' },
];

const GUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
const FILE_ENDINGS: Record<string, string> = { 'image/png': 'png', 'image/gif': 'gif' };

/** Empty if the slot has no picture. The scheme of a web address is put in lower case, so that it is recognised. */
export function storedImageOf({ imageName, imageNames }: PaymentDetail, slot: number): string {
  const name = slot === 2 ? imageNames?.[1] : (slot === 1 && imageNames?.[0]) || imageName;
  return (name ?? '').replace(/^https?:/i, scheme => scheme.toLowerCase());
}

export function attachmentFields(orderHeaderId: string, id: string, slot: number): Record<string, string> {
  return { orderHeaderId, id, isCreatPaymentDetail: 'false', ...(slot !== 0 && { slot: String(slot) }) };
}

/** The first id field whose value can't be an id of the server. */
export function invalidIdField(fields: Record<string, string>): string | undefined {
  return Object.keys(fields).find(name => /id$/i.test(name) && !GUID.test(fields[name]));
}

export function uploadFileName(mimeType: string): string {
  return `receipt.${FILE_ENDINGS[mimeType] ?? 'jpg'}`;
}
