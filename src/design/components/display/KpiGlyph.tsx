/*
 * Draws the icon of a key figure in a rounded tile, coloured by the item's tone. The caller sets
 * only the tile size, and the icon takes half of it: 28 in a tile of 56.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';
import type { KpiItem } from './kpiRows';

export function KpiGlyph({ item, size }: { item: KpiItem; size: number }) {
  const theme = useTheme();
  return (
    <View
      style={[
        styles.tile,
        { width: size, height: size, borderRadius: theme.radius.lg, backgroundColor: theme.color.bgSurface },
      ]}
    >
      <Icon name={item.icon ?? 'chart-box-outline'} size={size / 2} color={toneColors(theme, item.tone).fg} />
    </View>
  );
}

/**
 * `flexShrink: 0` keeps the tile square beside a long label.
 */
const styles = StyleSheet.create({
  tile: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
