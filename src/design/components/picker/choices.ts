export type ChoiceMode = 'single' | 'multi';

/** The chosen values after one was added or removed, in the order of choosing. */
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

/** Some lists contain a value twice. With equal keys, React would still show the second after a search excludes it. */
export function optionKey(options: readonly { value: string | number }[], place: number): string {
  const { value } = options[place];
  const earlier = options.slice(0, place).filter(option => option.value === value);
  return `${typeof value}-${value}-${earlier.length}`;
}
