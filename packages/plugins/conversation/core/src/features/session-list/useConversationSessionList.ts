/*
 * Turns raw sessions into the lists a screen shows: filter, then sort, then move the pinned ones
 * to the front, then group the rest. The filter, order, grouping, favorites and pins each sit in
 * `useControllableState`, so the caller may own some of them and leave others to the hook. The
 * derived lists are memos in a chain, so a new grouping rebuilds the groups without filtering or
 * sorting again. Favorite ids stay outside that chain: they are kept and returned, but don't
 * affect the order.
 */
import { useCallback, useMemo } from 'react';

import type { ChangeMeta } from '../../records';
import { toggleId } from '../../toggleId';
import { useControllableState, type SetControllable } from '../../useControllableState';
import { applySessionFilter } from './filter';
import { groupSessions, type SessionGroup, type SessionGroupBy } from './group';
import type { SessionCollection, SessionFilter, SessionSummary } from './records';
import { sortSessions, type SessionSortBy } from './sort';

/**
 * Each setting has three options: a value that the caller owns, a default for when the hook owns
 * it, and a callback. The default counts only on the first render.
 */
export interface ConversationSessionListOptions {
  sessions: SessionSummary[];
  collections?: SessionCollection[];
  /** The current time for the groups by date. */
  now?: Date;
  groupBy?: SessionGroupBy;
  defaultGroupBy?: SessionGroupBy;
  onGroupByChange?: (groupBy: SessionGroupBy, meta?: ChangeMeta) => void;
  filter?: SessionFilter;
  defaultFilter?: SessionFilter;
  onFilterChange?: (filter: SessionFilter, meta?: ChangeMeta) => void;
  sortBy?: SessionSortBy;
  defaultSortBy?: SessionSortBy;
  onSortByChange?: (sortBy: SessionSortBy, meta?: ChangeMeta) => void;
  favoriteSessionIds?: string[];
  defaultFavoriteSessionIds?: string[];
  onFavoriteSessionIdsChange?: (sessionIds: string[], meta?: ChangeMeta) => void;
  pinnedSessionIds?: string[];
  defaultPinnedSessionIds?: string[];
  onPinnedSessionIdsChange?: (sessionIds: string[], meta?: ChangeMeta) => void;
}

export interface ConversationSessionList {
  /** To set a function, pass an updater that returns it. */
  groupBy: SessionGroupBy;
  setGroupBy: SetControllable<SessionGroupBy>;
  filter: SessionFilter;
  setFilter: SetControllable<SessionFilter>;
  sortBy: SessionSortBy;
  /**
   * `setSortBy(() => compare)` stores a comparison, while `setSortBy(compare)` would call it as an
   * updater.
   */
  setSortBy: SetControllable<SessionSortBy>;
  favoriteSessionIds: string[];
  toggleFavorite: (sessionId: string) => void;
  /** In the order in which they were pinned. */
  pinnedSessionIds: string[];
  togglePinned: (sessionId: string) => void;
  /**
   * Pinned sessions first, in pin order, then the others in sort order.
   */
  visibleSessions: SessionSummary[];
  /**
   * The first group has the key `pinned`, unless no pinned session passes the filter.
   */
  groupedSessions: SessionGroup[];
}

/** A list of conversations with its filter, order and groups. */
export function useConversationSessionList(options: ConversationSessionListOptions): ConversationSessionList {
  const { sessions, collections, now } = options;
  const [groupBy, setGroupBy] = useControllableState({
    value: options.groupBy,
    defaultValue: options.defaultGroupBy ?? 'none',
    onChange: options.onGroupByChange,
    warnOnSwitchKey: 'conversation-session-list-groupby-controlled-switch',
  });
  // The fallback `{}` is a new object on each render, but the state keeps the first one, so it
  // doesn't upset the memos below.
  const [filter, setFilter] = useControllableState({
    value: options.filter,
    defaultValue: options.defaultFilter ?? {},
    onChange: options.onFilterChange,
    warnOnSwitchKey: 'conversation-session-list-filter-controlled-switch',
  });
  const [sortBy, setSortBy] = useControllableState({
    value: options.sortBy,
    defaultValue: options.defaultSortBy ?? 'lastUpdated',
    onChange: options.onSortByChange,
    warnOnSwitchKey: 'conversation-session-list-sortby-controlled-switch',
  });
  const [favoriteSessionIds, setFavoriteSessionIds] = useControllableState({
    value: options.favoriteSessionIds,
    defaultValue: options.defaultFavoriteSessionIds ?? [],
    onChange: options.onFavoriteSessionIdsChange,
    warnOnSwitchKey: 'conversation-session-list-favorites-controlled-switch',
  });
  const [pinnedSessionIds, setPinnedSessionIds] = useControllableState({
    value: options.pinnedSessionIds,
    defaultValue: options.defaultPinnedSessionIds ?? [],
    onChange: options.onPinnedSessionIdsChange,
    warnOnSwitchKey: 'conversation-session-list-pinned-controlled-switch',
  });

  // The updater form reads the current ids when it runs, so the callback needn't depend on them,
  // and two toggles in a row both count.
  const toggleFavorite = useCallback(
    (sessionId: string) => setFavoriteSessionIds(ids => toggleId(ids, sessionId)),
    [setFavoriteSessionIds],
  );
  const togglePinned = useCallback(
    (sessionId: string) => setPinnedSessionIds(ids => toggleId(ids, sessionId)),
    [setPinnedSessionIds],
  );

  // Pinning comes after the filter, so a pinned session that the filter drops is in neither part.
  // Dependencies are compared by identity: an inline `filter` or `sessions` array makes this run
  // on each render.
  const { pinned, rest } = useMemo(
    () =>
      splitPinned(sortSessions(applySessionFilter(sessions, filter, collections), sortBy), pinnedSessionIds),
    [sessions, filter, collections, sortBy, pinnedSessionIds],
  );
  const visibleSessions = useMemo(() => [...pinned, ...rest], [pinned, rest]);
  // A new `Date` object in `now` rebuilds the groups, even if it holds the same time.
  const groupedSessions = useMemo(
    () => [
      ...(pinned.length ? [{ key: 'pinned', sessions: pinned }] : []),
      ...groupSessions({ sessions: rest, groupBy, now }),
    ],
    [pinned, rest, groupBy, now],
  );

  return {
    groupBy,
    setGroupBy,
    filter,
    setFilter,
    sortBy,
    setSortBy,
    favoriteSessionIds,
    toggleFavorite,
    pinnedSessionIds,
    togglePinned,
    visibleSessions,
    groupedSessions,
  };
}

/**
 * Pinned sessions follow the order of the ids, not the sort. For sessions a, b, c and the ids c,
 * x, a, `pinned` is c, a and `rest` is b. The unknown x becomes an empty array, which `flatMap`
 * removes.
 */
function splitPinned(sessions: SessionSummary[], pinnedIds: string[]) {
  return {
    pinned: pinnedIds.flatMap(pinnedId => sessions.find(({ id }) => id === pinnedId) ?? []),
    rest: sessions.filter(({ id }) => !pinnedIds.includes(id)),
  };
}
