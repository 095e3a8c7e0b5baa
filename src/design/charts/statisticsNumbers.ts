/** Loops, not spread arguments: a series may hold more numbers than a call takes arguments. */
export function sumOf<Item>(items: readonly Item[], valueOf: (item: Item, index: number) => number): number {
  return items.reduce((sum, item, index) => sum + valueOf(item, index), 0);
}

/** The least and the greatest of the numbers; infinities the wrong way round when there is none. */
export function extentOf(numbers: readonly number[]): [least: number, greatest: number] {
  return [
    numbers.reduce((least, number) => Math.min(least, number), Infinity),
    numbers.reduce((greatest, number) => Math.max(greatest, number), -Infinity),
  ];
}

/** A requested count as a whole number within its limits, or the usual count when it is no number. */
export function wholeCount(requested: number, least: number, most: number, usual: number): number {
  return Number.isFinite(requested) ? Math.min(most, Math.max(least, Math.floor(requested))) : usual;
}

export function meanOf(numbers: readonly number[]): number {
  return sumOf(numbers, number => number / numbers.length);
}

/** How far each number lies from the mean. */
export function deviationsOf(numbers: readonly number[]): number[] {
  const mean = meanOf(numbers);
  // Rounding can put the mean of equal numbers beside them, which would pass for a spread.
  const isConstant = numbers.every(number => number === numbers[0]);
  return numbers.map(number => (isConstant ? 0 : number - mean));
}
