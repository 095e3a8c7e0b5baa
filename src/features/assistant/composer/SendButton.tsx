/*
 * Draws the two round buttons that take turns at the end of the question field: one stops a
 * running answer, the other sends a question. Both have the same size and ask useTakesPress
 * whether a press counts at this moment.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/design';
import { Icon, useTakesPress } from '@/patterns';

/** The stop button and the send button replace each other. `useTakesPress` keeps a double tap from pressing both. */
export function StopButton({ onStop }: { onStop: () => void }) {
  const { color, iconSize } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="توقف پاسخ"
      disabled={!useTakesPress()}
      onPress={onStop}
      testID="btn-assistant-stop"
      style={[styles.button, { backgroundColor: color.accentSubtle }]}
    >
      <ActivityIndicator aria-hidden size={28} color={color.accentDefault} />
      <Icon name="stop" size={iconSize.xs} color={color.accentDefault} style={styles.overSpinner} />
    </Pressable>
  );
}

interface SendButtonProps {
  canSubmit: boolean;
  onSend: () => void;
}

export function SendButton({ canSubmit, onSend }: SendButtonProps) {
  const { color, iconSize } = useTheme();
  // Affects pressing but not the colours, so the button doesn't look disabled during the short
  // time in which it ignores a press.
  const takesPress = useTakesPress();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="ارسال پرسش"
      disabled={!canSubmit || !takesPress}
      onPress={onSend}
      testID="btn-assistant-send"
      style={[styles.button, { backgroundColor: canSubmit ? color.accentDefault : color.actionDisabledBg }]}
    >
      <Icon name="send" size={iconSize.md} color={canSubmit ? color.textOnAccent : color.actionDisabledFg} />
    </Pressable>
  );
}

/**
 * The stop icon leaves the flow and is centred by the button, so it lies in the middle of the
 * spinner rather than below it.
 */
const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  overSpinner: { position: 'absolute' },
});
