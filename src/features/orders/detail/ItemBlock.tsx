import { View } from 'react-native';

import type { LeafColumn, TableRow } from '@/core/server/columns';
import { AppText, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import { cellText } from './rules';

interface ItemBlockProps {
  item: TableRow;
  /** The first one gives the title. */
  columns: readonly LeafColumn[];
}

export function ItemBlock({ item, columns: [first, ...others] }: ItemBlockProps) {
  const { color, radius, space } = useTheme();
  return (
    <View
      style={{
        padding: space[3],
        gap: space[1],
        borderRadius: radius.lg,
        backgroundColor: color.bgSurfaceSunken,
      }}
    >
      {first && <AppText variant="label">{cellText(item, first.field)}</AppText>}
      {others.map(({ field, header }) => (
        <FactRow key={field} label={header} value={cellText(item, field)} />
      ))}
    </View>
  );
}
