/*
 * Renders a controlled input for a bill number with a search button beside it. The caller holds
 * the text: what is typed passes through billNumberOf before onChange, and the value is turned
 * into Persian digits just for display. The keyboard's submit key and the button both lead to
 * onSearch, but only the button is disabled while the value is empty.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { TextField, useTheme } from '@/design';
import { Row, SquareButton } from '@/patterns';

import { billNumberOf } from '../rules';

interface BillFieldProps {
  /** Latin digits only. */
  value: string;
  onChange: (billNumber: string) => void;
  /**
   * The keyboard can call this with an empty value, so the handler must cope with that.
   */
  onSearch: () => void;
}

export function BillField({ value, onChange, onSearch }: BillFieldProps) {
  const { color, controlHeight } = useTheme();
  return (
    <Row style={styles.row}>
      <View style={styles.field}>
        <TextField
          label="شماره بارنامه"
          placeholder="شماره + جستجو"
          value={toPersianDigits(value)}
          onChangeText={text => onChange(billNumberOf(text))}
          onSubmitEditing={onSearch}
          inputMode="numeric"
          returnKeyType="search"
          ltr
          testID="input-receipt-bill"
        />
      </View>
      <SquareButton
        icon="magnify"
        label="جستجوی بارنامه"
        disabled={value === ''}
        onPress={onSearch}
        style={{
          width: controlHeight.lg,
          height: controlHeight.lg,
          borderWidth: 1,
          borderColor: color.accentDefault,
          backgroundColor: color.accentSubtle,
        }}
        testID="btn-receipt-bill-search"
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end' },
  field: { flex: 1 },
});
