export type FieldKind =
  'text' | 'digits' | 'amount' | 'decimal' | 'email' | 'textarea' | 'select' | 'date' | 'switch';

/** A field of a form: its control, its validation and the value to send depend on this. */
export interface PersonnelFieldSpec {
  /** The key in the form's values, in the request and in the server's record. */
  name: string;
  label: string;
  kind: FieldKind;
  required?: boolean;
  exactLength?: number;
  maxLength?: number;
  /** Sent as a number. */
  numeric?: boolean;
  pastOnly?: boolean;
  /** "city", "bank", "office", "department", "job", "post", or the name of one of the server's lookup domains. */
  options?: string;
  helper?: string;
  /** Shown before the value, but not part of it. */
  prefix?: string;
  /** An empty field is sent as an empty text instead of null. */
  keepEmpty?: boolean;
}

export type FieldList = readonly PersonnelFieldSpec[];

export function field(
  name: string,
  label: string,
  kind: FieldKind,
  rules: Omit<PersonnelFieldSpec, 'name' | 'label' | 'kind'> = {},
): PersonnelFieldSpec {
  return { name, label, kind, ...rules };
}
