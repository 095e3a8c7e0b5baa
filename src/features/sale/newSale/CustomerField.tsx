/*
 * Renders one text field of a customer form. The field's name picks its label and input rules from
 * a table, its value and error from the entries shared by the form, and the key of the small
 * change it sends back. The forms for walk-in buyers, persons and companies therefore differ just
 * in the names they list.
 */
import { digitsOnly, toPersianDigits } from '@/core/format/digits';
import { typedMobile } from '@/core/format/mobile';
import { TextField } from '@/design';

import type { NewCustomerValues } from '../buyers/rules';
import type { NewSaleErrors } from './form';

/** The props that all text fields of the form need. */
export interface CustomerEntries {
  values: NewCustomerValues;
  errors: NewSaleErrors;
  /**
   * Gets the changed values alone, so the owner must merge them into the values it already holds.
   */
  onChange: (change: Partial<NewCustomerValues>) => void;
}

interface FieldLook {
  label: string;
  /** Accepts only digits, and at most this many. */
  digits?: number;
  /**
   * Needed for codes that aren't limited to digits, since a field with `digits` runs left to right
   * anyway.
   */
  ltr?: boolean;
  multiline?: boolean;
}

/**
 * The excluded fields hold ids picked from lists, not typed text. A new text value in
 * `NewCustomerValues` fails to compile until it has an entry in `FIELDS`.
 */
type FieldName = Exclude<keyof NewCustomerValues, 'provinceId' | 'cityId' | 'shopGradeId'>;

const FIELDS: Record<FieldName, FieldLook> = {
  walkInName: { label: 'نام و نام خانوادگی' },
  nationalCode: { label: 'کد ملی', digits: 10 },
  firstName: { label: 'نام' },
  lastName: { label: 'نام خانوادگی' },
  nationalId: { label: 'شناسه ملی', digits: 11 },
  managerFirstName: { label: 'نام مدیرعامل' },
  managerLastName: { label: 'نام خانوادگی مدیرعامل' },
  tellNumber: { label: 'شماره تلفن ثابت', digits: 11 },
  mobileNumber: { label: 'شماره موبایل', digits: 11 },
  registeredNumber: { label: 'شماره ثبت', ltr: true },
  economicCode: { label: 'کد اقتصادی', ltr: true },
  shopName: { label: 'نام شرکت' },
  postalCode: { label: 'کد پستی', digits: 10 },
  address: { label: 'آدرس', multiline: true },
};

interface CustomerFieldProps {
  name: FieldName;
  entries: CustomerEntries;
  required?: boolean;
}

export function CustomerField({ name, entries, required = false }: CustomerFieldProps) {
  const { label, digits, ltr, multiline } = FIELDS[name];
  const { values, errors, onChange } = entries;
  // `typedMobile` must see the mobile number as it was typed or pasted, because after `digitsOnly`
  // and the cut the other characters are gone.
  const digitsIn = (text: string) => digitsOnly(name === 'mobileNumber' ? typedMobile(text) : text);
  return (
    <TextField
      testID={`input-new-sale-${name}`}
      label={required ? `${label} *` : label}
      value={digits ? toPersianDigits(values[name]) : values[name]}
      // Cut only after the spaces are removed: `maxLength` would cut off the end of a pasted «0912 345 6789».
      onChangeText={text => onChange({ [name]: digits ? digitsIn(text).slice(0, digits) : text })}
      error={errors[name]}
      keyboardType={digits ? 'number-pad' : 'default'}
      ltr={ltr || !!digits}
      multiline={multiline}
    />
  );
}
