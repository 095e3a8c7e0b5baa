import type { Tone } from '../../theme/tones';

/** One change of a document. */
export interface StatusHistoryEntry {
  id: string;
  /** The stage that the document was in: order, receipt, cheque… */
  stage?: string;
  /** The colour of the dot, if the entry has no stage. */
  tone?: Tone;
  title?: string;
  fromState?: string;
  toState?: string;
  badge?: { label: string; tone?: Tone };
  date?: string;
  time?: string;
  user?: string;
  /** The document or source that caused the change. */
  reference?: string;
  reason?: string;
  details?: readonly string[];
}

/** The stages of a history in the order of their first appearance. */
export function stagesOf(entries: readonly StatusHistoryEntry[]): string[] {
  return [...new Set(entries.flatMap(entry => entry.stage || []))];
}
