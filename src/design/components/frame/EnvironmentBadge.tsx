/*
 * Floats a small label with the environment's name over the app, and renders nothing in
 * production. The demo has fixed colours; every other environment takes them from the theme.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import type { Theme } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';

/** The badge of a demo looks the same in every brand. */
const DEMO_COLORS = { background: '#38BDF8', text: '#0C4A6E' };
/**
 * The distance from the bottom edge.
 */
const ABOVE_TAB_BAR = 72;

interface EnvironmentBadgeProps {
  env: string;
}

export function EnvironmentBadge({ env }: EnvironmentBadgeProps) {
  const theme = useTheme();
  // Only this exact spelling hides the badge; an unknown or empty value still gets one.
  if (env === 'production') return null;

  const { background, text } = badgeColors(env, theme);
  return (
    <View
      testID="badge-environment"
      style={[
        styles.badge,
        {
          // In a right-to-left layout, `end` is the left edge.
          end: theme.space[2],
          zIndex: theme.zIndex.toast,
          paddingHorizontal: theme.space[2],
          borderRadius: theme.radius.sm,
          backgroundColor: background,
        },
      ]}
    >
      <AppText variant="caption" style={{ color: text }}>
        {env.toUpperCase()}
      </AppText>
    </View>
  );
}

/**
 * Background and text are chosen as a pair, so that they always belong together.
 */
function badgeColors(env: string, { color }: Theme) {
  return env === 'demo'
    ? DEMO_COLORS
    : { background: color.legacySecondaryDefault, text: color.legacySecondaryOn };
}

/**
 * Taps go through the badge to whatever lies under it.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', bottom: ABOVE_TAB_BAR, pointerEvents: 'none' },
});
