/*
 * Pins down how answers are cut into blocks, lines and bold parts, and which quick replies a
 * question offers. The cases are mostly near misses: input that almost looks like a table, a
 * heading or a question.
 */
import { hasNoMoreResults, shortcutRepliesFor } from '../products/quickCommands';
import { inlineParts, parseMarkdownLines, splitAnswer } from './answerText';

// Two rows have a first cell ending in a colon. The last one becomes the total, and the earlier
// one is expected in neither `rows` nor `notes`. `a|b` has no spaces around its bar, so it counts
// as a note.
test('a table is cut out of the text with its last total and its notes', () => {
  expect(splitAnswer('پیش\n📊 فروش: \nکالا | تعداد\nلنت | ۲\nجزء: | ۱\nجمع: | ۲\na|b\n\nپس')).toEqual([
    { kind: 'text', text: 'پیش' },
    {
      kind: 'table',
      title: 'فروش',
      header: ['کالا', 'تعداد'],
      rows: [['لنت', '۲']],
      total: ['جمع:', '۲'],
      notes: ['a|b'],
    },
    { kind: 'text', text: 'پس' },
  ]);
});

// A title needs the mark at the very start of its line and a header with cells right below it. A
// second title ends the first table even without a blank line between them.
test.each([
  ['📊 t\nno cells', ['text']],
  ['a\n📊 t', ['text']],
  [' 📊 t\na | b', ['text']],
  ['📊 t\na | b\n1 | 2\n📊 u\nc | d', ['table', 'table']],
  ['📊 t\na | b\n📊 u', ['table', 'text']],
  [' \n', []],
])('the blocks of %j', (text, kinds) => {
  expect(splitAnswer(text).map(({ kind }) => kind)).toEqual(kinds);
});

// Seven hashes are one too many for a heading, and `**a** b` is no bullet because no space follows
// its first star.
test.each([
  ['## a', { kind: 'heading', text: 'a' }],
  ['####### a', { kind: 'paragraph', text: '####### a' }],
  [' • a', { kind: 'bullet', text: 'a' }],
  ['**a** b', { kind: 'paragraph', text: '**a** b' }],
  ['۱۲) a', { kind: 'number', marker: '۱۲', text: 'a' }],
])('the line %j', (text, line) => {
  expect(parseMarkdownLines(text)).toEqual([line]);
});

test('bold needs a pair of marks', () => {
  expect(inlineParts('**a** b **c')).toEqual([
    { bold: true, text: 'a' },
    { bold: false, text: ' b **c' },
  ]);
});

// Both the Latin and the Persian question mark count, with or without a space before them. The
// same words ending in a full stop offer no replies.
test.each([
  ['رسید دریافت را ثبت کنم?', ['بله، ثبت کن']],
  ['همین مشتری است ؟', ['بله']],
  ['از داخلِ شبکه یا منبعِ بیرونی؟', ['خرید داخل شبکه', 'از منبع بیرونی']],
  ['از داخل شبکه یا منبع بیرونی.', []],
])('the replies to «%s»', (answer, replies) => {
  expect(shortcutRepliesFor(answer).map(({ text }) => text)).toEqual(replies);
});

test('the end of the results is recognised', () => {
  expect(['نتیجهٔ دیگری نیست', 'صفحهٔ بعدی وجود ندارد', 'نتیجه خوب نیست'].map(hasNoMoreResults)).toEqual([
    true,
    true,
    false,
  ]);
});
