/*
 * Defines the kinds of payment instruments on a receipt and works out where their pictures are. A
 * picture can be named in the instrument's own record or in a separate attachment list, which
 * `receiptPicturesOf` indexes by instrument id. The two sources are read by `imagesOf` and
 * `attachedImagesOf`.
 */
import type { LeafColumn, TableRow } from '@/core/server/columns';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

export const INCOMING_INSTRUMENTS = [
  { key: 'cheque', title: 'چک', path: 'chequeByReceipt/list' },
  { key: 'voucher', title: 'حواله', path: 'voucherByReceipt/list' },
  { key: 'pos', title: 'کارتخوان', path: 'posPayment/list' },
] as const;

export type InstrumentKind = (typeof INCOMING_INSTRUMENTS)[number];

/**
 * Names the record field that holds the id for each kind. A new kind needs an entry here too, or
 * the lookup by `key` no longer compiles.
 */
export const INSTRUMENT_ID_FIELD = { cheque: 'chequeId', voucher: 'voucherId', pos: 'posPaymentId' } as const;

export interface InstrumentList extends Pick<InstrumentKind, 'key' | 'title'> {
  columns: LeafColumn[];
  rows: TableRow[];
}

export interface ReceiptAttachment {
  instrumentId?: string | number | null;
  imageNames?: string[] | null;
}

/** The names of the attached pictures, by instrument id. */
export type ReceiptPictures = Record<string, string[] | undefined>;

/**
 * Columns with these field names are left out of the instrument cards.
 */
const UNSHOWN_FIELDS = ['actions', 'action', 'rowNumber'];

export function instrumentColumns(columns: readonly LeafColumn[]): LeafColumn[] {
  return columns.filter(({ field }) => !UNSHOWN_FIELDS.includes(field));
}

/**
 * Ids are turned into text, as in `attachedImagesOf`, so both sides use the same key. If an id
 * occurs twice, the later entry replaces the earlier one.
 */
export function receiptPicturesOf(attachments: ReceiptAttachment[]): ReceiptPictures {
  return Object.fromEntries(
    attachments.map(({ instrumentId, imageNames }) => [textOf(instrumentId), arrayOf(imageNames)]),
  );
}

/** The image paths in the record itself. */
export function imagesOf({ imageNames, imageName }: TableRow): string[] {
  // Blank names are dropped first, so a list with nothing but blanks still falls back to the
  // single `imageName`. Without either, the result is an empty array.
  const listed = arrayOf(imageNames).map(textOf).filter(Boolean);
  return listed.length > 0 ? listed : [textOf(imageName)].filter(Boolean);
}

export function attachedImagesOf(
  receiptId: string,
  instrumentId: unknown,
  pictures: ReceiptPictures,
): string[] {
  // Attachments hold bare names, so the path is built here: receipt 7, instrument 12 and "a.jpg"
  // give "receipt/7/12/a.jpg". An instrument without an id or attachments gives no paths.
  const id = textOf(instrumentId);
  return id ? arrayOf(pictures[id]).map(name => `receipt/${receiptId}/${id}/${name}`) : [];
}
