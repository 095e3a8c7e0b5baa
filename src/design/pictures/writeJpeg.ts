import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';

import type { PickedImage } from './picture';

/**
 * Writes the picture to a new file, after `edit` has changed it. The new picture is upright, because reading applies
 * the orientation that the camera has stored beside the pixels.
 */
export async function writeJpeg(
  uri: string,
  quality: number,
  edit?: (picture: ImageManipulatorContext) => void,
): Promise<PickedImage> {
  const picture = ImageManipulator.manipulate(uri);
  try {
    edit?.(picture);
    const rendered = await picture.renderAsync();
    try {
      const saved = await rendered.saveAsync({ format: SaveFormat.JPEG, compress: quality });
      return { uri: saved.uri, width: saved.width, height: saved.height, mimeType: 'image/jpeg' };
    } finally {
      rendered.release();
    }
  } finally {
    // A photo's pixels take about 50 MB, too much to wait for the garbage collector.
    picture.release();
  }
}
