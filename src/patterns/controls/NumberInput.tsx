/*
 * Wraps `SteadyInput` as a bordered, centred number field in the theme's colours. The caller's
 * props pass through `useFocus` first, and the props that it returns are then laid over them.
 */
import { StyleSheet, type TextInputProps } from 'react-native';

import { fonts, useTheme } from '@/design';
import { SteadyInput } from '@/design/components/input/SteadyInput';
import { useFocus } from '@/design/components/input/useFocus';
import { typedFrom } from '@/design/theme/textFlow';

/** A field with a centred number. When it gets the focus, the whole number is selected, so that typing replaces it. */
export function NumberInput({ style, ...input }: TextInputProps) {
  const { color, component, controlHeight, fontSize } = useTheme();
  // `selectTextOnFocus` stands before the spread, so a caller can still switch it off. Below,
  // `focusProps` must follow `input`, or the caller's own focus handlers would replace those from
  // the hook.
  const [, focusProps] = useFocus({ selectTextOnFocus: true, ...input });
  // The caller's `style` comes last: `Stepper` relies on this to change the border, the height and
  // the font size.
  return (
    <SteadyInput
      keyboardType="number-pad"
      selectionColor={color.primary200}
      {...input}
      {...focusProps}
      style={[
        styles.input,
        typedFrom('left'),
        {
          minHeight: controlHeight.md,
          borderColor: component.fieldBorder,
          borderRadius: component.fieldRadius,
          backgroundColor: component.fieldBg,
          color: color.textPrimary,
          fontFamily: fonts.medium,
          fontSize: fontSize.sm,
        },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minWidth: 0,
    padding: 0,
    borderWidth: 1,
    textAlign: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
