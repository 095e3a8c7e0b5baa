/*
 * Lays out a plus button, a number field and a minus button in a row, with sizes from
 * `stepperStyles`. It keeps no number of its own: steps and typed text go to the caller, and the
 * field shows whatever `value` comes back. Limits are the caller's task too, through `canRaise`
 * and `canLower`.
 */
import { ActivityIndicator, StyleSheet, type TextInputProps, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { useTheme } from '@/design';

import { NumberInput } from './NumberInput';
import { SquareButton } from './SquareButton';
import { type StepperLook, stepperStyles } from './stepperStyles';

interface StepperProps extends Pick<TextInputProps, 'onBlur' | 'maxLength'> {
  value: string | number;
  look: StepperLook;
  /**
   * Receives the text as it stands in the field. The field shows Persian digits, so the text can
   * contain them, and the caller has to parse it, as `QtyStepper` does with `parseQty`.
   */
  onType: (text: string) => void;
  /**
   * Receives only the direction, not the new number, so the caller adds it to its value and
   * applies its limits.
   */
  onStep: (by: 1 | -1) => void;
  canRaise?: boolean;
  canLower?: boolean;
  isInvalid?: boolean;
  /** Shows a spinner, and disables the buttons and the field. */
  isBusy?: boolean;
  labels: { input: string; plus: string; minus: string };
  /** The buttons add "-plus" and "-minus", the number "-input". */
  testID: string;
  inputTestID?: string;
}

/** A number between a plus and a minus button. The caller decides what a step or a typed text changes. */
export function Stepper({
  value,
  look,
  onType,
  onStep,
  canRaise = true,
  canLower = true,
  isInvalid = false,
  isBusy = false,
  labels,
  testID,
  inputTestID,
  ...input
}: StepperProps) {
  const theme = useTheme();
  // The length matters only for the large look, whose field is at least 64 wide: five digits need
  // 55 and get 64, seven get 77.
  const parts = stepperStyles(theme, look, String(value).length);
  return (
    <View style={[styles.row, parts.row]}>
      <SquareButton
        icon="plus"
        label={labels.plus}
        disabled={isBusy || !canRaise}
        onPress={() => onStep(1)}
        style={parts.button}
        testID={`${testID}-plus`}
      />
      <View style={parts.field}>
        <NumberInput
          {...input}
          value={toPersianDigits(value)}
          onChangeText={onType}
          editable={!isBusy}
          returnKeyType="done"
          accessibilityLabel={labels.input}
          testID={inputTestID ?? `${testID}-input`}
          style={[parts.input, isInvalid && { borderColor: theme.color.statusDangerText }]}
        />
        {isBusy && (
          <ActivityIndicator
            accessibilityLabel="در حال ثبت"
            size={14}
            color={theme.color.accentDefault}
            style={styles.spinner}
          />
        )}
      </View>
      <SquareButton
        icon="minus"
        label={labels.minus}
        disabled={isBusy || !canLower}
        onPress={() => onStep(-1)}
        style={parts.button}
        testID={`${testID}-minus`}
      />
    </View>
  );
}

/**
 * The spinner is positioned absolutely, so the number doesn't move when it appears.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  spinner: { position: 'absolute', top: 0, bottom: 0, end: 3 },
});
