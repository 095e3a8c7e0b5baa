/*
 * Sends one picture to the barcode service and returns a result that the scanner can use without
 * further checks. Each refusal becomes a BarcodeRequestError whose status tells useScanning
 * whether to go on.
 */
import { arrayOf } from '@/core/server/lists';
import { recordOf } from '@/core/server/records';

import { errorMessageOf, SESSION_EXPIRED } from '../errors';
import type { BarcodeResult } from '../payloads';
import { type PictureFile, postPicture } from '../postForm';
import { productsOf } from '../rules';

export class BarcodeRequestError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

/** The service reads the codes in a picture, and finds their products or documents. */
export async function scanBarcodeFrame(image: PictureFile): Promise<BarcodeResult> {
  const response = await postPicture('barcode', image);
  // No response at all is treated as an expired session, and 401 makes the camera scan end.
  if (!response) throw new BarcodeRequestError(SESSION_EXPIRED, 401);
  // Too many frames: the user needn't know.
  if (response.status === 429) throw new BarcodeRequestError('', 429);
  if (!response.ok) {
    throw new BarcodeRequestError(await errorMessageOf(response, 'بارکد یا QR پیدا نشد.'), response.status);
  }
  const result = recordOf((await response.json()) as BarcodeResult | null);
  const { codes, products } = result;
  // Callers read codes.length directly, so codes must be an array.
  return { ...result, codes: arrayOf(codes), products: products && productsOf(products) };
}
