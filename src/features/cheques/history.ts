/*
 * Turns the rows of a cheque's history into entries for the design's status history. A bank named
 * in the reason text is cut out of it and shown with the reference instead.
 */
import type { StatusHistoryEntry } from '@/design';

export interface ChequeHistoryRow {
  rowNumber?: number | null;
  stage?: string | null;
  fromState?: string | null;
  toState?: string | null;
  changeDateStr?: string | null;
  changeTimeStr?: string | null;
  changeUserName?: string | null;
  referenceTitle?: string | null;
  reason?: string | null;
}

const BANK_PREFIX = 'بانک: ';
const SEPARATOR = ' · ';

/** For a handover, the server appends the bank to the reason. */
function splitBankReason(text: string | null | undefined): {
  reason: string | null;
  bank: string | null;
} {
  if (!text) return { reason: null, bank: null };
  if (text.startsWith(BANK_PREFIX)) return { reason: null, bank: text.slice(BANK_PREFIX.length) };
  const mark = SEPARATOR + BANK_PREFIX;
  // Searches from the end because the bank comes last, so an earlier match in the reason stays
  // part of it. A text of 'x · بانک: y' gives the reason 'x' and the bank 'y'.
  const place = text.lastIndexOf(mark);
  if (place < 0) return { reason: text, bank: null };
  return { reason: text.slice(0, place) || null, bank: text.slice(place + mark.length) };
}

export function chequeHistoryEntries(rows: readonly ChequeHistoryRow[]): StatusHistoryEntry[] {
  return rows.map((row, place) => {
    const { reason, bank } = splitBankReason(row.reason);
    // The row number can be missing, so the place in the list is added to keep the ids unique.
    return {
      id: `${row.rowNumber}-${place}`,
      stage: row.stage ?? undefined,
      fromState: row.fromState ?? undefined,
      toState: row.toState ?? undefined,
      date: row.changeDateStr ?? undefined,
      time: row.changeTimeStr ?? undefined,
      user: row.changeUserName ?? undefined,
      reference:
        [row.referenceTitle, bank && BANK_PREFIX + bank].filter(Boolean).join(SEPARATOR) || undefined,
      reason: reason ?? undefined,
    };
  });
}
