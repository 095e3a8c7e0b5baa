export { appendFile, type FilePart } from './appendFile';
export { AttachmentError } from './AttachmentError';
export {
  type Box,
  type Corner,
  defaultBox,
  dragCorner,
  fitImage,
  type FittedImage,
  type Size,
  toImagePixels,
} from './cropBox';
export { finishImage } from './finishImage';
export { ATTACHMENT_TYPES, type ImageSource, pickFromGallery, pickImage } from './pickImage';
export type { CropRect, PickedImage } from './picture';
export { rotateImage } from './rotateImage';
