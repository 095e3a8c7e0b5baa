import { textOf } from '../server/records';
import { foldKeyboards, toLatinDigits } from './digits';

function matcherBy(fold: (text: string) => string) {
  const folded = (text: unknown) => fold(textOf(text)).toLowerCase();
  return (query: string, fields: readonly unknown[]): boolean => {
    const wanted = folded(query.trim());
    return wanted === '' || fields.some(field => folded(field).includes(wanted));
  };
}

/** Whether one of the fields contains the query. Persian and Latin digits match; Arabic and Persian letters don't. */
export const matchesSearch = matcherBy(toLatinDigits);

/** The same, but the letters of an Arabic keyboard also match the Persian ones. */
export const matchesOnAnyKeyboard = matcherBy(foldKeyboards);
