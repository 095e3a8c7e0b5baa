/*
 * Draws a small rounded label of an icon and one line of text, both coloured by the tone and the
 * current theme.
 */
import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, type Tone, toneColors, useTheme } from '@/design';

interface ToneChipProps {
  icon: GlyphName;
  text: string;
  tone: Tone;
  /**
   * Read by a screen reader instead of `text`; if omitted, the visible text is read.
   */
  spoken?: string;
}

export function ToneChip({ icon, text, tone, spoken = text }: ToneChipProps) {
  const theme = useTheme();
  const { iconSize, radius, space } = theme;
  const { fg, bg } = toneColors(theme, tone);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={spoken}
      style={[
        styles.chip,
        { gap: space[1], paddingHorizontal: space[2], borderRadius: radius.full, backgroundColor: bg },
      ]}
    >
      <Icon name={icon} size={iconSize.xs} color={fg} />
      <AppText variant="caption" numberOfLines={1} style={[styles.text, { color: fg }]}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * `flexShrink` lets a long text give way inside the chip's maximum width, so that it is cut
 * instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  chip: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', paddingVertical: 2 },
  text: { flexShrink: 1 },
});
