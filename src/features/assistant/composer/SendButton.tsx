import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/design';

interface SendButtonProps {
  isStreaming: boolean;
  canSubmit: boolean;
  onSend: () => void;
  onStop: () => void;
}

/** Sends the question, and while its answer comes, stops it. */
export function SendButton({ isStreaming, canSubmit, onSend, onStop }: SendButtonProps) {
  const { color, iconSize } = useTheme();
  if (isStreaming) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="توقف پاسخ"
        onPress={onStop}
        testID="btn-assistant-stop"
        style={[styles.button, { backgroundColor: color.accentSubtle }]}
      >
        <ActivityIndicator aria-hidden size={28} color={color.accentDefault} />
        <Icon name="stop" size={iconSize.xs} color={color.accentDefault} style={styles.overSpinner} />
      </Pressable>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="ارسال پرسش"
      disabled={!canSubmit}
      onPress={onSend}
      testID="btn-assistant-send"
      style={[styles.button, { backgroundColor: canSubmit ? color.accentDefault : color.actionDisabledBg }]}
    >
      <Icon
        name="send"
        size={iconSize.md}
        color={canSubmit ? color.textOnAccent : color.actionDisabledFg}
        style={styles.mirrored}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  overSpinner: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
