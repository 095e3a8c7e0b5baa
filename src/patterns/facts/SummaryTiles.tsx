import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { SummaryTile, useTheme } from '@/design';

export interface SummaryFigure extends Omit<ComponentProps<typeof SummaryTile>, 'testID'> {
  /** The last part of the tile's test id. */
  key: string;
}

/** A list's totals, two per line. If the last one is alone, it takes the whole line. */
export function SummaryTiles({ tiles, testID }: { tiles: readonly SummaryFigure[]; testID: string }) {
  const gap = useTheme().space[2];
  const lines = tiles.flatMap((_, place) => (place % 2 === 0 ? [tiles.slice(place, place + 2)] : []));
  return (
    <View testID={testID} style={{ gap }}>
      {lines.map(line => (
        <View key={line[0].key} style={[styles.line, { gap }]}>
          {line.map(({ key, ...tile }) => (
            <SummaryTile key={key} testID={`${testID}-${key}`} {...tile} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row' } });
