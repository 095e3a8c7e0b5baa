import { inlineParts, parseMarkdownLines, splitAnswer, withCodesInOrder } from './answerText';
import { hasNoMoreResults, shortcutRepliesFor } from '../products/quickCommands';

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

test.each([
  ['## a', { kind: 'heading', text: 'a' }],
  ['####### a', { kind: 'paragraph', text: '####### a' }],
  [' • a', { kind: 'bullet', text: 'a' }],
  ['**a** b', { kind: 'paragraph', text: '**a** b' }],
  ['۱۲) a', { kind: 'number', marker: '۱۲', text: 'a' }],
])('the line %j', (text, line) => {
  expect(parseMarkdownLines(text)).toEqual([line]);
});

test.each([
  '**[58101-2SA70]** موجود است، ([2101-10-05]) هم.',
  'حساب:[۸۴۹-۸۱۰-۲۳۴۵۶۷۱]، وزن [20kg]',
  '1. PO-12-3 در 1404/05/12: ۱۰-۲۰ عدد، 1.5 و https://a.test/1-2-3?id=7b',
])('the codes of an answer are held in order, and nothing else: %s', held => {
  const marked = held.replaceAll('[', '\u200f\u2066').replaceAll(']', '\u2069');
  expect(withCodesInOrder(held.replace(/[[\]]/g, ''))).toBe(marked);
});

test('bold needs a pair of marks', () => {
  expect(inlineParts('**a** b **c')).toEqual([
    { bold: true, text: 'a' },
    { bold: false, text: ' b **c' },
  ]);
});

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
