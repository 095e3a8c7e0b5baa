/*
 * Checks the formatters that turn typed or stored values into the texts shown to Persian readers:
 * mobile numbers, percentages, names, warehouse places and codes inside right-to-left lines. Most
 * tests are tables that pair an input with its exact result. The direction marks are invisible, so
 * their tables write them as visible signs, which are replaced just before comparing.
 */
import { isolateCode, splitAtCodes, typeset, withIsolatedCodes } from './digits';
import { normalizeMobile, typedMobile } from './mobile';
import { businessLine, displayName, initials } from './people';
import { changeView, formatPercent } from './percent';
import { parseWarehouseLocations, warehouseLocationLabel } from './warehouseLocations';

// The last row starts with 98 but has 11 digits, not 12, so it can't be told to be a mobile number
// and comes back without a leading zero.
test.each([
  ['+98 912 345 6789', '09123456789'],
  ['0098-912-345-6789', '09123456789'],
  ['989123456789', '09123456789'],
  ['۹۱۲۳۴۵۶۷۸۹', '09123456789'],
  ['(٠٩١٢) 345-6789', '09123456789'],
  ['98912345678', '98912345678'],
])('mobile number %p', (typed, normalized) => {
  expect(normalizeMobile(typed)).toBe(normalized);
});

test.each([
  ['+989123456789', '09123456789'],
  ['+98 912 345 6789', '09123456789'],
  ['00989123456789', '09123456789'],
  ['989123456789', '09123456789'],
  ['9123456789', '09123456789'],
  ['۰۹۱۲-۳۴۵', '0912345'],
  ['09123456789012', '09123456789'],
])('a mobile field holds the same number after %p is pasted, or typed key by key', (text, held) => {
  expect(typedMobile(text)).toBe(held);
  // Feeds each result back with the next key, so the function has to cope with its own partial
  // output as well as with a whole pasted text.
  expect([...text].reduce((field, key) => typedMobile(field + key), '')).toBe(held);
});

test('percentages and their badges', () => {
  // -3.25 rounds away from zero, and -0.04 rounds to zero and must lose its minus sign.
  expect([12.345, 100, -3.25, -0.04, null].map(value => formatPercent(value))).toEqual([
    '۱۲٫۳٪',
    '۱۰۰٪',
    '-۳٫۳٪',
    '۰٪',
    '—',
  ]);
  expect(changeView(-3.21, true)).toMatchObject({ text: '▼ ۳٫۲٪ کاهش', tone: 'danger' });
  expect(changeView(2.5, true, 'points')?.text).toBe('▲ ۲٫۵ واحد درصد افزایش');
  expect(changeView(null, true)?.direction).toBe('new');
  // With false as the second argument there is no badge, even for a real change of 5.
  expect(changeView(5, false)).toBeNull();
});

test('the name, the initials and the business of a person', () => {
  expect(displayName({ firstName: ' سارا ', lastName: '' })).toBe('سارا');
  expect(displayName({ mobileNumber: '09123456789' })).toBe('۰۹۱۲۳۴۵۶۷۸۹');
  // The first letter takes two UTF-16 units, so cutting the name by index would leave half a
  // character.
  expect(initials({ firstName: '𝒜li', lastName: 'رضایی' })).toBe('𝒜 ر');
  // The line has two spaces inside the name and the name has one; they must still match, at either
  // end of the line.
  expect(businessLine('فروشگاه مهر - سارا  احمدی', 'سارا احمدی')).toBe('فروشگاه مهر');
  expect(businessLine('سارا  احمدی - فروشگاه مهر', 'سارا احمدی')).toBe('فروشگاه مهر');
});

test.each([
  ['+۲', '[+۲]'],
  ['≈ -۱٫۵ میلیارد ریال', '≈ [-۱٫۵] میلیارد ریال'],
  ['زیان (-۳٫۳٪)، مانده -1,250,000', 'زیان ([-۳٫۳٪])، مانده [-1,250,000]'],
  ['BPF-206 · ۱۰۰۳ - امینی · -۵-۲', 'BPF-206 · ۱۰۰۳ - امینی · -۵-۲'],
  ['روغن 10W-40 20 لیتری، A4 ۱٫۵ لیتری', 'روغن 10W-40> 20 لیتری، A4> ۱٫۵ لیتری'],
  ['ISO 9001 و Bosch 20 عددی', 'ISO 9001 و Bosch 20 عددی'],
])('a sign stays at the left of its number, and a number after its code: %p', (text, held) => {
  // The key for Rial includes its leading space, which becomes a no-break space so that the amount
  // and its unit stay on one line.
  const marks: Record<string, string> = {
    '[': '\u2066',
    ']': '\u2069',
    '>': '\u200f',
    ' ریال': '\u00a0ریال',
  };
  expect(typeset(text)).toBe(held.replace(/[[\]>]| ریال/g, mark => marks[mark]));
});

test.each(['58101-2SA70', '0 986 452 041', '۸۴۹-۸۱۰-۲۳۴۵۶۷۱', '+98 21 8877', 'BPF-SMD'])(
  'the groups of %p stay in order, and the code has no marks when it is split from its line',
  code => {
    expect(isolateCode(code)).toBe(`\u200f\u2066${code}\u2069`);
    // A second pass must not nest another pair of marks.
    expect(isolateCode(isolateCode(code))).toBe(isolateCode(code));
    expect(splitAtCodes(`حساب ${isolateCode(code)} و کارت`)).toEqual(['حساب ', code, ' و کارت']);
  },
);

// Unlike BPF-SMD above, a single Latin word such as Bosch stays bare.
test.each(['', '—', '۱۲۳', '1,250.5', '۱۴۰۵/۰۱/۰۱', '۱۴۰۵/۰۱/۰۱ ۱۴:۰۵', 'ف-۱۲', 'حساب 849-810', 'Bosch'])(
  '%p needs no marks',
  text => expect(isolateCode(text)).toBe(text),
);

// A fourth part, as in 5-2-1-9, is dropped, missing parts show a dash, and blank slots give no
// location.
test.each([
  ['3-1-2| 5-2-1-9', ['ردیف ۳، ستون ۱، قفسه ۲', 'ردیف ۵، ستون ۲، قفسه ۱']],
  ['4', ['ردیف ۴، ستون —، قفسه —']],
  [' | ', []],
  [null, []],
])('the locations of %j', (text, labels) => {
  expect(parseWarehouseLocations(text).map(warehouseLocationLabel)).toEqual(labels);
});

test.each([
  '**[58101-2SA70]** موجود است، ([2101-10-05]) هم.',
  'حساب:[۸۴۹-۸۱۰-۲۳۴۵۶۷۱]، وزن [20kg]',
  '1. PO-12-3 در 1404/05/12: ۱۰-۲۰ عدد، 1.5 و https://a.test/1-2-3?id=7b',
])('only the codes of an answer get marks: %s', held => {
  // Here an opening bracket also stands for the right-to-left mark. The third row has no brackets,
  // so its date, range, decimal and web address must come back unchanged.
  const marked = held.replaceAll('[', '\u200f\u2066').replaceAll(']', '\u2069');
  expect(withIsolatedCodes(held.replace(/[[\]]/g, ''))).toBe(marked);
});
