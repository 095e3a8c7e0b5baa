/*
 * Checks which rows a tree gives while browsing and while searching, on one small tree and on flat
 * lists of generated roots. Results are turned into short strings, so one comparison covers order,
 * depth and open state.
 */
import { browseRows, foldTitles, nodesAbove, searchRows, type TreeNode } from './treeRows';

/**
 * Node 2 is spelled with the Arabic yeh, but its query with the Persian one, so that case passes
 * only if `foldTitles` unifies the two.
 */
const tree: TreeNode[] = [
  {
    id: 1,
    title: 'کرمان',
    children: [
      { id: 11, title: 'رفسنجان' },
      { id: 12, title: 'بم', children: [{ id: 121, title: 'شهر نو بروات' }] },
    ],
  },
  { id: 2, title: 'يزد', children: [{ id: 21, title: 'میبد' }] },
];

const manyRoots = (count: number) => Array.from({ length: count }, (_, id) => ({ id, title: `گروه ${id}` }));

function search(query: string, nodes = tree) {
  return searchRows(nodes, foldTitles(nodes), query);
}

/**
 * A dash per level, the id, and a plus if expanded: `--121` is an unexpanded row at depth 2.
 */
const outline = ({ rows }: ReturnType<typeof browseRows>) =>
  rows.map(({ node, depth, expanded }) => `${'-'.repeat(depth)}${node.id}${expanded ? '+' : ''}`);

test('only nodes above a chosen one start open', () => {
  const chosen = (...ids: unknown[]) => nodesAbove(tree, node => ids.includes(node.id));
  expect(outline(browseRows(tree, chosen(121)))).toEqual(['1+', '-11', '-12+', '--121', '2']);
  expect(outline(browseRows(tree, chosen(1, 2)))).toEqual(['1', '2']);
});

test.each([
  ['بروات', ['1+', '-12+', '--121']],
  ['یزد', ['2+']],
  ['شهر نو', ['1+', '-12+', '--121']],
  ['شهر بروات', []],
])('«%s» shows its matches with their path', (query, expected) => {
  expect(outline(search(query))).toEqual(expected);
});

test('lists 200 rows and says when more nodes follow, matching or not', () => {
  const exact = browseRows(manyRoots(200), new Set());
  expect([exact.rows.length, exact.cut]).toEqual([200, false]);
  const more = browseRows(manyRoots(250), new Set());
  expect([more.rows.length, more.cut]).toEqual([200, true]);
  // The 201st node doesn't match, yet `cut` is true, because the limit is checked before the
  // match.
  expect(search('گروه', [...manyRoots(200), { id: 'other', title: 'دیگر' }]).cut).toBe(true);
});
