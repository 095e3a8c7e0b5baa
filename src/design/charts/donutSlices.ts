export interface DonutSlice {
  key: string;
  label: string;
  value: number;
}

/** The user can't tell more slices than this apart. */
const MAX_SLICES = 5;

/** The slices to draw, largest first. If there are too many, the smallest ones become one slice. */
export function prepareSlices(slices: readonly DonutSlice[]): DonutSlice[] {
  const sorted = slices.filter(({ value }) => value > 0).sort((a, b) => b.value - a.value);
  if (sorted.length <= MAX_SLICES) return sorted;
  const rest = sorted.slice(MAX_SLICES - 1);
  return [...sorted.slice(0, MAX_SLICES - 1), { key: '__other', label: 'سایر', value: totalOf(rest) }];
}

export function totalOf(slices: readonly DonutSlice[]): number {
  return slices.reduce((total, { value }) => total + value, 0);
}

/** A slice's share in whole percent; an exact half is rounded up. */
export function shareOf({ value }: DonutSlice, total: number): number {
  return total === 0 ? 0 : Math.round((value * 100) / total);
}
