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

/** Some lists hold a value twice. Under one key, React would go on showing the second when a search leaves it out. */
export function optionKey(options: readonly { value: string | number }[], place: number): string {
  const { value } = options[place];
  const earlier = options.slice(0, place).filter(option => option.value === value);
  return `${typeof value}-${value}-${earlier.length}`;
}
