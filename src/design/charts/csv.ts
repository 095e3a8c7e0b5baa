import { chartDataColumns, DEFAULT_COLUMN_LABELS, type ChartColumnLabels } from './dataColumns';
import { isFiniteNumber, type ChartColumn, type ChartDataset, type ChartSpec } from './model';
import { chartReferences } from './references';

const BYTE_ORDER_MARK = '\uFEFF';
const LINE_BREAK = '\r\n';

/** A spreadsheet takes a text for a formula if it starts like this, even after white space. */
const FORMULA_START = /^\s*[=+\-@\t\r]/;

/** A quoted cell that no spreadsheet takes for a formula. */
export function csvCell(text: string): string {
  const guarded = FORMULA_START.test(text) ? `'${text}` : text;
  return `"${guarded.replaceAll('"', '""')}"`;
}

/** Exports the rows at the given positions, in the given order. */
export function chartToCsv(
  dataset: ChartDataset,
  rows: readonly number[],
  hiddenSeriesIds: readonly string[] = [],
  headerCell = '',
  labels: ChartColumnLabels = DEFAULT_COLUMN_LABELS,
  extraColumns: readonly ChartColumn[] = [],
): string {
  const columns = [...chartDataColumns(dataset, hiddenSeriesIds, labels), ...extraColumns];
  const header = [headerCell, ...columns.map(({ label }) => label)];
  const lines = rows.map(row => [dataset.categories[row] ?? '', ...columns.map(({ values }) => values[row])]);
  return BYTE_ORDER_MARK + csvLines([header, ...lines]);
}

/** The reference lines and bands, to append to a data export; empty if there are none. */
export function chartReferencesCsv(
  spec: ChartSpec,
  labels: { reference: string; value: string; to: string },
): string {
  const references = chartReferences(spec);
  if (references.length === 0) return '';
  return csvLines([
    [labels.reference, labels.value, labels.to],
    ...references.map(({ label, value, to }) => [label, value, to]),
  ]);
}

type CsvValue = string | number | null | undefined;

function csvLines(lines: readonly (readonly CsvValue[])[]): string {
  return lines.map(line => line.map(csvValue).join(',')).join(LINE_BREAK);
}

function csvValue(value: CsvValue): string {
  if (typeof value === 'string') return csvCell(value);
  return isFiniteNumber(value) ? String(value) : '';
}
