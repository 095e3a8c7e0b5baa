import type { TextStyle, ViewStyle } from 'react-native';

import type { Theme } from '@/design';

/** "large" is for users with gloves. "joined" has one frame, and fits into a third of a card. */
export type StepperLook = 'regular' | 'large' | 'joined';

interface StepperStyles {
  row: ViewStyle;
  button: ViewStyle;
  field: ViewStyle;
  input: TextStyle;
}

/** The width of the widest digit, since the large field grows with its number. */
const DIGIT_WIDTH = 11;

export function stepperStyles(theme: Theme, look: StepperLook, digitCount: number): StepperStyles {
  const { color, component, controlHeight, fontSize, space } = theme;
  if (look === 'joined') {
    return {
      row: {
        borderWidth: 1,
        borderColor: component.fieldBorder,
        borderRadius: component.fieldRadius,
        backgroundColor: component.fieldBg,
      },
      // Leaves room for four digits.
      button: { width: 36 },
      field: { flex: 1 },
      input: { borderWidth: 0 },
    };
  }
  const isLarge = look === 'large';
  const side = isLarge ? controlHeight.lg : controlHeight.md;
  return {
    row: { gap: space[1] },
    button: { width: side, height: side, backgroundColor: color.bgSurfaceSunken },
    field: { width: isLarge ? Math.max(64, digitCount * DIGIT_WIDTH) : 76 },
    input: { minHeight: isLarge ? side : 46, fontSize: fontSize.md },
  };
}
