/*
 * Draws an open or closing sheet: a window with the backdrop and the panel, which holds a header,
 * scrolling content and a footer. `useSheetMotion` turns `visible` into the opacity, the offset
 * and the flags that say when presses count and when the panel has arrived. Every way to close
 * only calls `onClose`; the caller then changes `visible`, the panel slides out, and `onHidden`
 * lets the parent unmount it all.
 */
import { useRef } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { closesKeyboard } from '@/core/device/keyboard';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { CloseButton } from '../buttons/CloseButton';
import { keyboardScrolling } from '../frame/keyboardScrolling';
import { ModalWindow } from '../frame/ModalWindow';
import { FieldsLock } from '../input/FieldsLock';
import { RevealArea } from '../money/RevealArea';
import type { BottomSheetProps } from './BottomSheet';
import { SheetArrivalContext } from './sheetArrival';
import { SideBySide } from './SideBySide';
import { DOUBLE_TAP_MS, useSheetMotion } from './useSheetMotion';

/**
 * Share of the height above the keyboard, so that some backdrop can be seen and tapped even over a
 * long sheet.
 */
const MAX_HEIGHT_SHARE = 0.88;

interface SheetSurfaceProps extends BottomSheetProps {
  keyboardHeight: number;
  /**
   * The parent removes the sheet at this call, so it must not come before the panel has slid out.
   */
  onHidden: () => void;
}

/** The dimmed backdrop and, above the keyboard, the panel. */
export function SheetSurface({
  visible,
  title,
  onClose,
  footer,
  busy = false,
  children,
  testID,
  keyboardHeight,
  onHidden,
}: SheetSurfaceProps) {
  const { color, radius, space } = useTheme();
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const { hasRisen, takesPress, backdropOpacity, panelOffset } = useSheetMotion(visible, onHidden);
  // Time of the panel's last layout. It is a ref because only the press handler reads it, and a
  // new layout shouldn't cause a render.
  const resizedAt = useRef(0);

  // The window is visible as long as this component is mounted; tied to the `visible` prop, it
  // would vanish before the panel could slide out. The fields are locked as soon as closing
  // begins, although they can still be seen. The footer is outside both the scroll view and the
  // lock, so it stays in view and can be used while `busy`.
  return (
    <ModalWindow visible transparent aria-label={title} animationType="none" onRequestClose={onClose}>
      {/* With `swallowing`, this view takes all taps: neither the sheet nor the page below gets them. */}
      <View style={[styles.window, !takesPress && styles.swallowing]}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: color.bgBackdrop, opacity: backdropOpacity }]}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`بستن ${title}`}
            // If the first tap makes the panel lower, the second half of a double tap lands here.
            onPress={() => Date.now() - resizedAt.current >= DOUBLE_TAP_MS && onClose()}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        <Animated.View
          testID={testID}
          accessibilityViewIsModal
          {...closesKeyboard}
          onLayout={() => (resizedAt.current = Date.now())}
          style={{
            maxHeight: (window.height - keyboardHeight) * MAX_HEIGHT_SHARE,
            marginBottom: keyboardHeight,
            paddingBottom: insets.bottom,
            borderTopStartRadius: radius.xl,
            borderTopEndRadius: radius.xl,
            backgroundColor: color.bgSurface,
            transform: [{ translateY: panelOffset }],
          }}
        >
          <View style={[styles.header, { gap: space[3], padding: space[4], paddingBottom: space[2] }]}>
            <AppText variant="heading4" accessibilityRole="header" style={styles.title}>
              {title}
            </AppText>
            <CloseButton onPress={onClose} testID={testID && `${testID}-close`} />
          </View>
          <ScrollView {...keyboardScrolling}>
            <RevealArea inset={space[4]} style={{ padding: space[4], paddingTop: space[2] }}>
              <FieldsLock isLocked={busy || !visible} style={{ gap: space[4] }}>
                <SheetArrivalContext value={hasRisen}>{children}</SheetArrivalContext>
              </FieldsLock>
            </RevealArea>
          </ScrollView>
          <SideBySide style={{ padding: space[4], borderTopWidth: 1, borderTopColor: color.borderSubtle }}>
            {footer}
          </SideBySide>
        </Animated.View>
      </View>
    </ModalWindow>
  );
}

/**
 * The panel sits at the bottom edge of the window, from where its bottom margin lifts it by the
 * height of the keyboard.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  // In a browser, this value only works in a style from `StyleSheet.create`.
  swallowing: { pointerEvents: 'box-only' },
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1 },
});
