/** A picture on the device. */
export interface PickedImage {
  uri: string;
  /** In pixels of the upright picture. */
  width: number;
  height: number;
  mimeType: string;
  /** The browser's file object, only for the file that was picked. */
  file?: File;
}

/** A box in pixels of the picture, from its top-left corner. */
export interface CropRect {
  x: number;
  y: number;
  w: number;
  h: number;
}
