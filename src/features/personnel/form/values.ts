import { codeInLatinDigits, digitsOnly, toLatinDigits } from '@/core/format/digits';
import { wholeRial } from '@/core/format/money';
import { textOf } from '@/core/server/records';

import type { PersonnelRecord } from '../rules';
import type { FieldList, PersonnelFieldSpec } from '../schema/fields';

/** A switch holds a boolean, every other field a text: a date as "2026-03-05", a select the chosen option's value. */
export type FormValue = string | boolean;
export type FormValues = Readonly<Record<string, FormValue>>;

export type Payload = Record<string, FormValue | number | null>;

/** Keeps the digits and the first decimal point, and removes all further points. */
function decimalText(text: string): string {
  const [whole, ...fractions] = toLatinDigits(text)
    .replace(/[٫,]/g, '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return fractions.length > 0 ? `${whole}.${fractions.join('')}` : whole;
}

/** The part of a typed text that the field accepts. */
export function typedValue({ kind, maxLength }: PersonnelFieldSpec, text: string): string {
  if (kind === 'digits') return digitsOnly(text).slice(0, maxLength);
  if (kind === 'amount') return wholeRial(text).slice(0, maxLength);
  return kind === 'decimal' ? decimalText(text).slice(0, maxLength) : text;
}

function toDay(value: unknown): string {
  return /^\d{4}-\d{2}-\d{2}/.exec(textOf(value))?.[0] ?? '';
}

export function toFormValues(fields: FieldList, record?: PersonnelRecord): FormValues {
  return Object.fromEntries(fields.map(field => [field.name, formValueOf(field, record?.[field.name])]));
}

function formValueOf({ kind }: PersonnelFieldSpec, value: unknown): FormValue {
  if (kind === 'switch') return value === true;
  return kind === 'date' ? toDay(value) : textOf(value);
}

/** Contains every field of the list, even an empty one. */
export function toPayload(fields: FieldList, values: FormValues): Payload {
  return Object.fromEntries(fields.map(field => [field.name, sentValueOf(field, values[field.name])]));
}

function sentValueOf({ kind, numeric, keepEmpty }: PersonnelFieldSpec, value: FormValue): Payload[string] {
  if (kind === 'switch') return value === true;
  const text = textOf(value).trim();
  if (text === '') return keepEmpty ? '' : null;
  // The list's search uses Latin digits, so the personnel number is stored with them.
  if (!numeric) return kind === 'text' ? codeInLatinDigits(text) : text;
  const number = Number(toLatinDigits(text));
  return Number.isFinite(number) ? number : null;
}

/** A listed record after a saved change. The names of newly chosen options are missing until the next read. */
export function listedAs(sent: PersonnelRecord, edits: FormValues): PersonnelRecord {
  const namesOfChoices = Object.keys(edits).map(name => [name.replace(/Id$/, 'Desc'), null]);
  return { ...Object.fromEntries(namesOfChoices), ...sent };
}

export function editedPayload(fields: FieldList, record: PersonnelRecord | undefined, edits: FormValues) {
  return toPayload(fields, { ...toFormValues(fields, record), ...edits });
}
