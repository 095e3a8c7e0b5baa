/*
 * Plays keys one by one into a field that formats money after each of them, and checks where the
 * cursor ends up.
 */
import { formatMoneyInput } from '@/core/format/money';

import { keptCursor, type TypedText } from './keptCursor';

/** "|" is the cursor, and "<" deletes the character before it. */
function typeInto(field: string, keys: string): string {
  const cursor = field.indexOf('|');
  let typed: TypedText = { text: field.replace('|', ''), cursor };
  for (const key of keys) {
    const before = typed.text.slice(0, typed.cursor);
    const written = key === '<' ? before.slice(0, -1) : before + key;
    const text = written + typed.text.slice(typed.cursor);
    const shown = formatMoneyInput(text);
    // The next key goes in at this place, so an error in one step carries on to the following
    // ones.
    typed = { text: shown, cursor: keptCursor({ text, cursor: written.length }, shown) };
  }
  return `${typed.text.slice(0, typed.cursor)}|${typed.text.slice(typed.cursor)}`;
}

// In the second row, the first 9 is the fourth digit. The text becomes ۱۲٬۳۹۴ and the cursor moves
// to place 5, as the separator before it counts too.
test.each([
  ['۱۲|٬۳۴۵٬۶۷۸', '<<95', '۹۵|٬۳۴۵٬۶۷۸'],
  ['۱٬۲۳|۴', '99', '۱۲۳٬۹۹|۴'],
  ['۱۲۳٬|۴۵۶', '<', '۱۲۳|٬۴۵۶'],
  ['|۵', '12/', '۱۲٫|۵'],
  ['۱۲۳|', '4', '۱٬۲۳۴|'],
])('%s with the keys %s becomes %s', (field, keys, result) => {
  expect(typeInto(field, keys)).toBe(result);
});
