/*
 * Draws a made-up logo from a number and three colours, by choosing one of a fixed list of marks.
 */
import { around, box, type Colors, disc, ring, shape, turned } from './shapes';

type Mark = (colors: Colors) => string;

/**
 * The position in the list decides who gets a mark, so adding, removing or moving one changes
 * existing logos.
 */
const MARKS: Mark[] = [
  ({ main, dark }) => shape('M48 132L100 48l52 84h-26L100 92l-26 40Z', main) + disc(100, 136, 12, dark),
  ({ main, light }) => ring(100, 100, 46, 16, main) + shape('M100 66l28 34l-28 34l-28-34Z', light),
  ({ main, dark }) => around(6, shape('M100 100L86 58q14-18 28 0Z', main)) + disc(100, 100, 14, dark),
  ({ main, light }) =>
    box(54, 54, 42, 92, 12, main) + box(104, 54, 42, 42, 12, light) + box(104, 104, 42, 42, 12, main),
  ({ main, dark }) =>
    around(8, box(92, 44, 16, 26, 4, main)) + ring(100, 100, 32, 18, main) + disc(100, 100, 10, dark),
  ({ main, light }) => turned(45, box(60, 60, 80, 80, 18, main) + box(82, 82, 36, 36, 8, light)),
  ({ main, dark }) =>
    shape('M50 120q50-90 100 0q-50-34-100 0Z', main) + shape('M62 138q38-26 76 0q-38 20-76 0Z', dark),
];

/**
 * `number` has to be a whole number from 0 up. With seven marks, 10 gives index 3, the three
 * boxes.
 */
export function drawLogo(number: number, colors: Colors): string {
  return MARKS[number % MARKS.length](colors);
}
