/*
 * Shows a short label on a coloured background, with both colours taken from the tone through
 * `toneColors`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';

interface BadgeProps {
  label: string;
  tone?: Tone;
  testID?: string;
}

export function Badge({ label, tone, testID }: BadgeProps) {
  const theme = useTheme();
  const colors = toneColors(theme, tone);
  return (
    <View
      testID={testID}
      style={[
        styles.badge,
        {
          paddingHorizontal: theme.space[2],
          borderRadius: theme.component.badgeRadius,
          backgroundColor: colors.bg,
        },
      ]}
    >
      <AppText variant="caption" numberOfLines={1} style={{ color: colors.fg }}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * `flex-start` keeps the badge as wide as its text instead of stretching it across a column. At
 * the parent's full width the label is cut to one line.
 */
const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', flexShrink: 0, maxWidth: '100%', paddingVertical: 2 },
});
