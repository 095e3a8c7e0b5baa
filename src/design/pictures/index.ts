export { appendFile, type FilePart } from './appendFile';
export { AttachmentError } from './AttachmentError';
export { finishImage } from './finishImage';
export { ATTACHMENT_TYPES, type ImageSource, pickImage } from './pickImage';
export type { CropRect, PickedImage } from './picture';
export { rotateImage } from './rotateImage';
