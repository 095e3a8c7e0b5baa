import { memo, type ReactNode } from 'react';

import { ErrorBoundary } from '../answer/ErrorBoundary';

interface RowCellProps<Row> {
  row: Row;
  index: number;
  renderRow: (row: Row, index: number) => ReactNode;
}

function Cell<Row>({ row, index, renderRow }: RowCellProps<Row>) {
  return <ErrorBoundary subject={row} draw={subject => renderRow(subject, index)} />;
}

/** A list asks for all its mounted rows again, in a browser at every step of a scroll; unchanged ones aren't drawn anew. */
export const RowCell = memo(Cell) as typeof Cell;
