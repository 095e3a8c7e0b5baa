/*
 * Draws a small coloured box with an icon, a label and a number, meant to stand beside others of
 * its kind in a row. A single tone gives the background as well as the colour of the icon and both
 * texts.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, type Tone, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { count } from '../rules';

interface TotalProps {
  label: string;
  /**
   * Not nullable: the caller passes a finished sum.
   */
  value: number;
  tone: Tone;
  icon: GlyphName;
  testID: string;
}

/** One sum over all queues. */
export function Total({ label, value, tone, icon, testID }: TotalProps) {
  const theme = useTheme();
  const { iconSize, radius, space } = theme;
  // Both colours come from the same tone, so text and background stay a matching pair.
  const { fg, bg } = toneColors(theme, tone);
  return (
    <View
      testID={testID}
      accessible
      accessibilityLabel={`${label}، ${count(value)}`}
      style={[
        styles.box,
        {
          paddingVertical: space[2],
          paddingHorizontal: space[1],
          borderRadius: radius.lg,
          backgroundColor: bg,
        },
      ]}
    >
      <View style={[styles.name, { columnGap: space[1] }]}>
        <Icon name={icon} size={iconSize.xs} color={fg} />
        <AppText variant="caption" style={[styles.label, { color: fg }]}>
          {label}
        </AppText>
      </View>
      <AppText variant="heading3" style={{ color: fg }}>
        {count(value)}
      </AppText>
    </View>
  );
}

/**
 * `flex: 1` gives the boxes in a row equal widths. The name is held to the box's width and its
 * label may shrink, so a long label wraps instead of running over the edge. With `space-between`,
 * the numbers stay at the bottom even if one label takes two lines.
 */
const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  name: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
});
