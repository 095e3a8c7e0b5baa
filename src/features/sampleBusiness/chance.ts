/** A number from 0 to below 1. It looks random, but is always the same for the same seed. */
export function chance(seed: number): number {
  let bits = Math.imul(seed + 0x9e3779b9, 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35);
  return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 32;
}

/** A whole number from `least` to `most`, both included. */
export function wholeBy(seed: number, least: number, most: number): number {
  return least + Math.floor(chance(seed) * (most - least + 1));
}

export function pickBy<Item>(seed: number, list: readonly Item[]): Item {
  return list[wholeBy(seed, 0, list.length - 1)];
}
