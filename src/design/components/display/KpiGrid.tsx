/*
 * Gives each key figure a tone, splits the figures into blocks and the blocks into rows, and picks
 * a card for each figure. A block has three columns only if it has a title and all its values are
 * short.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { TONE_CYCLE } from '../../theme/tones';
import { RevealArea } from '../money/RevealArea';
import { CompactKpiCard } from './CompactKpiCard';
import { HeroCard } from './HeroCard';
import { KpiCard } from './KpiCard';
import { blocksOf, type KpiItem, rowsOf } from './kpiRows';

export interface KpiGridProps {
  items: readonly KpiItem[];
  testID?: string;
}

/** The key figures at the top of a dashboard or a report. */
export function KpiGrid({ items, testID }: KpiGridProps) {
  const { space } = useTheme();
  // Tones are set before the split, so the cycle runs on across blocks. An item with its own tone
  // still uses up its position.
  const toned = items.map((item, position) => ({
    ...item,
    tone: item.tone ?? TONE_CYCLE[position % TONE_CYCLE.length],
  }));
  return (
    <RevealArea testID={testID} style={{ gap: space[4] }}>
      {blocksOf(toned).map(({ title, items: blockItems }) => (
        <View key={blockItems[0].key} style={{ gap: space[2] }}>
          {!!title && (
            <AppText variant="heading5" accessibilityRole="header">
              {title}
            </AppText>
          )}
          {rowsOf(blockItems, title && blockItems.every(isShort) ? 3 : 2).map(row => (
            <View key={row[0].key} style={[styles.row, { gap: space[2] }]}>
              {row.map(item => (
                <CardOfRow key={item.key} item={item} isCompact={!!title && row.length > 1} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </RevealArea>
  );
}

/** In a third of a row, a longer figure would be too small to read. */
function isShort({ value }: KpiItem): boolean {
  // Counts separators too: "123,456,789" has 11 characters and is short, "1,234,567,890" has 13.
  // One long value gives its whole block two columns.
  return value.length <= 11;
}

/**
 * `hero` wins over the row's layout. An item alone in its row gets the normal card even in a
 * titled block, as it has the full width.
 */
function CardOfRow({ item, isCompact }: { item: KpiItem; isCompact: boolean }) {
  if (item.hero) return <HeroCard item={item} />;
  return isCompact ? <CompactKpiCard item={item} /> : <KpiCard item={item} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
