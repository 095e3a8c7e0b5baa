import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon } from '@/design/theme/Icon';

interface IconLineProps {
  icon: GlyphName;
  /** If it's missing, nothing is rendered. */
  text: string | null | undefined;
  numberOfLines?: number;
}

/** A small text on a card, with an icon instead of a label. */
export function IconLine({ icon, text, numberOfLines = 2 }: IconLineProps) {
  const { color, iconSize, space } = useTheme();
  if (!text) return null;
  return (
    <View style={[styles.line, { gap: space[2] }]}>
      <Icon name={icon} size={iconSize.sm} color={color.textMuted} />
      <AppText variant="caption" tone="secondary" numberOfLines={numberOfLines} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexShrink: 1 }, text: { flexShrink: 1 } });
