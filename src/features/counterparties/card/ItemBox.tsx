/*
 * Draws a bordered box around its children, with spacing, corners and border colour from the
 * theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/design';

interface ItemBoxProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID: string;
}

/** One entry of a list inside a card. */
export function ItemBox({ style, children, testID }: ItemBoxProps) {
  // These values are only known at render, unlike the fixed border width. The caller's style comes
  // after them and can override each.
  const { color, radius, space } = useTheme();
  return (
    <View
      testID={testID}
      style={[
        styles.box,
        { gap: space[2], padding: space[3], borderRadius: radius.lg, borderColor: color.borderSubtle },
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { borderWidth: 1 } });
