/*
 * Defines the shapes of a discrepancy and its rows, and the pure rules on them: texts for
 * quantities, kinds and dates, search matching, and whether a discrepancy may be finished. Two
 * sources feed that last rule: the counts of the pending list and the decided flags of the loaded
 * rows. Nothing is stored here, so the answers depend on the arguments alone.
 */
import { formatJalaliDateTime } from '@/core/format/dates';
import { isolateCode } from '@/core/format/digits';
import { matchesOnAnyKeyboard } from '@/core/format/matchesSearch';
import { MISSING } from '@/core/format/money';
import { magnitudeText } from '@/core/format/quantity';
import type { Tone } from '@/design';

import { joined } from '../texts';

/** The server's ids of the kinds of discrepancy. */
export const DiscrepancyKind = {
  Receipt: 'a1b2c3d4-e5f6-7890-abcd-112233445566',
  ReturnedPurchase: 'c7d8e9f0-a1b2-3456-789a-bcdef0123456',
  ReturnedSale: 'd8e9f0a1-b2c3-4567-89ab-cdef01234567',
  SendShortage: 'b1c2d3e4-f5a6-7890-bcde-a1b2c3d4e5f6',
  WarehouseTransfer: 'b2c3d4e5-f6a7-8901-bcde-223344556677',
} as const;

/** Every decision has to send the current state. */
export const PENDING_DISCREPANCY_STATE = 'a6b7c8d9-e0f1-2345-abcd-f6a7b8c9d0e1';

export interface Discrepancy {
  discrepancyId: string;
  discrepancyKind: string;
  discrepancyKindDesc: string;
  discrepancyStatusDesc: string;
  insertDate: string;
}

/** A discrepancy in the pending list. Only this list has the counts. */
export interface DiscrepancyMaster extends Discrepancy {
  detailCount: number;
  /**
   * Null means that the count is unknown. It must not become 0, which `canFinalize` takes as proof
   * that nothing is pending.
   */
  pendingDetailCount: number | null;
}

export interface DiscrepancyDetail extends Discrepancy {
  reviewNotes: string;
  rows: DiscrepancyRow[];
}

/** One item of a discrepancy; the server calls it a detail. */
export interface DiscrepancyRow {
  discrepancyDetailId: string;
  partNumber: string;
  baseItemName: string;
  expectedQty?: number | null;
  actualQty?: number | null;
  /** Actual minus expected. */
  difference?: number | null;
  reason: string;
  reasonDesc: string;
  reasonDescription: string;
  isDecided: boolean;
  detailStatusDesc: string;
}

export function formatQty(value: number | null | undefined, isSigned = false): string {
  // NaN is a number to `typeof`, so it needs its own test to read as missing.
  if (typeof value !== 'number' || Number.isNaN(value)) return MISSING;
  // Zero gets no plus, even if signed.
  const plus = isSigned && value > 0 ? '+' : '';
  // Multiplying and dividing could change a large whole number.
  const rounded = Number.isInteger(value) ? value : Math.round(value * 1000) / 1000;
  // The sign is written here, in front of the magnitude: -2 reads '-۲', and 0.12345 becomes 123 /
  // 1000 and reads '۰٫۱۲۳'.
  return (value < 0 ? '-' : plus) + magnitudeText(rounded);
}

export function differenceTone(difference: number | null | undefined): Tone {
  // Zero is neutral just like a missing difference.
  if (!difference) return 'neutral';
  return difference < 0 ? 'danger' : 'success';
}

export function kindText(discrepancy: Discrepancy | null | undefined): string {
  return discrepancy?.discrepancyKindDesc || 'مغایرت';
}

export function kindsOf(masters: Discrepancy[]): string[] {
  // The set keeps the order of first appearance, and the filter drops the empty text of masters
  // without a kind.
  return [...new Set(masters.map(({ discrepancyKindDesc }) => discrepancyKindDesc))].filter(Boolean);
}

export function matchesText(fields: readonly string[], query: string): boolean {
  return matchesOnAnyKeyboard(query, fields);
}

export function detailLabel({ partNumber, baseItemName }: DiscrepancyRow): string {
  // Falls from the part number to the name, then to a general wording, so the label is not empty.
  return isolateCode(partNumber) || baseItemName || 'این ردیف';
}

type Decidable = Pick<DiscrepancyRow, 'isDecided'>;

export function pendingCount(rows: Decidable[]): number {
  return rows.filter(({ isDecided }) => !isDecided).length;
}

/** `master` is undefined if the discrepancy isn't in the pending list. Then only its rows count. */
export function canFinalize(
  master: Pick<DiscrepancyMaster, 'detailCount' | 'pendingDetailCount'> | undefined,
  rows: Decidable[] = [],
): boolean {
  // The count of the pending list wins over the number of loaded rows, which may be incomplete.
  const rowCount = master?.detailCount ?? rows.length;
  // Without this, a master with no rows and a pending count of 0 could be finished.
  if (rowCount <= 0) return false;
  // Either proof is enough: a pending count of 0, or as many loaded rows as expected with all of
  // them decided. With a count of 2, two decided rows pass even if the list still says that 1 is
  // pending.
  return master?.pendingDetailCount === 0 || (rows.length >= rowCount && pendingCount(rows) === 0);
}

export function recordedText({ insertDate }: Discrepancy): string {
  const { date, time } = formatJalaliDateTime(insertDate);
  // An empty date is returned as it is, so no separator or placeholder appears.
  return insertDate && joined('، ', date, time);
}
