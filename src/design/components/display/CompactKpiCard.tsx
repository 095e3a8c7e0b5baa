import { StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { ChangeOrNote } from './ChangeOrNote';
import { KpiFigure } from './KpiFigure';
import { KpiGlyph } from './KpiGlyph';
import { KpiLabel } from './KpiLabel';
import type { KpiItem } from './kpiRows';
import { KpiSurface } from './KpiSurface';

/** If the label gets less width than this, the icon wraps below it. */
const LEAST_LABEL = 44;

/** The small card: three of them share a row. */
export function CompactKpiCard({ item }: { item: KpiItem }) {
  const { space } = useTheme();
  return (
    <KpiSurface item={item} padding={space[2]}>
      <View style={[styles.row, { gap: space[1] }]}>
        <View style={styles.label}>
          <KpiLabel item={item} />
        </View>
        <KpiGlyph item={item} size={32} />
      </View>
      <KpiFigure item={item} variant="label" />
      <ChangeOrNote item={item} />
    </KpiSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  label: { flexGrow: 1, flexBasis: LEAST_LABEL },
});
