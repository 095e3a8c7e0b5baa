/*
 * Lays out one key figure in two rows on the shared card surface: label and figure beside the
 * icon, then the trend beside the change or note. The parts read what they need from the same
 * `item`.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { ChangeOrNote } from './ChangeOrNote';
import { KpiFigure } from './KpiFigure';
import { KpiGlyph } from './KpiGlyph';
import { KpiLabel } from './KpiLabel';
import type { KpiItem } from './kpiRows';
import { KpiSurface } from './KpiSurface';
import { TrendBars } from './TrendBars';

/** The large card of a block's main figure. */
export function HeroCard({ item }: { item: KpiItem }) {
  const { space } = useTheme();
  // Both rows start from this style. The lower one adds `styles.bottom` after it, so its
  // `flex-end` replaces the `center` of `row`.
  const row = [styles.row, { gap: space[3] }];
  // Without a trend, an empty view takes the place of the bars. `space-between` would put a single
  // child at the start, and the change has to stay at the end.
  return (
    <KpiSurface item={item} padding={space[3]}>
      <View style={row}>
        <View style={styles.texts}>
          <KpiLabel item={item} variant="label" numberOfLines={1} />
          <KpiFigure item={item} variant="heading2" />
        </View>
        <KpiGlyph item={item} size={56} />
      </View>
      <View style={[row, styles.bottom]}>
        {item.trend?.length ? <TrendBars values={item.trend} tone={item.tone} /> : <View />}
        <ChangeOrNote item={item} />
      </View>
    </KpiSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  bottom: { justifyContent: 'space-between', alignItems: 'flex-end' },
});
