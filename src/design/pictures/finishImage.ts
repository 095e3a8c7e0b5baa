import type { CropRect, PickedImage } from './picture';
import { writeJpeg } from './writeJpeg';

const LONGEST_SIDE = 1600;

/** Prepares the picture for the upload: crops it, makes a large one smaller, and always writes a new JPEG. */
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

/** The box in whole pixels, at least 1 by 1. The image library rejects a box that extends beyond the picture. */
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
