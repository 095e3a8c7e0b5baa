/*
 * Holds the reasons a user can give for a discrepancy and turns an entered one into messages, a
 * request body or the fields of a row. `reasonBody` checks nothing itself, so `reasonErrors` has
 * to be asked before its result is sent. `reasonFieldsOf` starts from that finished body, not from
 * the raw entry.
 */
import type { DiscrepancyRow } from './rules';

export const OTHER_REASON = 'e5f6a7b8-c9d0-1234-ef56-a7b8c9d0e1f2';

export const REASON_OPTIONS = [
  { value: 'a1b2c3d4-e5f6-7890-ab12-c3d4e5f6a7b8', label: 'مغایرت تعدادی' },
  { value: 'b2c3d4e5-f6a7-8901-bc23-d4e5f6a7b8c9', label: 'مغایرت کیفی' },
  { value: 'c3d4e5f6-a7b8-9012-cd34-e5f6a7b8c9d0', label: 'آسیب در حمل‌ونقل' },
  { value: 'd4e5f6a7-b8c9-0123-de45-f6a7b8c9d0e1', label: 'اشتباه در کالا' },
  { value: OTHER_REASON, label: 'سایر' },
];

export const DESCRIPTION_MAX_LENGTH = 500;

const REASON_REQUIRED = 'دلیل مغایرت را انتخاب کنید.';
const DESCRIPTION_REQUIRED = 'برای دلیل «سایر» توضیحات الزامی است.';

/** The entered values. `reason` is empty if none is chosen. */
export interface ReasonEntry {
  reason: string;
  description: string;
}

export interface ReasonBody {
  reason: string;
  description: string | null;
}

export type ReasonErrors = Partial<ReasonEntry>;

export function reasonErrors({ reason, description }: ReasonEntry): ReasonErrors | null {
  if (!reason) return { reason: REASON_REQUIRED };
  // Blanks count as no description: `OTHER_REASON` with '  ' gives an error, while another id with
  // '' passes.
  const lacksDescription = reason === OTHER_REASON && !description.trim();
  return lacksDescription ? { description: DESCRIPTION_REQUIRED } : null;
}

export function reasonBody({ reason, description }: ReasonEntry): ReasonBody {
  // A description of blanks trims to '', which `||` turns into null.
  return { reason, description: description.trim() || null };
}

/** The reason in the fields of a `DiscrepancyRow`. */
export function reasonFieldsOf({ reason, description }: ReasonBody) {
  // An id that isn't among the options gets an empty text instead of failing.
  const reasonDesc = REASON_OPTIONS.find(({ value }) => value === reason)?.label ?? '';
  return { reason, reasonDesc, reasonDescription: description ?? '' };
}

export function reasonChanged(
  row: Pick<DiscrepancyRow, 'reason' | 'reasonDescription'>,
  entry: ReasonEntry,
): boolean {
  return entry.reason !== row.reason || entry.description.trim() !== row.reasonDescription.trim();
}
