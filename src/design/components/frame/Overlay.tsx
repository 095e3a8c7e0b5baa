import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ModalWindow } from './ModalWindow';

interface OverlayProps {
  visible: boolean;
  /** Asked for by the backdrop and the system's back action. */
  onClose: () => void;
  /** What a screen reader says of the whole. */
  label: string;
  /** And of the backdrop. */
  closeLabel: string;
  backdropColor: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID: string;
}

/** Fades in over the whole window, with its content in the middle of a backdrop that closes it. */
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
