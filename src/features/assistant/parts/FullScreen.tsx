import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalWindow } from '@/patterns';

interface FullScreenProps {
  backgroundColor: string;
  /** Called by the system's back action. */
  onClose: () => void;
  children: ReactNode;
  testID: string;
}

/** Covers the whole screen. Its content stays clear of the system's bars. */
export function FullScreen({ backgroundColor, onClose, children, testID }: FullScreenProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow visible animationType="slide" onRequestClose={onClose}>
      <View
        testID={testID}
        style={[styles.fill, { backgroundColor, paddingTop: top, paddingBottom: bottom }]}
      >
        {children}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
