import { memo, type ReactNode } from 'react';

import { ErrorBoundary } from '../answer/ErrorBoundary';

interface RowCellProps<Row> {
  row: Row;
  index: number;
  renderRow: (row: Row, index: number) => ReactNode;
}

function Cell<Row>({ row, index, renderRow }: RowCellProps<Row>) {
  return <ErrorBoundary subject={row} render={subject => renderRow(subject, index)} />;
}

/** A list renders all mounted rows again, in a browser at every step of a scroll. `memo` skips the unchanged ones. */
export const RowCell = memo(Cell) as typeof Cell;
