import { View } from 'react-native';

import { useTheme } from '@/design';

import type { TableColumn, TablePayload, TableRow } from '../payloads';
import { formatCell } from './cells';
import { RowCard } from './RowCard';

interface CardListProps {
  table: TablePayload;
  /** In the order in which they are shown. */
  rows: readonly TableRow[];
  testID: string;
}

export function CardList({ table: { columns, total, total_label }, rows, testID }: CardListProps) {
  const { space } = useTheme();
  const [naming, ...further] = columns;
  const factsOf = (row: TableRow, shown: TableColumn[]) =>
    shown.map(column => ({ label: column.label, value: formatCell(column, row[column.key]) }));

  return (
    <View testID={`${testID}-cards`} style={{ gap: space[2] }}>
      {rows.map((row, place) => (
        <RowCard
          key={place}
          title={naming && formatCell(naming, row[naming.key])}
          facts={factsOf(row, further)}
          testID={`${testID}-card-${place}`}
        />
      ))}
      {total && (
        <RowCard
          isTotal
          title={total_label ?? 'جمع'}
          facts={factsOf(
            total,
            further.filter(({ key }) => key in total),
          )}
        />
      )}
    </View>
  );
}
