/*
 * Gets one picture from the camera, the gallery or the files, and brings the three results into
 * one shape. `pickImage` then writes an upright JPEG copy of it, while `pickFromGallery` can also
 * be called alone for the picture as it was picked. A cancelled picker gives null, and a refused
 * camera or a wrong file type throws an `AttachmentError`.
 */
import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';

import { AttachmentError } from './AttachmentError';
import type { PickedImage } from './picture';
import { writeJpeg } from './writeJpeg';

export type ImageSource = 'camera' | 'gallery' | 'files';

export const ATTACHMENT_TYPES = ['image/png', 'image/jpeg', 'image/gif'];

const PICKER_OPTIONS: ImagePicker.ImagePickerOptions = { mediaTypes: ['images'], quality: 0.9 };

/** Null if the user cancels. */
export async function pickImage(source: ImageSource): Promise<PickedImage | null> {
  const picked = await pickFrom(source);
  // Null passes through, so a cancelled picker writes no copy.
  return picked && uprightCopy(picked);
}

function pickFrom(source: ImageSource): Promise<PickedImage | null> {
  if (source === 'files') return pickFile();
  return source === 'camera' ? takePhoto() : pickFromGallery();
}

async function takePhoto(): Promise<PickedImage | null> {
  const { granted } = await ImagePicker.requestCameraPermissionsAsync();
  if (!granted) throw new AttachmentError('دسترسی دوربین داده نشده است.');
  return firstPicture(await ImagePicker.launchCameraAsync(PICKER_OPTIONS));
}

/** Returns the original file. `pickImage` makes an upright JPEG of it, where transparent parts are black. */
export async function pickFromGallery(): Promise<PickedImage | null> {
  return firstPicture(await ImagePicker.launchImageLibraryAsync(PICKER_OPTIONS));
}

/**
 * After a cancel, `assets` is null.
 */
function firstPicture({ assets }: ImagePicker.ImagePickerResult): PickedImage | null {
  const picture = assets?.[0];
  if (!picture) return null;
  const { uri, width, height, mimeType, file } = picture;
  return { uri, width, height, mimeType: mimeType || 'image/jpeg', file };
}

async function pickFile(): Promise<PickedImage | null> {
  const { assets } = await DocumentPicker.getDocumentAsync({
    type: ATTACHMENT_TYPES,
    copyToCacheDirectory: true,
    multiple: false,
    base64: false,
  });
  const document = assets?.[0];
  if (!document) return null;
  const { uri, mimeType, file } = document;
  // A file without a stated type passes here. If it can't be read as a picture, the measuring
  // below throws.
  if (mimeType && !ATTACHMENT_TYPES.includes(mimeType)) {
    throw new AttachmentError('فقط تصویر با پسوند png، jpg یا gif قابل پیوست است.');
  }
  // The document picker doesn't tell the picture's size, so a copy is measured.
  const { width, height } = await writeJpeg(uri, 1);
  return { uri, width, height, mimeType: mimeType || 'image/jpeg', file };
}

/**
 * A failed copy isn't an error: the picture is used as it was picked, with its own type and
 * `file`. A successful copy has no `file`, because that would still hold the old content.
 */
async function uprightCopy(picked: PickedImage): Promise<PickedImage> {
  try {
    return await writeJpeg(picked.uri, 0.95);
  } catch {
    return picked;
  }
}
