/*
 * Checks the rules of a new ticket: which fields are reported as wrong, which ids reach the server
 * and how nested categories are titled.
 */
import { buildCreateTicketBody, EMPTY_TICKET, flatCategories, newTicketErrors } from './rules';

/**
 * Has no body on purpose, so that the photo count decides whether it's complete.
 */
const FILLED = { ...EMPTY_TICKET, systemId: 's', title: 'چاپ' };

// The second case passes without a body thanks to its photo. In the third, the photo doesn't
// excuse a body that is too long.
test.each([
  [EMPTY_TICKET, 0, ['systemId', 'title', 'body']],
  [FILLED, 1, []],
  [{ ...FILLED, title: 'ع'.repeat(201), body: 'ش'.repeat(8001) }, 1, ['title', 'body']],
])('what is wrong with a new ticket, case %#', (form, photoCount, fields) => {
  expect(Object.keys(newTicketErrors(form, photoCount))).toEqual(fields);
});

test('only a valid id is sent', () => {
  // Mixed case and a leading space: the id must arrive trimmed but with its letters unchanged,
  // while the category "12" becomes null.
  const priorityId = '576A1EF6-4cef-47f5-8663-322aed6128d5';
  expect(buildCreateTicketBody({ ...FILLED, categoryId: '12', priorityId: ` ${priorityId}` })).toMatchObject({
    categoryId: null,
    priorityId,
    bodyDocument: { blocks: [{ id: 'qb1', content: [] }] },
  });
});

test('a category is named with its ancestors', () => {
  const node = (title: string, children?: ReturnType<typeof flatCategories>) => ({
    categoryId: title,
    title,
    children,
  });
  // Also fixes the order: a whole branch comes before the next root.
  const titles = flatCategories([node('a', [node('b', [node('c')])]), node('d')]).map(({ title }) => title);
  expect(titles).toEqual(['a', 'a / b', 'a / b / c', 'd']);
});
