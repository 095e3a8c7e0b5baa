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

/** Holds the sessions that `match` accepts, or without it those it lists. */
export interface SessionCollection {
  id: string;
  match?: (session: SessionSummary) => boolean;
  sessionIds?: string[];
}

/** A session passes when every given field holds. */
export interface SessionFilter {
  folderId?: string;
  collectionId?: string;
  /** All of them. */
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
