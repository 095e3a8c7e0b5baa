import type { CropRect } from './picture';

export interface Size {
  width: number;
  height: number;
}

/** In layout units, from the top-left corner of the crop area. */
export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The whole picture, centred in the crop area. */
export interface FittedImage {
  /** Layout units per pixel of the picture. */
  scale: number;
  bounds: Box;
}

/** First "t" or "b" for top or bottom, then "l" or "r" for the screen's left or right, in any layout direction. */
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

/** Moves one corner by `dx` and `dy`, from `start`, the box when the touch began. The opposite corner stays. */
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

/** If the picture is smaller than `minSide`, the box extends beyond it. */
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

/** False if the window has changed its size, and a dragged box now lies outside the picture. */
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
