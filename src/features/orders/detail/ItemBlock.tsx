/*
 * Shows one order item as a card whose title and facts follow the columns that came with the
 * items.
 */
import type { LeafColumn, TableRow } from '@/core/server/columns';
import { AppText, Card } from '@/design';
import { FactRows } from '@/patterns';

import { cellText } from './rules';

interface ItemBlockProps {
  item: TableRow;
  /** The first column is the title. */
  columns: readonly LeafColumn[];
  testID: string;
}

/**
 * With columns A, B and C, the value of A becomes the title without its header, and B and C become
 * labelled facts. Without columns, `first` is undefined and the title is left out.
 */
export function ItemBlock({ item, columns: [first, ...others], testID }: ItemBlockProps) {
  return (
    <Card testID={testID}>
      {first && <AppText variant="label">{cellText(item, first.field)}</AppText>}
      <FactRows
        facts={others.map(({ field, header }) => ({ label: header, value: cellText(item, field) }))}
      />
    </Card>
  );
}
