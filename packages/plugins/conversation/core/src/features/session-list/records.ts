/** One conversation in a list. Dates are ISO 8601 texts. */
export interface SessionSummary {
  id: string;
  title: string;
  createdAt: string;
  updatedAt: string;
  folderId?: string;
  tags?: string[];
  type?: string;
  assistantId?: string;
  modelId?: string;
  workspaceId?: string;
  projectId?: string;
  favorite?: boolean;
  archived?: boolean;
  pinned?: boolean;
  messageCount?: number;
}

/** Holds the sessions that `match` accepts; without `match`, those in `sessionIds`. */
export interface SessionCollection {
  id: string;
  match?: (session: SessionSummary) => boolean;
  sessionIds?: string[];
}

/** A session has to match all given fields. */
export interface SessionFilter {
  folderId?: string;
  collectionId?: string;
  /** The session must have all of these tags. */
  tags?: string[];
  type?: string;
  assistantId?: string;
  modelId?: string;
  favorite?: boolean;
  archived?: boolean;
  pinned?: boolean;
  /** When the session was last updated, both bounds included. */
  dateRange?: { from?: string; to?: string };
  predicate?: (session: SessionSummary) => boolean;
}
