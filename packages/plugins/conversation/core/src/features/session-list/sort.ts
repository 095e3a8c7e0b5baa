/*
 * Puts session summaries in order by a named comparison or by the caller's own function, and
 * leaves the input array untouched.
 */
import type { SessionSummary } from './records';

type SessionComparison = (a: SessionSummary, b: SessionSummary) => number;

export type SessionSortName = 'newest' | 'oldest' | 'alphabetical' | 'lastUpdated' | 'mostMessages';

export type SessionSortBy = SessionSortName | SessionComparison;

const COMPARISONS: Record<SessionSortName, SessionComparison> = {
  // Swapping the operands reverses the order: with b created at 20 and a at 10, 20 - 10 is
  // positive, so b comes first.
  newest: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
  oldest: (a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt),
  alphabetical: (a, b) => a.title.localeCompare(b.title),
  lastUpdated: (a, b) => Date.parse(b.updatedAt) - Date.parse(a.updatedAt),
  // A session without a count sorts as 0.
  mostMessages: (a, b) => (b.messageCount ?? 0) - (a.messageCount ?? 0),
};

/** A sorted copy. If the name is unknown, the order stays as it is. */
export function sortSessions(sessions: SessionSummary[], sortBy: SessionSortBy): SessionSummary[] {
  const compare = typeof sortBy === 'function' ? sortBy : COMPARISONS[sortBy];
  // `sort` reorders in place, hence the copy.
  return compare ? [...sessions].sort(compare) : [...sessions];
}
