/*
 * Draws a number field between a plus and a minus button, and leaves the number itself to the
 * parent. Typed text goes out through `onType` and presses through `onStep`; the parent answers
 * with a new `text`, which is shown in Persian digits. Nothing is computed or saved here.
 */
import { StyleSheet, View } from 'react-native';

import { digitsOnly, toPersianDigits } from '@/core/format/digits';
import { useTheme } from '@/design';
import { SquareButton } from '@/patterns';

import { NumberInput } from './NumberInput';

interface StepperProps {
  /** In Latin digits, as `onType` gives it. */
  text: string;
  /**
   * Called at each change, with an empty text when the field is cleared.
   */
  onType: (digits: string) => void;
  /**
   * Called on blur, the first sign that the user has finished typing.
   */
  onLeave: () => void;
  /**
   * Gives the direction, not the new number; the parent applies it to its own value.
   */
  onStep: (by: 1 | -1) => void;
  /**
   * These two only disable the buttons. A typed number isn't held to them, so the parent must
   * check its limits itself.
   */
  canRaise?: boolean;
  canLower?: boolean;
  labels: { input: string; plus: string; minus: string };
  testID: string;
  inputTestID: string;
}

/** Plus, a number and minus in one frame, narrow enough for a third of a card. */
export function Stepper(props: StepperProps) {
  const {
    text,
    onType,
    onLeave,
    onStep,
    canRaise = true,
    canLower = true,
    labels,
    testID,
    inputTestID,
  } = props;
  const { component } = useTheme();
  const frame = {
    borderColor: component.fieldBorder,
    borderRadius: component.fieldRadius,
    backgroundColor: component.fieldBg,
  };
  return (
    <View style={[styles.frame, frame]}>
      <SquareButton
        testID={`${testID}-plus`}
        icon="plus"
        label={labels.plus}
        disabled={!canRaise}
        onPress={() => onStep(1)}
        style={styles.button}
      />
      <NumberInput
        testID={inputTestID}
        accessibilityLabel={labels.input}
        value={toPersianDigits(text)}
        onChangeText={typed => onType(digitsOnly(typed))}
        onBlur={onLeave}
        style={styles.input}
      />
      <SquareButton
        testID={`${testID}-minus`}
        icon="minus"
        label={labels.minus}
        disabled={!canLower}
        onPress={() => onStep(-1)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', borderWidth: 1 },
  // Leaves room for four digits.
  button: { width: 36 },
  input: { flex: 1 },
});
