/*
 * Draws the text inputs of the customer form from two tables: the identity fields of the current
 * tab, then the contact fields that both tabs share. Each input reports a change as a partial form
 * with just its own field, so the parent has to merge it into the form it holds. No state is kept
 * here.
 */
import { digitsOnly } from '@/core/format/digits';
import { typedMobile } from '@/core/format/mobile';
import { TextField } from '@/design';

import type { BuyerForm, BuyerTab, BuyerText } from './rules';

interface Field {
  name: BuyerText;
  label: string;
  /** The last part of the field's test id. */
  id: string;
  /**
   * Also decides the text direction: a field with a keyboard type is marked left to right.
   */
  keyboardType?: 'number-pad' | 'phone-pad';
  maxLength?: number;
}

/**
 * The lengths match the digit counts that `buyerFormProblem` asks for, such as 11 for `nationalId`
 * and 15 for `economicCode`, so change them together.
 */
const IDENTITY_FIELDS: Record<BuyerTab, Field[]> = {
  private: [
    { name: 'firstName', label: 'نام', id: 'first' },
    { name: 'lastName', label: 'نام خانوادگی', id: 'last' },
    { name: 'nationalCode', label: 'کد ملی', id: 'national-code', keyboardType: 'number-pad', maxLength: 10 },
  ],
  legal: [
    { name: 'shopName', label: 'نام شرکت', id: 'shop' },
    { name: 'nationalId', label: 'شناسه ملی', id: 'national-id', keyboardType: 'number-pad', maxLength: 11 },
    {
      name: 'registeredNumber',
      label: 'شماره ثبت',
      id: 'registered',
      keyboardType: 'number-pad',
      maxLength: 10,
    },
    { name: 'economicCode', label: 'کد اقتصادی', id: 'economic', keyboardType: 'number-pad', maxLength: 15 },
    { name: 'firstName', label: 'نام مسئول', id: 'first' },
    { name: 'lastName', label: 'نام خانوادگی مسئول', id: 'last' },
  ],
};

const CONTACT_FIELDS: Field[] = [
  // No `maxLength`: it would cut off a number that is pasted with its country code.
  { name: 'mobileNumber', label: 'شماره موبایل', id: 'mobile', keyboardType: 'phone-pad' },
  { name: 'nickName', label: 'نام مستعار', id: 'nick' },
  { name: 'tell', label: 'تلفن', id: 'tell', keyboardType: 'phone-pad' },
  { name: 'postalCode', label: 'کد پستی', id: 'postal', keyboardType: 'number-pad' },
];

interface BuyerTextFieldsProps {
  tab: BuyerTab;
  form: BuyerForm;
  onChange: (change: Partial<BuyerForm>) => void;
}

export function BuyerTextFields({ tab, form, onChange }: BuyerTextFieldsProps) {
  // `name` is the React key, so a field may occur only once in the two lists joined here. Only the
  // mobile number is normalized while it is typed. The other texts stay as entered until a request
  // body is built.
  return [...IDENTITY_FIELDS[tab], ...CONTACT_FIELDS].map(({ name, id, ...input }) => (
    <TextField
      key={name}
      {...input}
      testID={`input-buyer-${id}`}
      ltr={!!input.keyboardType}
      value={form[name]}
      onChangeText={text =>
        onChange({ [name]: name === 'mobileNumber' ? digitsOnly(typedMobile(text)) : text })
      }
    />
  ));
}
