/*
 * Renders the number fields for packs from one table. It keeps no state: texts and errors come
 * from the parent, and each edit goes back up with the name of its field.
 */
import { StyleSheet, View } from 'react-native';

import { TextField, useTheme } from '@/design';

import type { PackField, PricingErrors, PricingForm } from './rules';

interface PackFieldsProps {
  form: PricingForm;
  errors: PricingErrors;
  /**
   * Gets the text as typed; nothing is parsed in this component.
   */
  onChange: (field: PackField, text: string) => void;
}

/**
 * The order here is the order on screen. Each name is also the key into the form and the errors,
 * and part of the test id.
 */
const FIELDS: readonly { field: PackField; label: string }[] = [
  { field: 'mrq', label: 'حداقل سفارش' },
  { field: 'batchSize', label: 'تعداد در بسته' },
  { field: 'cartonQty', label: 'تعداد در کارتن' },
];

export function PackFields({ form, errors, onChange }: PackFieldsProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      {FIELDS.map(({ field, label }) => (
        <View key={field} style={styles.cell}>
          <TextField
            testID={`input-${field}`}
            label={label}
            ltr
            keyboardType="decimal-pad"
            value={form[field]}
            onChangeText={text => onChange(field, text)}
            error={errors[field]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // As wide as the longest label.
  cell: { flexGrow: 1, flexBasis: 90 },
});
