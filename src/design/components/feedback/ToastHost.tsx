import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { setApiHandlers } from '@/core/server/api';

import { currentToast, expireToast, showToast, subscribeToToasts } from './toasts';
import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';

const SHOWN_FOR = 3500;
const MAX_WIDTH = 520;

/** Draws the one current toast, and shows the server's own messages as toasts. */
export function ToastHost() {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const toast = useSyncExternalStore(subscribeToToasts, currentToast);

  useEffect(() => {
    setApiHandlers({
      onServerMessage: ({ description }) => {
        if (description) showToast(description);
      },
    });
  }, []);

  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => expireToast(toast.id), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [toast]);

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
          {toast.text}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
  text: { textAlign: 'center' },
});
