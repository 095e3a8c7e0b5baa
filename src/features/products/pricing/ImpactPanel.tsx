/*
 * Shows what a new price means against the current and the purchase prices, in a box that Android
 * screen readers announce politely when it changes.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { ProductRow } from '../rules';
import { impactLines } from './impact';

interface ImpactPanelProps {
  /**
   * Already a number, so the caller shows the panel only once the typed text can be read as one.
   */
  price: number;
  row: ProductRow;
}

export function ImpactPanel({ price, row }: ImpactPanelProps) {
  const theme = useTheme();
  const info = toneColors(theme, 'info');
  // There are at most two lines, and their wording differs, so the text can serve as the key.
  const lines = impactLines(price, row);
  // With nothing to compare, an empty coloured box would remain.
  if (lines.length === 0) return null;
  return (
    <View
      testID="pricing-impact"
      accessibilityLiveRegion="polite"
      style={[
        styles.panel,
        {
          gap: theme.space[2],
          padding: theme.space[3],
          borderRadius: theme.radius.md,
          borderColor: info.border,
          backgroundColor: info.bg,
        },
      ]}
    >
      <Icon name="information-outline" size={theme.iconSize.md} color={info.fg} />
      <View style={styles.lines}>
        {lines.map(({ text, isLoss }) => (
          <AppText
            key={text}
            variant="label"
            style={{ color: isLoss ? theme.color.statusDangerText : info.fg }}
          >
            {text}
          </AppText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', borderWidth: 1 },
  lines: { flex: 1 },
});
