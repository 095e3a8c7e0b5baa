/*
 * Draws papers as SVG markup, choosing the kind by the beginning of the name. Any name that is
 * neither a cheque nor help becomes a payment slip.
 */
import { box, type Colors, repeated, ring, shape, stroke, turned } from './shapes';

const INK = '#5b6675';
const FAINT = '#d5dce6';

/**
 * Each row has a dark label at the left and a faint value ending at the right edge. For x 68 and
 * width 64 these cover 68 to 84 and 96.8 to 132.
 */
function rows(count: number, x: number, y: number, width: number): string {
  return repeated(
    count,
    0,
    11,
    box(x + width * 0.45, y, width * 0.55, 5, 2.5, FAINT) + box(x, y, width * 0.25, 5, 2.5, INK),
  );
}

function stamp(color: string): string {
  return turned(-14, ring(76, 132, 15, 3, color) + stroke('M69 132l5 5l9-10', 3, color));
}

/** A photographed cheque, a payment slip, or a page of the app's help. */
export function drawPaper(name: string, { main, dark, light }: Colors): string {
  if (name.startsWith('cheque')) {
    return turned(
      -4,
      box(18, 58, 164, 84, 6, '#ffffff') +
        box(18, 58, 164, 16, 6, light) +
        rows(3, 30, 84, 140) +
        box(30, 120, 58, 12, 3, light) +
        stroke('M118 130q8-16 14-4t12-4t14 2', 2.5, dark),
    );
  }
  if (name.startsWith('help')) {
    return (
      box(58, 26, 84, 150, 12, dark) +
      box(63, 34, 74, 132, 6, '#ffffff') +
      box(63, 34, 74, 18, 6, main) +
      repeated(4, 0, 27, box(69, 59, 62, 21, 5, light) + box(94, 66, 30, 5, 2.5, INK))
    );
  }
  // Eight steps of 11 make the torn lower edge and add up to the width of 88.
  return turned(
    3,
    shape('M56 28h88v144l-11-7l-11 7l-11-7l-11 7l-11-7l-11 7l-11-7l-11 7Z', '#ffffff') +
      box(78, 40, 44, 9, 4.5, main) +
      rows(6, 68, 62, 64) +
      stamp(dark),
  );
}
