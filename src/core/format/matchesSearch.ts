import { textOf } from '../server/records';
import { foldKeyboards, toLatinDigits } from './digits';

function matcherBy(fold: (text: string) => string) {
  const folded = (text: unknown) => fold(textOf(text)).toLowerCase();
  return (query: string, fields: readonly unknown[]): boolean => {
    const wanted = folded(query.trim());
    return wanted === '' || fields.some(field => folded(field).includes(wanted));
  };
}

/** Whether one of a record's fields holds the whole query, in whichever digits; letters count as they were typed. */
export const matchesSearch = matcherBy(toLatinDigits);

/** The same, where an Arabic keyboard's letters stand for the Persian ones too. */
export const matchesOnAnyKeyboard = matcherBy(foldKeyboards);
