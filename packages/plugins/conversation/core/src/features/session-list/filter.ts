/*
 * Selects sessions by testing each one against the given fields of a filter, which are joined by
 * "and". Fields that are left out don't restrict anything. The input list and its sessions are not
 * changed.
 */
import type { SessionCollection, SessionFilter, SessionSummary } from './records';

/** The sessions that match the filter, in their original order. */
export function applySessionFilter(
  sessions: SessionSummary[],
  filter: SessionFilter,
  collections: SessionCollection[] = [],
): SessionSummary[] {
  const collection = collections.find(({ id }) => id === filter.collectionId);
  // A missing flag counts as false, so favorite: false also keeps sessions without that field. The
  // predicate comes last and runs just for sessions that passed the other tests.
  return sessions.filter(
    session =>
      equalsIfGiven(filter.folderId, session.folderId) &&
      (filter.collectionId === undefined || isInCollection(session, collection)) &&
      (filter.tags ?? []).every(tag => session.tags?.includes(tag)) &&
      equalsIfGiven(filter.type, session.type) &&
      equalsIfGiven(filter.assistantId, session.assistantId) &&
      equalsIfGiven(filter.modelId, session.modelId) &&
      equalsIfGiven(filter.favorite, session.favorite ?? false) &&
      equalsIfGiven(filter.archived, session.archived ?? false) &&
      equalsIfGiven(filter.pinned, session.pinned ?? false) &&
      isInRange(session.updatedAt, filter.dateRange) &&
      (!filter.predicate || filter.predicate(session)),
  );
}

function equalsIfGiven<Value>(wanted: Value | undefined, actual: Value | undefined): boolean {
  return wanted === undefined || wanted === actual;
}

/**
 * An id that names no known collection matches nothing, and so does a collection with neither
 * match nor sessionIds.
 */
function isInCollection(session: SessionSummary, collection: SessionCollection | undefined): boolean {
  if (collection?.match) return collection.match(session);
  return collection?.sessionIds?.includes(session.id) ?? false;
}

function isInRange(date: string, { from = '', to = '' }: SessionFilter['dateRange'] = {}): boolean {
  // A missing or invalid date gives NaN, for which every comparison is false, so it excludes nothing.
  const instant = Date.parse(date);
  // Written as negations because "instant >= from" would be false for NaN and drop the session. An
  // instant equal to a bound passes. A bound with just a date means midnight UTC, so a "to" of
  // 2024-02-01 excludes 10:00 on that day.
  return !(instant < Date.parse(from)) && !(instant > Date.parse(to));
}
