/** The functions here use loops: a series can have more numbers than a call can have arguments. */
export function sumOf<Item>(items: readonly Item[], valueOf: (item: Item, index: number) => number): number {
  return items.reduce((sum, item, index) => sum + valueOf(item, index), 0);
}

/** The least and the greatest of the numbers; without numbers, `[Infinity, -Infinity]`. */
export function extentOf(numbers: readonly number[]): [least: number, greatest: number] {
  return [
    numbers.reduce((least, number) => Math.min(least, number), Infinity),
    numbers.reduce((greatest, number) => Math.max(greatest, number), -Infinity),
  ];
}

/** `requested` as a whole number between `least` and `most`; `usual` if it isn't a finite number. */
export function wholeCount(requested: number, least: number, most: number, usual: number): number {
  return Number.isFinite(requested) ? Math.min(most, Math.max(least, Math.floor(requested))) : usual;
}

export function meanOf(numbers: readonly number[]): number {
  return sumOf(numbers, number => number / numbers.length);
}

/** How far each number lies from the mean. */
export function deviationsOf(numbers: readonly number[]): number[] {
  const mean = meanOf(numbers);
  // Because of rounding, the mean of equal numbers can differ from them, which would look like a deviation.
  const isConstant = numbers.every(number => number === numbers[0]);
  return numbers.map(number => (isConstant ? 0 : number - mean));
}
