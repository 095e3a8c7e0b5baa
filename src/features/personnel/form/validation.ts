/*
 * Checks the values of a form against the specs of its fields. The result has an entry only for a
 * field with a problem, and `useRecordForm` saves only if there is none. A field gets at most one
 * message, so the order of the checks decides which one the user sees.
 */
import { toServerDate } from '@/core/format/dates';
import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { textOf } from '@/core/server/records';

import type { FieldList, PersonnelFieldSpec } from '../schema/fields';
import type { FormValue, FormValues } from './values';

/** The messages by field name, in the order of the fields. */
export type FormErrors = Readonly<Partial<Record<string, string>>>;

const EMAIL_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/**
 * The country code or zero is optional, so "+98912…", "0912…" and "912…" all pass if ten digits
 * start at the 9. `\d` matches Latin digits only, so the text must be converted first.
 */
const MOBILE_PATTERN = /^(\+98|98|0098|0)?9[01239]\d{8}$/;

export function validateFields(
  fields: FieldList,
  values: FormValues,
  today = toServerDate(new Date()),
): FormErrors {
  const messages = fields.map(field => [field.name, problemOf(field, values[field.name], today)]);
  return Object.fromEntries(messages.filter(([, message]) => message));
}

function problemOf(field: PersonnelFieldSpec, value: FormValue, today: string): string | null {
  const text = textOf(value).trim();
  const problem = field.name === 'phoneNumber' ? validateMobile(text) : validateField(field, text);
  if (problem) return problem;
  // Both are texts like "2026-03-05", whose alphabetical order is the order of the days. Today
  // itself is allowed.
  return field.pastOnly && text > today ? `${field.label} نمی‌تواند در آینده باشد` : null;
}

function validateField(field: PersonnelFieldSpec, text: string): string | null {
  const { label, kind, required, exactLength, maxLength } = field;
  if (kind === 'switch') return null;
  // Ends the check for an empty text, so an optional field isn't reported for its length or
  // format.
  if (text === '') return required ? `${label} را وارد کنید` : null;
  if (exactLength && text.length !== exactLength)
    return `${label} باید ${toPersianDigits(exactLength)} رقم باشد`;
  if (maxLength && text.length > maxLength) return `${label} حداکثر ${toPersianDigits(maxLength)} نویسه است`;
  if (kind === 'email' && !EMAIL_PATTERN.test(text)) return `${label} معتبر نیست`;
  if (kind === 'decimal' && !Number.isFinite(Number(text))) return `${label} عدد معتبر نیست`;
  return null;
}

/** Stricter than the sign-in: the personnel service checks the operator's prefix. */
function validateMobile(text: string): string | null {
  // The mobile number is needed whatever the field's `required` says.
  if (text === '') return 'شماره موبایل را وارد کنید';
  return MOBILE_PATTERN.test(toLatinDigits(text)) ? null : 'شماره موبایل معتبر نیست';
}
