import type { ColumnDescription, ColumnMeta } from './columns';
import { arrayOf } from './lists';

/** A report as the finance service sends it. */
export interface ReportEnvelope<Summary, Row> {
  /** Its list holds one record: the summary of the whole report. */
  header?: { list?: (Summary | null)[] | null } | null;
  meta?: ColumnDescription;
  list?: Row[] | null;
}

export interface Report<Summary, Row> {
  header: Summary | null;
  columns: ColumnMeta[];
  rows: Row[];
}

export function reportOf<Summary, Row>(answer: unknown): Report<Summary, Row> {
  const data = answer as ReportEnvelope<Summary, Row> | null | undefined;
  return { header: data?.header?.list?.[0] ?? null, columns: arrayOf(data?.meta), rows: arrayOf(data?.list) };
}
