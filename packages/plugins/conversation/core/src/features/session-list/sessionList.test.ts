/*
 * Tests filtering, date groups, the list hook and the conversion to filter expressions. Tables of
 * cases cover the pure functions, where the sessions are built with little more than the fields
 * under test. The hook is tested with filter, sorting, pins and grouping at once, because their
 * combination decides what is shown.
 */
import { createFilterCondition, createFilterExpression, createFilterGroup } from '@qandorui/filter-core';
import { act, renderHook } from '@testing-library/react-native';

import { filterExpressionToSessionFilter, sessionFilterToFilterExpression } from './adapters';
import { applySessionFilter } from './filter';
import { groupSessions } from './group';
import type { SessionFilter, SessionSummary } from './records';
import { useConversationSessionList } from './useConversationSessionList';

/**
 * The title equals the id, which the grouping by title further down relies on.
 */
function sessionOf(id: string, fields: Partial<SessionSummary> = {}): SessionSummary {
  return { id, title: id, createdAt: '2024-01-01', updatedAt: '2024-01-01', ...fields };
}

const idsOf = (sessions: SessionSummary[]) => sessions.map(({ id }) => id);

describe('the filter', () => {
  // The three differ in their flag: missing, true and false. The last one also has a date that
  // can't be parsed.
  const sessions = [
    sessionOf('a', { tags: ['x', 'y'], folderId: 'f', updatedAt: '2024-01-01T10:00:00Z' }),
    sessionOf('b', { tags: ['x'], favorite: true, updatedAt: '2024-01-02T10:00:00Z' }),
    sessionOf('c', { favorite: false, updatedAt: 'unknown' }),
  ];
  // The two rules of this collection disagree: match accepts b and c, while sessionIds lists a.
  // The expected 'bc' shows that match wins.
  const collections = [{ id: 'matched', match: ({ id }: SessionSummary) => id > 'a', sessionIds: ['a'] }];

  // An empty folderId is a wanted value and keeps nothing here. In the first date case, b lies
  // exactly on the bound, and c stays because its date can't be compared.
  it.each<[SessionFilter, string]>([
    [{}, 'abc'],
    [{ tags: ['x', 'y'] }, 'a'],
    [{ favorite: false }, 'ac'],
    [{ folderId: '' }, ''],
    [{ collectionId: 'matched' }, 'bc'],
    [{ collectionId: 'missing' }, ''],
    [{ dateRange: { from: '2024-01-02T10:00:00Z', to: '' } }, 'bc'],
    [{ dateRange: { to: '2024-01-01T10:00:00Z' }, tags: ['x'] }, 'a'],
  ])('%j keeps "%s"', (filter, kept) => {
    expect(idsOf(applySessionFilter(sessions, filter, collections)).join('')).toBe(kept);
  });
});

describe('groups by date', () => {
  // Times without an offset are read as local time, as the grouping does. The first two cases lie
  // a minute apart around midnight, which shows that calendar days count and not spans of 24
  // hours.
  it.each([
    ['2024-05-20T15:00', '2024-05-20T00:00', 'today'],
    ['2024-05-20T15:00', '2024-05-19T23:59', 'yesterday'],
    ['2024-05-20T15:00', '2024-05-21T08:00', 'last7'],
    ['2024-05-20T15:00', '2024-05-12T08:00', 'last30'],
    ['2024-05-20T15:00', '2024-04-05T08:00', 'month:2024-04'],
    ['2024-01-20T15:00', '2023-12-01T08:00', 'year:2023'],
    // The clocks went forward at the start of the 22nd, which left that day 23 hours.
    ['2022-03-23T15:00', '2022-03-22T12:00', 'yesterday'],
  ])('at %s, %s is in "%s"', (now, updatedAt, key) => {
    const sessions = [sessionOf('a', { updatedAt })];
    expect(groupSessions({ sessions, groupBy: 'date', now: new Date(now) })).toEqual([{ key, sessions }]);
  });
});

it('shows pinned sessions first, in the order of pinning, and none that the filter removes', () => {
  // By messages alone the order would be c, a, b. None of them has the archived field, yet the
  // filter keeps the first three, since a missing flag counts as false.
  const sessions = [
    sessionOf('a', { messageCount: 3 }),
    sessionOf('b', { messageCount: 2 }),
    sessionOf('c', { messageCount: 9 }),
    sessionOf('gone', { archived: true }),
  ];
  const { result } = renderHook(() =>
    useConversationSessionList({
      sessions,
      defaultFilter: { archived: false },
      defaultSortBy: 'mostMessages',
    }),
  );

  // The same function is called three times before the next render, so each toggle has to build on
  // the one before. Pinning b ahead of a makes the order of pinning differ from that of sorting.
  act(() => ['b', 'gone', 'a'].forEach(result.current.togglePinned));

  expect(idsOf(result.current.visibleSessions)).toEqual(['b', 'a', 'c']);
  expect(result.current.groupedSessions.map(({ key, sessions }) => [key, ...idsOf(sessions)])).toEqual([
    ['pinned', 'b', 'a'],
    ['all', 'c'],
  ]);

  // The setter takes a function as an updater, so a grouping function has to be wrapped in another
  // that returns it.
  act(() =>
    result.current.setGroupBy(
      () =>
        ({ title }) =>
          `by ${title}`,
    ),
  );
  // Pinned sessions keep their own group, so the new grouping function names a group just for c.
  expect(result.current.groupedSessions.map(({ key }) => key)).toEqual(['pinned', 'by c']);
});

describe('as a filter expression', () => {
  const condition = (field: string, operator: string, value?: unknown) =>
    createFilterCondition({ field, operator, value });

  it('is the same after both conversions, but without its predicate', () => {
    // The empty text and the false flag are here on purpose, as a test by truth would lose them on
    // the way.
    const filter: SessionFilter = {
      folderId: '',
      tags: ['x', 'y'],
      modelId: 'm',
      favorite: false,
      pinned: true,
      dateRange: { from: '2024-01-01', to: '2024-02-01' },
    };
    // The predicate is added for the conversion alone, so the result can be compared with the
    // filter that lacks it.
    const expression = sessionFilterToFilterExpression({ ...filter, predicate: () => true });
    expect(filterExpressionToSessionFilter(expression)).toEqual(filter);
  });

  // Empty, so it adds no condition, but it is refused all the same for being a group.
  const nested = createFilterGroup('and', []);
  const unsupported = condition('tags', 'equals', 'x');
  // The messages are written out in full, so a change of their wording makes the test fail.
  const notFlat =
    "QD-conversation-090: cannot convert this @qandorui/filter-core FilterExpression to a flat SessionFilter — it contains a nested group and/or 'or'/'not' logic. SessionFilter can only represent a single AND list of top-level conditions.";
  const noEquivalent =
    "QD-conversation-091: cannot convert condition (field 'tags', operator 'equals') to SessionFilter — no equivalent exists. See packages/plugins/conversation/core/src/features/session-list/adapters's mapping table doc comment for the full supported set.";

  // The last two cases hold the same children in opposite order, and each expects the error of the
  // child that comes first.
  it.each([
    ['an "or" group', createFilterGroup('or', [unsupported]), notFlat],
    ['a group before an unknown condition', createFilterGroup('and', [nested, unsupported]), notFlat],
    ['an unknown condition before a group', createFilterGroup('and', [unsupported, nested]), noEquivalent],
  ])('refuses %s', (_, root, message) => {
    // Given an error object, toThrow compares the message and not the class.
    expect(() => filterExpressionToSessionFilter(createFilterExpression(root))).toThrow(new Error(message));
  });
});
