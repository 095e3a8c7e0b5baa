import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** The folders in which Expo's modules leave every picture that is taken, picked or scaled. */
const FOLDERS = ['ImagePicker', 'ImageManipulator', 'Camera', 'DocumentPicker'];

/** Deletes the photos of cheques and receipts from the phone, and the pictures that the server has sent. */
export async function removePictureFiles(): Promise<void> {
  FOLDERS.map(name => new Directory(Paths.cache, name))
    .filter(folder => folder.exists)
    .forEach(folder => folder.delete());
  await Image.clearDiskCache();
}
