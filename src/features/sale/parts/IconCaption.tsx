/*
 * Puts a small icon before a caption, both in muted colours.
 */
import { StyleSheet } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

export function IconCaption({ icon, text }: { icon: GlyphName; text: string }) {
  const { color } = useTheme();
  return (
    <Row gap={1}>
      <Icon name={icon} size={16} color={color.textMuted} />
      <AppText variant="caption" tone="muted" style={styles.text}>
        {text}
      </AppText>
    </Row>
  );
}

/**
 * React Native's default flexShrink is 0, so without this a long caption would run out of the row.
 */
const styles = StyleSheet.create({ text: { flexShrink: 1 } });
