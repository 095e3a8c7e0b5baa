/*
 * Builds the texts by which a sub-record is shown in lists and in the delete question. Both
 * functions work from the spec alone, so a new kind needs no code here.
 */
import { formatJalaliDate, parseServerDay } from '@/core/format/dates';
import { formatCode } from '@/core/format/money';
import { textOf } from '@/core/server/records';

import type { PersonnelRecord } from '../rules';
import type { FieldKind } from '../schema/fields';
import type { SubRecordSpec } from '../schema/subRecords';

/**
 * Selects are left out because the row holds an id for them, and textareas because they can be
 * long.
 */
const SUMMARY_KINDS: readonly FieldKind[] = ['text', 'digits', 'date', 'email'];
const SUMMARY_LINES = 3;

export function headlineOf({ rowLabel, singular }: SubRecordSpec, row: PersonnelRecord): string {
  return rowLabel(row) || singular;
}

export function summaryOf({ fields }: SubRecordSpec, row: PersonnelRecord): string[] {
  // Filtering comes before slicing, so blank fields don't use up any of the three lines.
  return fields
    .filter(({ kind, name }) => SUMMARY_KINDS.includes(kind) && textOf(row[name]) !== '')
    .slice(0, SUMMARY_LINES)
    .map(({ kind, name, label }) => {
      const text = textOf(row[name]);
      return `${label}: ${kind === 'date' ? formatJalaliDate(parseServerDay(text)) : formatCode(text)}`;
    });
}
