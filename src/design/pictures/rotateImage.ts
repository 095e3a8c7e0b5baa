import type { PickedImage } from './picture';
import { writeJpeg } from './writeJpeg';

/** A copy turned a quarter turn clockwise. */
export function rotateImage(image: PickedImage): Promise<PickedImage> {
  return writeJpeg(image.uri, 0.95, picture => picture.rotate(90));
}
