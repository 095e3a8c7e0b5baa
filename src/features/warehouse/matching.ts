import { foldKeyboards } from '@/core/format/digits';

type Text = string | null | undefined;

const persianOrder = new Intl.Collator('fa').compare;

function folded(text: string): string {
  return foldKeyboards(text).toLowerCase();
}

/** The test whether one of a row's values holds the search, as one piece. A blank search lets every row pass. */
export function searchFor(search: string): (values: readonly (Text | number)[]) => boolean {
  const piece = folded(search.trim());
  return values =>
    piece === '' || values.some(value => value != null && folded(String(value)).includes(piece));
}

export function passesFilter(filter: string | null, value: Text): boolean {
  return filter === null || filter === value;
}

/** The choices of a filter: each text that the rows carry once, exactly as they carry it. */
export function distinctValues<Row>(rows: readonly Row[], pick: (row: Row) => Text): string[] {
  const texts = rows.map(pick).filter((text): text is string => !!text?.trim());
  return [...new Set(texts)].sort(persianOrder);
}
