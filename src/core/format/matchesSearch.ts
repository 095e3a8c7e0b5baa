import { foldKeyboards } from './digits';
import { textOf } from '../server/records';

/** Whether one of a record's fields holds the whole query, whatever keyboard either was typed on. */
export function matchesSearch(query: string, fields: readonly unknown[]): boolean {
  const folded = (text: unknown) => foldKeyboards(textOf(text)).toLowerCase();
  const wanted = folded(query.trim());
  return wanted === '' || fields.some(field => folded(field).includes(wanted));
}
