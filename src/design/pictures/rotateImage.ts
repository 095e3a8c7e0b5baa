import type { PickedImage } from './picture';
import { writeJpeg } from './writeJpeg';

/** Returns a copy, rotated clockwise by 90 degrees. */
export function rotateImage(image: PickedImage): Promise<PickedImage> {
  return writeJpeg(image.uri, 0.95, picture => picture.rotate(90));
}
