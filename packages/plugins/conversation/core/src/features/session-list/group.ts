/*
 * Sorts sessions into named groups in one pass. Each session yields one or more keys, from the
 * caller's function or from a built-in rule, and joins the group of each key. Within a group,
 * sessions keep the order of the input, so sorting has to happen before.
 */
import type { SessionSummary } from './records';

export type SessionGroupName =
  'none' | 'date' | 'folder' | 'tags' | 'assistant' | 'model' | 'workspace' | 'project' | 'type';

export type SessionGroupBy = SessionGroupName | ((session: SessionSummary) => string);

export interface SessionGroup {
  /** An id, not a text for the user. */
  key: string;
  sessions: SessionSummary[];
}

const DAY_MS = 86_400_000;

/** Groups are in the order of their first sessions. A session with several tags is in several groups. */
export function groupSessions({
  sessions,
  groupBy,
  now = new Date(),
}: {
  sessions: SessionSummary[];
  groupBy: SessionGroupBy;
  /**
   * The default is set once per call, so the sessions of one call are compared with the same
   * moment.
   */
  now?: Date;
}): SessionGroup[] {
  // A Map keeps the order of insertion, while a plain object would move keys that look like whole
  // numbers to the front.
  const groups = new Map<string, SessionSummary[]>();
  for (const session of sessions) {
    const keys = typeof groupBy === 'function' ? [groupBy(session)] : builtInGroupKeys(session, groupBy, now);
    for (const key of keys) {
      const members = groups.get(key);
      if (members) members.push(session);
      else groups.set(key, [session]);
    }
  }
  return Array.from(groups, ([key, members]) => ({ key, sessions: members }));
}

/**
 * Returns a list because of tags; the other groupings give exactly one key.
 */
function builtInGroupKeys(session: SessionSummary, groupBy: SessionGroupName, now: Date): string[] {
  switch (groupBy) {
    case 'none':
      return ['all'];
    case 'date':
      return [dateBucket(new Date(session.updatedAt), now)];
    case 'folder':
      return [session.folderId ?? 'unfiled'];
    case 'tags':
      // Tests the length, so an empty list of tags counts as untagged, like a missing one.
      return session.tags?.length ? session.tags : ['untagged'];
    case 'assistant':
      return [session.assistantId ?? 'unassigned'];
    case 'model':
      return [session.modelId ?? 'unspecified'];
    case 'workspace':
      return [session.workspaceId ?? 'unassigned'];
    case 'project':
      return [session.projectId ?? 'unassigned'];
    case 'type':
      return [session.type ?? 'other'];
    default:
      return ['other'];
  }
}

/**
 * The order of the tests matters, since the first that fits wins. Seen from 20 May, 12 May is 8
 * days ago and gives last30, and 5 April is 45 days ago and gives month:2024-04. A future date has
 * a negative distance and falls into last7.
 */
function dateBucket(date: Date, now: Date): string {
  const daysAgo = calendarDay(now) - calendarDay(date);
  if (daysAgo === 0) return 'today';
  if (daysAgo === 1) return 'yesterday';
  if (daysAgo <= 7) return 'last7';
  if (daysAgo <= 30) return 'last30';
  const year = date.getFullYear();
  // Reached after the 30 days, so in January a session from late December can still be in last30.
  if (year !== now.getFullYear()) return `year:${year}`;
  return `month:${year}-${String(date.getMonth() + 1).padStart(2, '0')}`;
}

/** Counts the days of the local calendar, since a day may have 23 or 25 hours. */
function calendarDay(date: Date): number {
  // Days in UTC have 24 hours each, so reading the local date as if it were UTC gives a whole
  // number, and the difference of two such numbers is exact.
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;
}
