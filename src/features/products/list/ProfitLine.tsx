/*
 * Shows how a product's price compares with its last purchase: plain muted text for a zero profit,
 * otherwise a tinted box with an arrow.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { ProfitView } from '../rules';

export function ProfitLine({ profit }: { profit: ProfitView }) {
  const theme = useTheme();
  const text = `سود نسبت به آخرین خرید: ${profit.text}`;
  // Zero is neither gain nor loss, so it leaves before a tone is looked up.
  if (profit.zero) {
    return (
      <AppText variant="caption" tone="muted">
        {text}
      </AppText>
    );
  }

  // From here on, each tone other than 'success' gets the falling arrow.
  const colors = toneColors(theme, profit.tone);
  return (
    <View
      style={[
        styles.box,
        {
          gap: theme.space[2],
          paddingHorizontal: theme.space[2],
          paddingVertical: theme.space[1],
          borderRadius: theme.radius.md,
          backgroundColor: colors.bg,
        },
      ]}
    >
      <Icon
        name={profit.tone === 'success' ? 'trending-up' : 'trending-down'}
        size={theme.iconSize.sm}
        color={colors.fg}
      />
      <AppText variant="caption" style={{ color: colors.fg }}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexDirection: 'row', alignItems: 'center' } });
