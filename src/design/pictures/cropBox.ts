import type { CropRect } from './picture';

export interface Size {
  width: number;
  height: number;
}

/** In units of the crop area, from its top-left corner. */
export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** A picture as it's drawn: whole, centred in the crop area. */
export interface FittedImage {
  /** Area units a picture pixel. */
  scale: number;
  bounds: Box;
}

/** Top or bottom, then left or right: of the screen, in either layout direction. */
export type Corner = 'tl' | 'tr' | 'bl' | 'br';

export const CORNERS: readonly Corner[] = ['tl', 'tr', 'bl', 'br'];

const MIN_SIDE_PIXELS = 40;
const DEFAULT_INSET = 0.05;

export function fitImage(image: Size, area: Size): FittedImage {
  const scale = Math.min(area.width / image.width, area.height / image.height);
  const w = image.width * scale;
  const h = image.height * scale;
  return { scale, bounds: { x: (area.width - w) / 2, y: (area.height - h) / 2, w, h } };
}

export function defaultBox({ bounds: { x, y, w, h } }: FittedImage, inset = DEFAULT_INSET): Box {
  return {
    x: x + inset * w,
    y: y + inset * h,
    w: (1 - 2 * inset) * w,
    h: (1 - 2 * inset) * h,
  };
}

/** Moves one corner of the box as it stood when the touch began; the opposite corner stays. */
export function dragCorner(
  fitted: FittedImage,
  corner: Corner,
  start: Box,
  dx: number,
  dy: number,
  minSidePixels = MIN_SIDE_PIXELS,
): Box {
  const { bounds, scale } = fitted;
  const minSide = minSidePixels * scale;
  const [left, right] = dragEdge(corner.endsWith('l'), [start.x, start.x + start.w], dx, {
    limits: [bounds.x, bounds.x + bounds.w],
    minSide,
  });
  const [top, bottom] = dragEdge(corner.startsWith('t'), [start.y, start.y + start.h], dy, {
    limits: [bounds.y, bounds.y + bounds.h],
    minSide,
  });
  return { x: left, y: top, w: right - left, h: bottom - top };
}

type Span = [from: number, to: number];

/** In a picture a few pixels wide, the least side wins over the picture's edge. */
function dragEdge(
  movesFirst: boolean,
  [from, to]: Span,
  distance: number,
  { limits, minSide }: { limits: Span; minSide: number },
): Span {
  return movesFirst
    ? [Math.min(Math.max(from + distance, limits[0]), to - minSide), to]
    : [from, Math.max(Math.min(to + distance, limits[1]), from + minSide)];
}

/** A window that changed its size can leave a dragged box beside the picture. */
export function liesOnImage({ bounds, scale }: FittedImage, box: Box): boolean {
  const slack = MIN_SIDE_PIXELS * scale;
  return (
    box.x >= bounds.x - slack &&
    box.y >= bounds.y - slack &&
    box.x + box.w <= bounds.x + bounds.w + slack &&
    box.y + box.h <= bounds.y + bounds.h + slack
  );
}

export function toImagePixels({ bounds, scale }: FittedImage, box: Box): CropRect {
  const pixels = (length: number) => Math.max(0, Math.round(length / scale));
  return { x: pixels(box.x - bounds.x), y: pixels(box.y - bounds.y), w: pixels(box.w), h: pixels(box.h) };
}
