import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { useAmountDisplayMode } from '../money/amountDisplay';
import { ChangeOrNote } from './ChangeOrNote';
import { CHARACTER_WIDTH } from './FitText';
import { KpiFigure } from './KpiFigure';
import { KpiGlyph } from './KpiGlyph';
import { KpiLabel } from './KpiLabel';
import type { KpiItem } from './kpiRows';
import { KpiSurface } from './KpiSurface';

const TILE = 40;
/** What margins, paddings and the icon take from the width of a card that fills half the window. */
const TAKEN = 90;
/** A figure with more characters than this is always below the icon, not beside it. */
const LONGEST_BESIDE_TILE = 11;

export function KpiCard({ item }: { item: KpiItem }) {
  const { space, text } = useTheme();
  const mode = useAmountDisplayMode();
  const { width, fontScale } = useWindowDimensions();
  const shown = mode === 'exact' && item.full ? item.full : item.value;
  const room = (width / 2 - TAKEN) / (text.heading4.fontSize * fontScale * CHARACTER_WIDTH);
  const isLong = shown.length > Math.min(LONGEST_BESIDE_TILE, room);
  return (
    <KpiSurface item={item} padding={space[3]}>
      <View style={[styles.row, { gap: space[1] }]}>
        <View style={styles.texts}>
          <KpiLabel item={item} />
          {!isLong && <KpiFigure item={item} variant="heading4" />}
        </View>
        <KpiGlyph item={item} size={TILE} />
      </View>
      {isLong && <KpiFigure item={item} variant="heading5" />}
      <ChangeOrNote item={item} />
    </KpiSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1 },
});
