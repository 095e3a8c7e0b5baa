/*
 * Draws the summary card of one requisition: its code as the title, a badge for its kind, the rows
 * that the caller names and chips for its collecting warehouses.
 */
import { formatCode } from '@/core/format/money';
import type { Tone } from '@/design';

import { type SummaryBadge, SummaryCard } from '../../kit';
import { kindToneOf, type RequisitionRow } from '../rules';
import { type SummaryRowName, summaryRowsOf } from '../summaryRows';
import { CollectionWarehouseChips } from './CollectionWarehouseChips';

interface RequisitionSummaryProps {
  row: RequisitionRow;
  rowNames: readonly SummaryRowName[];
  /**
   * If omitted, `kindToneOf(row)` chooses it. That default can read `row` only because `row` is
   * destructured before it.
   */
  kindTone?: Tone;
  /** Shown after the badge of the requisition's kind. */
  badge?: SummaryBadge | false;
  testID: string;
}

export function RequisitionSummary({
  row,
  rowNames,
  kindTone = kindToneOf(row),
  badge = false,
  testID,
}: RequisitionSummaryProps) {
  return (
    <SummaryCard
      title={formatCode(row.factorId)}
      badges={[{ label: row.requisitionKindDesc, tone: kindTone }, badge]}
      rows={summaryRowsOf(row, rowNames)}
      testID={testID}
    >
      <CollectionWarehouseChips value={row.collectionWarehouses} />
    </SummaryCard>
  );
}
