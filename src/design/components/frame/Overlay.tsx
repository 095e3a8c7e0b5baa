import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ModalWindow } from './ModalWindow';

interface OverlayProps {
  visible: boolean;
  /** Called by the backdrop and the system's back action. */
  onClose: () => void;
  /** What a screen reader says for the window. */
  label: string;
  /** What a screen reader says for the backdrop. */
  closeLabel: string;
  backdropColor: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID: string;
}

/** Covers the whole screen, with its content in the middle. A tap on the backdrop closes it. */
export function Overlay({
  visible,
  onClose,
  label,
  closeLabel,
  backdropColor,
  style,
  children,
  testID,
}: OverlayProps) {
  return (
    <ModalWindow
      visible={visible}
      transparent
      aria-label={label}
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={[styles.window, style]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={closeLabel}
          onPress={onClose}
          testID={`${testID}-backdrop`}
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }]}
        />
        {children}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
