import type { Maybe } from '@/core/server/records';

const persianOrder = new Intl.Collator('fa').compare;

export function passesFilter(filter: string | null, value: Maybe<string>): boolean {
  return filter === null || filter === value;
}

/** The choices of a filter: each text of the rows once. It isn't trimmed, since `passesFilter` compares it exactly. */
export function distinctValues<Row>(rows: readonly Row[], pick: (row: Row) => Maybe<string>): string[] {
  const texts = rows.map(pick).filter((text): text is string => !!text?.trim());
  return [...new Set(texts)].sort(persianOrder);
}
