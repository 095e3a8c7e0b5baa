/*
 * Draws the pressable outline shared by the controls in this folder, which supply the colours, the
 * content and the accessibility props.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/**
 * `style` is left out because the component computes it from the pressed state. Other `Pressable`
 * props, such as `onPress`, `testID` and the role, pass straight through.
 */
interface PillProps extends Omit<PressableProps, 'style' | 'children'> {
  borderColor: string;
  background: string;
  pressedBackground: string;
  /** Shrinks in a full row; its label is then cut. */
  shrinks?: boolean;
  children: ReactNode;
}

/** The rounded outline that chips and list buttons share. */
export function Pill({
  borderColor,
  background,
  pressedBackground,
  shrinks = false,
  children,
  ...pressable
}: PillProps) {
  // `minHeight` rather than a fixed height lets the pill grow with larger text.
  const { controlHeight, controlPaddingInline, radius, space } = useTheme();
  return (
    <Pressable
      {...pressable}
      style={({ pressed }) => [
        styles.pill,
        {
          flexShrink: shrinks ? 1 : 0,
          minHeight: controlHeight.md,
          paddingHorizontal: controlPaddingInline.md,
          gap: space[2],
          borderRadius: radius.full,
          borderColor,
          backgroundColor: pressed ? pressedBackground : background,
        },
      ]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
});
