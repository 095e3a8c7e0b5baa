import { foldKeyboards } from '@/core/format/digits';

export interface SearchResult<Option> {
  /** The first matches, in the order of the searched list. */
  items: Option[];
  /** The number of all matches. */
  total: number;
}

interface FoldedOption<Option> {
  option: Option;
  text: string;
}

/** Makes texts from different keyboards comparable. The zero-width non-joiner counts as a letter, not as a space. */
export function normalizeSearchText(text: string): string {
  return foldKeyboards(text).replace(/\s+/g, ' ').trim().toLowerCase();
}

/** For a list that is searched at every key: prepares its texts once. */
export function foldOptions<Option>(
  options: readonly Option[],
  textOf: (option: Option) => string,
): FoldedOption<Option>[] {
  return options.map(option => ({ option, text: normalizeSearchText(textOf(option)) }));
}

/** An option matches if its text contains every word of the query, in any order. */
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
