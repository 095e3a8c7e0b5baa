/** Small helpers that write SVG. A drawing is 200 units wide and high, with its object in the middle. */

export interface Colors {
  main: string;
  dark: string;
  light: string;
}

export const METAL = { main: '#aeb8c6', dark: '#6f7c8f', light: '#dfe5ed' };
export const RUBBER = { main: '#39414e', dark: '#232932', light: '#5c6675' };

export function disc(x: number, y: number, radius: number, fill: string): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
}

export function ring(x: number, y: number, radius: number, width: number, stroke: string): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;
}

export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  corner: number,
  fill: string,
): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;
}

export function shape(path: string, fill: string): string {
  return `<path d="${path}" fill="${fill}"/>`;
}

export function stroke(path: string, width: number, color: string): string {
  return `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
}

export function turned(degrees: number, markup: string): string {
  return `<g transform="rotate(${degrees} 100 100)">${markup}</g>`;
}

/** Repeats the markup in a circle around the middle. */
export function around(count: number, markup: string): string {
  return Array.from({ length: count }, (_, index) => turned((index * 360) / count, markup)).join('');
}

/** Repeats the markup, each time moved by one more step. */
export function repeated(count: number, stepX: number, stepY: number, markup: string): string {
  return Array.from(
    { length: count },
    (_, index) => `<g transform="translate(${index * stepX} ${index * stepY})">${markup}</g>`,
  ).join('');
}
