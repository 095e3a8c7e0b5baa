import { formatJalaliDate } from '@/core/format/dates';
import { rialText } from '@/core/format/money';
import { type DevFixtureFile, type DevFixtureForm, DevFixtureRefusal } from '@/core/server/devFixtures';
import { seller } from '@/features/sampleBusiness/businesses';
import { goods } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';
import { totalsOf } from '@/features/sampleBusiness/living/orderBook';

import type { BarcodeResult } from '../payloads';
import { billedAt, invoicesOf } from './books';
import { productOf } from './goodsAnswers';
import type { Talk } from './talks';

/** The sample service can't see pictures. Their size and shape decide which of its answers you get. */

/** Pixels. A picture with a shorter side counts as unreadable. */
const LEAST_SIDE = 200;

export interface Attachment {
  id: string;
  /** The values "read" from the picture are computed from this number. */
  seed: number;
  isTransfer: boolean;
  imagePath: string;
}

export const attachments = living(() => new Map<string, Attachment>());

/** Reads the size from the frame header of a JPEG, the format that the app sends. */
function pictureIn({ files: [file] }: DevFixtureForm): DevFixtureFile & { width: number; height: number } {
  const view = file && new DataView(file.bytes.buffer, file.bytes.byteOffset, file.bytes.length);
  for (
    let at = 2;
    view && at + 9 < view.byteLength && view.getUint8(at) === 0xff;
    at += 2 + view.getUint16(at + 2)
  ) {
    if ([0xc0, 0xc2].includes(view.getUint8(at + 1))) {
      return { ...file, height: view.getUint16(at + 5), width: view.getUint16(at + 7) };
    }
  }
  throw new DevFixtureRefusal(400, 'این فایل عکس نیست.');
}

export function suggestBox(form: DevFixtureForm) {
  const { width, height } = pictureIn(form);
  const [x, y] = [width * 0.2, height * 0.08].map(Math.round);
  return { suggestion: { x, y, w: width - 2 * x, h: height - 2 * y } };
}

/** Receipts are upright, so in a wide picture the user has to frame the receipt. */
export function takeAttachment(form: DevFixtureForm) {
  const { width, height, imagePath } = pictureIn(form);
  const { kind, box, force } = form.fields;
  if (Math.min(width, height) < LEAST_SIDE && force !== 'true') {
    throw new DevFixtureRefusal(422, 'وضوح عکس کم است و شاید درست خوانده نشود.', {}, 'low_quality');
  }
  if (width > height && !box) throw new DevFixtureRefusal(422, 'دور رسید کادر بکشید.', {}, 'crop_required');

  const seed = freshNumber();
  const id = sampleId('other', seed);
  attachments().set(id, { id, seed, isTransfer: kind === 'bank_transfer', imagePath });
  return { attachment_id: id, barcodes: [{ type: 'QR', text: `PAY-${seed}` }] };
}

/** A square picture counts as the QR code of the newest invoice, any other as the barcode of a part. */
export function readBarcode(form: DevFixtureForm, asker: Pick<Talk, 'buyer'>): BarcodeResult {
  const { width, height, bytes } = pictureIn(form);
  const invoice = invoicesOf(asker).at(0);
  if (Math.min(width, height) < LEAST_SIDE) return { codes: [], message: 'در این عکس کدی پیدا نشد.' };
  if (width !== height || !invoice) {
    const good = goods[bytes.length % goods.length];
    return { codes: [{ type: 'Code128', text: good.partNumber }], products: { items: [productOf(good)] } };
  }
  return {
    codes: [{ type: 'QR', text: invoice.invoiceNo }],
    document: {
      document_id: invoice.orderHeaderId,
      title: 'فاکتور فروش',
      status: 'valid',
      number: invoice.invoiceNo,
      date: formatJalaliDate(billedAt(invoice)),
      issuer_name: seller.businessName,
      amount_text: rialText(totalsOf(invoice).payable),
      can_navigate: true,
      page_path: '/seller/invoice',
    },
  };
}
