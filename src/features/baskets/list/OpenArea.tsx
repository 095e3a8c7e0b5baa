/*
 * Wraps content in a pressable that dims while it is held down and is announced as a button.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface OpenAreaProps {
  /**
   * Screen readers announce this for the area, so it has to make sense without the content inside.
   */
  label: string;
  onPress: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A part of the card that opens the basket. */
export function OpenArea({ label, onPress, children, style, testID }: OpenAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

/**
 * Applied after the caller's style, so this opacity wins during a press.
 */
const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
