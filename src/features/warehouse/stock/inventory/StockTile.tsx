/*
 * Draws one stock figure as a tinted tile with a round icon, a label and the number. It takes the
 * same props as `Quantity`, so a caller can swap one for the other.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, FitText, GradientFill, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { QuantityProps } from '../widgets/Quantity';

export function StockTile({ label, text, icon, tone, testID }: QuantityProps) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  // One tone colours both parts: `bg` starts the gradient of the tile and `fg` fills the badge
  // behind the icon.
  const { fg, bg } = toneColors(theme, tone);

  return (
    <View
      style={[
        styles.tile,
        { paddingVertical: space[2], borderRadius: radius.lg, borderColor: color.borderSubtle },
      ]}
    >
      <GradientFill from={bg} to={color.bgSurface} />
      <View style={[styles.badge, { borderRadius: radius.full, backgroundColor: fg }]}>
        <Icon name={icon} size={iconSize.sm} color={color.textOnAccent} />
      </View>
      <AppText variant="caption" tone="secondary" numberOfLines={1}>
        {label}
      </AppText>
      <FitText variant="heading5" style={styles.figure} testID={testID}>
        {text}
      </FitText>
    </View>
  );
}

/**
 * `flex: 1` gives tiles side by side equal widths, and `overflow` keeps the gradient within the
 * rounded border.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', gap: 2, borderWidth: 1, overflow: 'hidden' },
  badge: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  figure: { textAlign: 'center' },
});
