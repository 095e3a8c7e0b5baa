export type ChoiceMode = 'single' | 'multi';

/** The chosen values after one more is chosen or given up, in the order they were chosen. */
export function withChoice<Value>(
  mode: ChoiceMode,
  selected: readonly Value[],
  value: Value,
  chosen: boolean,
): Value[] {
  if (mode === 'single') return chosen ? [value] : [];
  const others = selected.filter(other => other !== value);
  return chosen ? [...others, value] : others;
}
