/*
 * Shows a count in a small pill, shortened so that it stays narrow.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

const HIGHEST_SHOWN = 9;

/**
 * 9 stays ۹, while 10 and more become ۹+. Zero isn't handled here; `CountBadge` hides it.
 */
export function formatBadgeCount(count: number): string {
  return toPersianDigits(count > HIGHEST_SHOWN ? `${HIGHEST_SHOWN}+` : count);
}

interface CountBadgeProps {
  count: number;
  testID?: string;
}

/** Lies on the corner of another element, whose spoken label has to include the count. */
export function CountBadge({ count, testID }: CountBadgeProps) {
  const { color, radius, space } = useTheme();
  // Zero and negative counts draw nothing, so callers can pass a count without checking it.
  if (count <= 0) return null;
  return (
    <View
      testID={testID}
      accessible={false}
      style={[
        styles.pill,
        {
          paddingHorizontal: space.px,
          borderRadius: radius.full,
          borderColor: color.bgSurface,
          backgroundColor: color.statusDangerText,
        },
      ]}
    >
      <AppText
        variant="caption"
        tone="onAccent"
        accessible={false}
        numberOfLines={1}
        // The pill doesn't grow with the phone's text size.
        allowFontScaling={false}
        style={styles.count}
      >
        {formatBadgeCount(count)}
      </AppText>
    </View>
  );
}

/**
 * The border takes 2 at the top and bottom, which leaves 16 of the height of 20 for the line of
 * 14. `minWidth` equals the height, so a single digit sits in a circle.
 */
const styles = StyleSheet.create({
  pill: { minWidth: 20, height: 20, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  count: { lineHeight: 14 },
});
