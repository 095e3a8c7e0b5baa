import { finishImage, pickImage } from '@/design/pictures';

import type { SupportPhoto } from '../rules';

export type PhotoSource = 'camera' | 'gallery';

/** Distinguishes the names of photos from the same millisecond. */
let photoCount = 0;

/** Null if the user cancels. */
export async function pickPhoto(source: PhotoSource): Promise<SupportPhoto | null> {
  const picked = await pickImage(source);
  if (!picked) return null;
  const { uri, mimeType } = await finishImage(picked, null);
  photoCount += 1;
  return { uri, mimeType, name: `photo-${Date.now()}-${photoCount}.jpg` };
}
