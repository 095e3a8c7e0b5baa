/*
 * Draws a small muted icon beside a caption that is cut to one line.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';

/** One line of a card, named by its icon; nothing without a text. */
export function IconLine({ icon, text }: { icon: GlyphName; text: string | null | undefined }) {
  // The hook stands before the early return, since React needs the same hooks in every render,
  // with or without a text.
  const { color, iconSize, space } = useTheme();
  if (!text) return null;
  return (
    <View style={[styles.line, { gap: space[1] }]}>
      <Icon name={icon} size={iconSize.sm} color={color.textMuted} />
      <AppText variant="caption" tone="secondary" numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * Both the line and its text may shrink; otherwise a long text would push past the card instead of
 * being cut.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  text: { flexShrink: 1 },
});
