/*
 * Draws one field of a personnel form with the control that suits its kind, and reports each
 * change together with the field's name. The form holds only booleans and texts, so values are
 * converted here on their way in and out: a date is parsed for the picker and written back as
 * text, and typed text passes through `typedValue`. The component keeps no state, so what it shows
 * is always the value from the form.
 */
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';

import { parseServerDay, toServerDate } from '@/core/format/dates';
import { textOf } from '@/core/server/records';
import { AppText, DateField, TextField, ToggleSwitch, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { FieldKind, PersonnelFieldSpec } from '../schema/fields';
import { OptionField } from './OptionField';
import { type FormValue, typedValue } from './values';

/** Fields of these kinds are also written from left to right. */
const KEYBOARDS: Partial<Record<FieldKind, KeyboardTypeOptions>> = {
  digits: 'number-pad',
  amount: 'number-pad',
  decimal: 'decimal-pad',
  email: 'email-address',
};

interface PersonnelFieldProps {
  field: PersonnelFieldSpec;
  value: FormValue;
  error?: string;
  locked: boolean;
  /** The same function for all fields of a form, so that a key press renders only its own field again. */
  onChange: (name: string, value: FormValue) => void;
}

export function PersonnelField({ field, value, error, locked, onChange }: PersonnelFieldProps) {
  const { color, iconSize } = useTheme();
  const { name, label, kind, required, maxLength, prefix } = field;
  const text = textOf(value);
  // Puts a hyphen before each capital letter: "nationalCode" becomes "field-national-code".
  // Renaming a field therefore changes its test id.
  const testID = `field-${name.replace(/[A-Z]/g, '-$&').toLowerCase()}`;

  switch (kind) {
    // Only a true boolean shows the switch as on, so a missing value is off.
    case 'switch':
      return (
        <View style={styles.switchRow}>
          <AppText variant="label">{label}</AppText>
          <ToggleSwitch
            testID={testID}
            accessibilityLabel={label}
            value={value === true}
            onValueChange={isOn => onChange(name, isOn)}
          />
        </View>
      );
    case 'select':
      return (
        <OptionField
          testID={testID}
          field={field}
          value={text}
          error={error}
          onChange={chosen => onChange(name, chosen)}
        />
      );
    // A cleared date goes into the form as an empty text, which validation and payload treat as
    // not filled in.
    case 'date':
      return (
        <DateField
          testID={testID}
          label={label}
          value={parseServerDay(text)}
          error={error}
          onChange={day => onChange(name, day ? toServerDate(day) : '')}
        />
      );
    // Handles texts, text areas, numbers and email addresses. Only a text area gets the native
    // length limit. Numbers are cut by `typedValue` after their separators are gone, since a
    // native limit would count the commas of a pasted "250,000,000" too. A text or email that is
    // too long stays as typed, and validation reports it.
    default:
      return (
        <TextField
          testID={testID}
          label={required ? `${label} *` : label}
          value={text}
          error={error}
          editable={!locked}
          multiline={kind === 'textarea'}
          numberOfLines={kind === 'textarea' ? 3 : undefined}
          maxLength={kind === 'textarea' ? maxLength : undefined}
          keyboardType={KEYBOARDS[kind]}
          ltr={kind in KEYBOARDS}
          autoCapitalize="none"
          leading={locked && <Icon name="lock-outline" size={iconSize.sm} color={color.textMuted} />}
          // The value runs from left to right, so its prefix belongs at the end of the row.
          trailing={!!prefix && <AppText tone="muted">{prefix}</AppText>}
          onChangeText={typed => onChange(name, typedValue(field, typed))}
        />
      );
  }
}

const styles = StyleSheet.create({
  switchRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
