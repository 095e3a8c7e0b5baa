import { StyleSheet, TextInput, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { parseQty } from '@/core/format/numberInput';
import { fonts, useTheme } from '@/design';
import { typedFrom } from '@/design/theme/textFlow';

import { SquareButton } from './SquareButton';

interface QtyStepperProps {
  value: number;
  onChange: (qty: number) => void;
  /** Hears what is typed, in place of `onChange`. */
  onType?: (qty: number) => void;
  onBlur?: () => void;
  /** The minimum order; 0 means none. */
  min?: number;
  /** The minus button stops at the minimum. */
  stopsAtMin?: boolean;
  plusLabel?: string;
  minusLabel?: string;
  accessibilityLabel: string;
  testID: string;
}

/** A quantity to step or to type. Below the minimum order it is marked, not refused. */
export function QtyStepper({
  value,
  onChange,
  onType = onChange,
  onBlur,
  min = 0,
  stopsAtMin = false,
  plusLabel = 'افزایش تعداد',
  minusLabel = 'کاهش تعداد',
  accessibilityLabel,
  testID,
}: QtyStepperProps) {
  const { color, component, fontSize, space } = useTheme();
  const isTooLow = value > 0 && value < min;
  const buttonSurface = { backgroundColor: color.bgSurfaceSunken };

  return (
    <View testID={testID} accessibilityLabel={accessibilityLabel} style={[styles.row, { gap: space[1] }]}>
      <SquareButton
        icon="plus"
        label={plusLabel}
        onPress={() => onChange(value < min ? min : value + 1)}
        style={buttonSurface}
        testID={`${testID}-plus`}
      />
      <TextInput
        value={toPersianDigits(value)}
        onChangeText={text => onType(parseQty(text) ?? 0)}
        onBlur={onBlur}
        inputMode="numeric"
        selectTextOnFocus
        accessibilityLabel={accessibilityLabel}
        testID={`${testID}-input`}
        style={[
          styles.input,
          typedFrom('left'),
          {
            paddingHorizontal: space[2],
            borderColor: isTooLow ? color.statusDangerText : component.fieldBorder,
            borderRadius: component.fieldRadius,
            backgroundColor: component.fieldBg,
            color: color.textPrimary,
            fontFamily: fonts.medium,
            fontSize: fontSize.md,
          },
        ]}
      />
      <SquareButton
        icon="minus"
        label={minusLabel}
        disabled={stopsAtMin && value <= min}
        onPress={() => onChange(Math.max(0, value - 1))}
        style={buttonSurface}
        testID={`${testID}-minus`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { width: 76, minHeight: 46, borderWidth: 1, textAlign: 'center' },
});
