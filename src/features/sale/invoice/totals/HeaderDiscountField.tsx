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
  /** What a percentage is taken of. */
  base: number;
  isReadOnly: boolean;
  isSaving: boolean;
  /** The totals are being computed: the button rests, but what is being typed isn't broken off. */
  isBusy: boolean;
  /** Resolves when the server has had its say, whichever it was. */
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
  // Untouched, the field stands for the saved discount, not for the rounded one that it shows.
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
