/*
 * Checks the way from plain text to the editor's blocks and back.
 */
import { bodyText, documentFromText } from './blockDocument';

// `\r\n` counts as one break, so the first sample has three lines, the middle one empty. In the
// second, 39 breaks make 40 lines: the indexes 9, 34 and 39 hold the numbers 10, 35 and 40, in
// base 36 `a`, `z` and `14`.
test('each line is a paragraph, numbered in base 36', () => {
  expect(documentFromText('یک\r\n\rدو').blocks).toEqual([
    { id: 'qb1', type: 'paragraph', content: [{ text: 'یک' }] },
    { id: 'qb2', type: 'paragraph', content: [] },
    { id: 'qb3', type: 'paragraph', content: [{ text: 'دو' }] },
  ]);
  const ids = documentFromText('\n'.repeat(39)).blocks?.map(({ id }) => id) ?? [];
  expect([ids[9], ids[34], ids[39]]).toEqual(['qba', 'qbz', 'qb14']);
});

// Four empty lines shrink to one, and a document without blocks still wins over `body`.
test.each([
  [{ bodyDocument: documentFromText('یک\n\n\n\n\nدو') }, 'یک\n\nدو'],
  [
    { bodyDocument: { blocks: [{ type: 'image' }, { text: 'الف' }, { content: [{ text: 'ب' }, {}] }] } },
    '[تصویر]\nالف\nب',
  ],
  [{ bodyDocument: {}, body: 'ساده' }, ''],
  [{ bodyDocument: null, body: ' ساده ' }, 'ساده'],
])('the text of a body, case %#', (item, text) => {
  expect(bodyText(item)).toBe(text);
});
