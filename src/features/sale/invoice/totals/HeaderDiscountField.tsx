import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, TextField, useTheme } from '@/design';
import { Row } from '@/patterns';

import {
  decimalsOnly,
  discountCaption,
  discountCounterpartText,
  isPercentage,
  parseNumberText,
  percentText,
} from '../amounts';

interface HeaderDiscountFieldProps {
  saved: number;
  /** The amount that a percentage refers to. */
  base: number;
  isReadOnly: boolean;
  isSaving: boolean;
  /** The server is computing the totals. The button is disabled, but the user can go on typing. */
  isBusy: boolean;
  /** Resolves when the server has answered, even if it refuses. */
  onSave: (discount: number) => Promise<unknown>;
}

export function HeaderDiscountField({
  saved,
  base,
  isReadOnly,
  isSaving,
  isBusy,
  onSave,
}: HeaderDiscountFieldProps) {
  const { space } = useTheme();
  const [typed, setTyped] = useState<string | null>(null);
  if (isReadOnly && typed !== null) setTyped(null);
  // Until the user types, the value is the saved discount, not the rounded one that the field shows.
  const value = typed === null ? saved : parseNumberText(typed);

  async function commit() {
    if (isBusy) return;
    if (value !== null && value !== saved) await onSave(value);
    setTyped(null);
  }

  return (
    <View style={{ gap: space[1] }}>
      <Row style={styles.row}>
        <View style={styles.field}>
          <TextField
            testID="input-header-discount"
            label={isPercentage(value ?? 0) ? 'تخفیف کلی (٪)' : 'تخفیف کلی'}
            value={toPersianDigits(typed ?? percentText(saved))}
            onChangeText={text => setTyped(decimalsOnly(text))}
            onSubmitEditing={() => void commit()}
            editable={!isReadOnly && !isSaving}
            keyboardType="decimal-pad"
            selectTextOnFocus
            ltr
          />
        </View>
        {!isReadOnly && (
          <AppButton
            testID="btn-header-discount-save"
            title="ثبت"
            variant="secondary"
            loading={isBusy}
            disabled={isBusy || value === saved}
            onPress={() => void commit()}
          />
        )}
      </Row>
      <AppText variant="caption" tone="muted">
        {discountCaption(discountCounterpartText(value ?? 0, base))}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'flex-end' }, field: { flex: 1 } });
