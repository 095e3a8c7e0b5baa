import type { TextStyle, ViewStyle } from 'react-native';

import type { Theme } from '@/design';

/** "large" is pressed with a glove; "joined" lies in one frame, narrow enough for a third of a card. */
export type StepperLook = 'regular' | 'large' | 'joined';

interface StepperStyles {
  row: ViewStyle;
  button: ViewStyle;
  field: ViewStyle;
  input: TextStyle;
}

export function stepperStyles(theme: Theme, look: StepperLook): StepperStyles {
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
    field: { width: isLarge ? 64 : 76 },
    input: { minHeight: isLarge ? side : 46, fontSize: fontSize.md },
  };
}
