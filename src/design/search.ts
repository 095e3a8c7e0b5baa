import { foldKeyboards } from '@/core/format/digits';

export interface SearchResult<Option> {
  /** The first matches, in the order of the list that was searched. */
  items: Option[];
  /** How many match in all. */
  total: number;
}

interface FoldedOption<Option> {
  option: Option;
  text: string;
}

/** Makes texts comparable whatever keyboard they were typed on. The zero-width non-joiner is a letter here, not a space. */
export function normalizeSearchText(text: string): string {
  return foldKeyboards(text).replace(/\s+/g, ' ').trim().toLowerCase();
}

/** For a list that is searched again at every key: its texts are folded here, once. */
export function foldOptions<Option>(
  options: readonly Option[],
  textOf: (option: Option) => string,
): FoldedOption<Option>[] {
  return options.map(option => ({ option, text: normalizeSearchText(textOf(option)) }));
}

/** An option matches when its text holds every word of the query, anywhere and in any order. */
export function searchFolded<Option>(
  folded: readonly FoldedOption<Option>[],
  query: string,
  limit: number,
): SearchResult<Option> {
  const words = normalizeSearchText(query).split(' ');
  const matches = folded.filter(({ text }) => words.every(word => text.includes(word)));
  return { items: matches.slice(0, limit).map(({ option }) => option), total: matches.length };
}

export function searchOptions<Option>(
  options: readonly Option[],
  query: string,
  textOf: (option: Option) => string,
  limit: number,
): SearchResult<Option> {
  return searchFolded(foldOptions(options, textOf), query, limit);
}
