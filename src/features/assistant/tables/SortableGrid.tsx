import type { TablePayload, TableRow } from '../payloads';
import { formatCell, isNumericColumn, nextSort, sortRows, type SortState } from './cells';
import { useColumnFit } from './columns';
import { Grid } from './Grid';
import { type GridColumn, GridLine } from './GridLine';

const SORT_MARKS = { asc: ' ▲', desc: ' ▼' };

interface SortableGridProps {
  table: TablePayload;
  sort: SortState | null;
  onSort: (sort: SortState | null) => void;
  /** An index in the sorted rows. */
  highlighted: number | null;
  onHighlight: (place: number | null) => void;
  testID: string;
}

export function SortableGrid({ table, sort, onSort, highlighted, onHighlight, testID }: SortableGridProps) {
  const { columns, rows, total, total_label } = table;
  const cellsOf = (row: TableRow) => columns.map(column => formatCell(column, row[column.key]));
  const totalCells =
    total &&
    columns.map((column, place) => {
      if (place === 0) return total_label ?? '';
      return column.key in total ? formatCell(column, total[column.key]) : '';
    });

  const fit = useColumnFit([columns.map(({ label }) => label), ...rows.map(cellsOf), totalCells ?? []]);
  const headerColumns = fit.widths.map((width): GridColumn => ({ width, align: 'flex-start' }));
  const bodyColumns = columns.map(isNumericColumn).map((isNumeric, place): GridColumn => ({
    width: fit.widths[place],
    align: isNumeric ? 'flex-end' : 'flex-start',
    isNumeric,
  }));

  return (
    <Grid fit={fit}>
      <GridLine
        kind="header"
        cells={columns.map(({ key, label }) => label + (sort?.key === key ? SORT_MARKS[sort.direction] : ''))}
        columns={headerColumns}
        cellButtonOf={place => ({
          accessibilityLabel: `مرتب‌سازی بر اساس ${columns[place].label}`,
          onPress: () => onSort(nextSort(sort, columns[place])),
        })}
        testID={`${testID}-header`}
      />
      {sortRows(rows, sort).map((row, place) => (
        <GridLine
          key={place}
          cells={cellsOf(row)}
          columns={bodyColumns}
          isHighlighted={place === highlighted}
          onPress={() => onHighlight(place === highlighted ? null : place)}
          testID={`${testID}-row-${place}`}
        />
      ))}
      {totalCells && <GridLine kind="total" cells={totalCells} columns={bodyColumns} />}
    </Grid>
  );
}
