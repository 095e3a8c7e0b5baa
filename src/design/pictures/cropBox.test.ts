/*
 * Checks the geometry of the crop box in pixels of the picture, where rounding hides the noise of
 * the layout units. The tests share one picture of 4000 by 3000 in an area of 360 by 480, and drag
 * from its default box.
 */
import { type Corner, defaultBox, dragCorner, fitImage, liesOnImage, toImagePixels } from './cropBox';

/**
 * The width limits the scale: 360 / 4000 = 0.09, less than 480 / 3000 = 0.16. The height becomes
 * 270, which leaves 105 above and below.
 */
const fitted = fitImage({ width: 4000, height: 3000 }, { width: 360, height: 480 });
const start = defaultBox(fitted);

const dragged = (corner: Corner, dx: number, dy: number) =>
  toImagePixels(fitted, dragCorner(fitted, corner, start, dx, dy));

test('shows the whole picture, and starts with a slightly smaller box', () => {
  expect(fitted).toEqual({ scale: 0.09, bounds: { x: 0, y: 105, w: 360, h: 270 } });
  expect(start).toEqual({ x: 18, y: 118.5, w: 324, h: 243 });
  expect(toImagePixels(fitted, start)).toEqual({ x: 200, y: 150, w: 3600, h: 2700 });
});

// In the last row, the left edge stops 40 pixels before the right one, at 3800 - 40 = 3760.
test.each<[Corner, number, number, object]>([
  ['tl', -900, -900, { x: 0, y: 0, w: 3800, h: 2850 }],
  ['br', 900, 900, { x: 200, y: 150, w: 3800, h: 2850 }],
  ['br', -900, -900, { x: 200, y: 150, w: 40, h: 40 }],
  ['tr', -90, 9, { x: 200, y: 250, w: 2600, h: 2600 }],
  ['bl', 900, 9, { x: 3760, y: 150, w: 40, h: 2800 }],
])('dragging %s by %d, %d', (corner, dx, dy, expected) => {
  expect(dragged(corner, dx, dy)).toEqual(expected);
});

test('tells if the box lies outside the picture after the window has become smaller', () => {
  const atTheEdge = dragCorner(fitted, 'br', start, 900, 900);
  expect(liesOnImage(fitted, atTheEdge)).toBe(true);
  expect(liesOnImage(fitImage({ width: 4000, height: 3000 }, { width: 200, height: 480 }), atTheEdge)).toBe(
    false,
  );
});
