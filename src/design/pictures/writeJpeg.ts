import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';

import type { PickedImage } from './picture';

/**
 * Writes a new file, after whatever `edit` does to the picture. Reading applies the orientation that
 * the camera noted beside the pixels, so the new file's pixels stand upright.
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
    // A photo's pixels take some 50 MB, too much to leave to the garbage collector.
    picture.release();
  }
}
