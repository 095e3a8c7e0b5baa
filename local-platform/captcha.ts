/*
 * Makes random digits and draws them as an SVG picture, in which each digit gets its own place,
 * tilt and color before scratches go over them. The layout fits four digits.
 */
import { randomInt } from 'node:crypto';

const WIDTH = 120;
const HEIGHT = 44;
const COLORS = ['#1f4b99', '#8a2f5d', '#22684a', '#8a4b14'];

/**
 * Returns text rather than a number, so leading zeros survive.
 */
export function randomDigits(length: number): string {
  return Array.from({ length }, () => randomInt(10)).join('');
}

/** The digits as lines, in a box 10 wide and 18 high. Text would need a font that the device may lack. */
const STROKES = [
  'M5 0C1.5 0 0 4 0 9s1.5 9 5 9 5-4 5-9-1.5-9-5-9Z',
  'M2 4 6 0v18',
  'M0 4c1-5 10-5 9.5 1C9 9 3 12 0 18h10',
  'M0 3c2-5 10-3 9 2-.5 3-3 3.5-5 3.5 3 0 6 1 6 4.5 0 6-9 6-10 1.5',
  'M7 18V0L0 12h10',
  'M9 0H1v8c3-2 9-1 9 4 0 7-8 7-10 3',
  'M8 0C3 2 0 7 0 12c0 8 10 8 10 1C10 6 2 6 0 11',
  'M0 0h10L4 18',
  'M5 8.5C-1 7-1 0 5 0s6 7 0 8.5C-2 10-2 18 5 18s7-8 0-9.5Z',
  'M10 7C8 12 0 11 0 5.5 0-2 10-2 10 6c0 5-3 10-8 12',
];

function drawDigit(digit: string, index: number): string {
  // The first digit starts at 14 to 18 and the fourth at 92 to 96, in a picture 120 wide. A fifth
  // would start at 118 and be cut off.
  const x = 14 + index * 26 + randomInt(5);
  const y = 11 + randomInt(7);
  // The upper bound is exclusive, so the tilt runs from -16 to 16 degrees.
  const turn = randomInt(-16, 17);
  const color = COLORS[randomInt(COLORS.length)];
  // SVG applies the transforms from right to left: the digit is scaled, turned about the middle of
  // its unscaled box, and then moved into place.
  return `<path d="${STROKES[Number(digit)]}" transform="translate(${x} ${y}) rotate(${turn} 5 9) scale(1.15)" stroke="${color}" stroke-width="2.4"/>`;
}

function drawScratch(): string {
  const [from, middle, to] = [0, 1, 2].map(() => randomInt(4, HEIGHT - 4));
  return `<path d="M0 ${from}Q${WIDTH / 2} ${middle} ${WIDTH} ${to}" stroke="#8b98ad" stroke-width="1"/>`;
}

/** Returns a picture of the digits, as a data URI. */
export function drawCaptcha(digits: string): string {
  // Later marks are painted on top, so the scratches cross the digits.
  const marks = [...digits].map(drawDigit).join('') + Array.from({ length: 3 }, drawScratch).join('');
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">` +
    `<rect width="100%" height="100%" fill="#f2f5fa"/>` +
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${marks}</g></svg>`;
  return `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
}
