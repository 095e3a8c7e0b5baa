/*
 * Draws the store's current toast at the top of one window, or nothing if another window is
 * uppermost. Each window has its own layer, and they all listen to the same store, so the toast
 * moves between them as windows open and close.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { withIsolatedCodes } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';
import { subscribeToToasts, toastIn } from './toasts';

const MAX_WIDTH = 520;

/** Shows the current toast while `window` is the uppermost one. It is undefined for the app's own window. */
export function ToastLayer({ window }: { window?: string }) {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  // `toastIn` returns the stored object itself or null. A new object on each call would look like
  // a change every time and make React render without end.
  const toast = useSyncExternalStore(subscribeToToasts, () => toastIn(window));

  // Must stay below the hooks, which have to run in every render.
  if (!toast) return null;
  const colors = toneColors(theme, toast.tone);

  return (
    <View
      testID="toast-host"
      accessibilityLiveRegion="polite"
      style={[
        styles.layer,
        {
          top: insets.top + theme.space[2],
          start: theme.space[4],
          end: theme.space[4],
          zIndex: theme.zIndex.popover,
        },
      ]}
    >
      <View
        style={{
          maxWidth: MAX_WIDTH,
          paddingVertical: theme.space[3],
          paddingHorizontal: theme.space[4],
          borderWidth: 1,
          borderRadius: theme.radius.md,
          borderColor: colors.border,
          backgroundColor: colors.bg,
          boxShadow: theme.component.cardShadow,
        }}
      >
        <AppText variant="label" style={[styles.text, { color: colors.fg }]}>
          {withIsolatedCodes(toast.text)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The layer spans the width between its side margins and centres the box, which stops at
 * `MAX_WIDTH`. Without `pointerEvents: 'none'`, this strip would swallow taps meant for the
 * content below it.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
  text: { textAlign: 'center' },
});
