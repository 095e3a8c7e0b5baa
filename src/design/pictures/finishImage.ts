import type { CropRect, PickedImage } from './picture';
import { writeJpeg } from './writeJpeg';

const LONGEST_SIDE = 1600;

/** The picture as it is uploaded: cropped, shrunk where it's large, always a new JPEG. */
export function finishImage(image: PickedImage, crop: CropRect | null): Promise<PickedImage> {
  return writeJpeg(image.uri, 0.8, picture => {
    const box = crop && boxInside(image, crop);
    if (box) picture.crop(box);
    const { width, height } = box ?? image;
    if (Math.max(width, height) > LONGEST_SIDE) {
      picture.resize(width >= height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
    }
  });
}

/** In whole pixels, at least one each way: the manipulator refuses a box that leaves the picture. */
function boxInside(image: PickedImage, { x, y, w, h }: CropRect) {
  const originX = clamp(Math.round(x), 0, image.width - 1);
  const originY = clamp(Math.round(y), 0, image.height - 1);
  return {
    originX,
    originY,
    width: clamp(Math.round(w), 1, image.width - originX),
    height: clamp(Math.round(h), 1, image.height - originY),
  };
}

function clamp(value: number, least: number, most: number): number {
  return Math.max(least, Math.min(value, most));
}
