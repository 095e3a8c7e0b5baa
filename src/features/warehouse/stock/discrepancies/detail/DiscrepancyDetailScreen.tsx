/*
 * Shows one discrepancy with its rows and lets the user decide a row or the whole. A pressed row
 * opens the review sheet. A decision from there, or from the final buttons, is put in `decision`,
 * which opens the confirmation sheet. The detail query gives the rows, and the pending list gives
 * the master record, which is also needed to tell whether a final decision is allowed.
 */
import { useState } from 'react';

import { EmptyState } from '@/design';
import {
  RowList,
  SheetSlot,
  useLastShown,
  useMoves,
  usePullToRefresh,
  useRenewOnReturn,
  useRouteParams,
} from '@/patterns';

import { SummaryCard, WarehouseScreen } from '../../../kit';
import type { DiscrepancyDecision, FinalDecisionKind, RowDecisionKind } from '../decisions';
import { DecisionSheet } from '../DecisionSheet';
import { useDiscrepancyDetail, usePendingDiscrepancies } from '../queries';
import {
  canFinalize,
  detailLabel,
  type DiscrepancyRow,
  formatQty,
  kindText,
  pendingCount,
  recordedText,
} from '../rules';
import { DetailRowCard } from './DetailRowCard';
import { FinalButtons } from './FinalButtons';
import { ReviewSheet } from './ReviewSheet';

const DETAILS = 'جزئیات مغایرت';

export function DiscrepancyDetailScreen() {
  const { id: masterId } = useRouteParams('id');
  // Holds the row object as it was when pressed. A refetch does not swap it while the sheet is
  // open, so the draft in the sheet is not reset under the user's hands.
  const [openRow, setOpenRow] = useState<DiscrepancyRow | null>(null);
  const [decision, setDecision] = useState<DiscrepancyDecision | null>(null);
  // Still gives the last row after openRow became null. The sheet therefore stays mounted with its
  // content while it closes, and its draft is kept.
  const reviewedRow = useLastShown(openRow);
  const pending = usePendingDiscrepancies();
  const read = useDiscrepancyDetail(masterId);
  const pull = usePullToRefresh(read, pending);
  useRenewOnReturn(pending);
  const { goBack } = useMoves();

  const detail = read.data;
  const rows = detail?.rows ?? [];
  // Undefined until the pending list has loaded, and also when this discrepancy is not in it. The
  // uses below allow for that; the row count, for example, falls back to the number of loaded
  // rows.
  const master = pending.data?.find(({ discrepancyId }) => discrepancyId === masterId);
  // `||` and not `??`, so that an empty description also falls back to the text of the master.
  const label = detail?.discrepancyKindDesc || kindText(master);
  const leave = () => goBack('/warehouse/discrepancy');

  // Closes the review sheet first, so that it does not stay open behind the confirmation. The
  // decision gets its own copy of the row's id and label and no longer depends on openRow.
  function decideRow(row: DiscrepancyRow, kind: RowDecisionKind) {
    setOpenRow(null);
    setDecision({ kind, masterId, detailId: row.discrepancyDetailId, label: detailLabel(row) });
  }

  function decideAll(kind: FinalDecisionKind) {
    // The kind selects the sentence about the effects in the confirmation. The value of the detail
    // comes first, because the master may be missing.
    setDecision({
      kind,
      masterId,
      label,
      discrepancyKind: detail?.discrepancyKind || (master?.discrepancyKind ?? ''),
    });
  }

  // The summary and the final buttons wait for the detail, while the title can already come from
  // the pending list. With no rows there are two texts: one for a detail that is empty, one for a
  // discrepancy that was not found.
  return (
    <WarehouseScreen
      title={detail ? label : master?.discrepancyKindDesc || DETAILS}
      subtitle={detail && DETAILS}
      onBack={leave}
      testID="screen-discrepancy"
      headerTestID="discrepancy-header"
    >
      <RowList
        {...pull}
        read={read}
        rows={rows}
        keyOf={row => row.discrepancyDetailId}
        renderRow={row => <DetailRowCard row={row} onPress={() => setOpenRow(row)} />}
        header={
          detail && (
            <SummaryCard
              title={label}
              badges={[{ label: detail.discrepancyStatusDesc, tone: 'warning' }]}
              rows={[
                { label: 'تعداد ردیف', value: formatQty(master?.detailCount ?? rows.length) },
                { label: 'در انتظار تصمیم', value: formatQty(pendingCount(rows)) },
                { label: 'تاریخ ثبت', value: recordedText(detail) },
                { label: 'یادداشت بررسی', value: detail.reviewNotes },
              ]}
              testID="discrepancy-summary"
            />
          )
        }
        footer={detail && <FinalButtons isAllowed={canFinalize(master, rows)} onDecide={decideAll} />}
        empty={
          <EmptyState
            title={detail ? 'این مغایرت ردیفی ندارد.' : 'این مغایرت پیدا نشد.'}
            testID="discrepancy-empty"
          />
        }
        heights={[160]}
        failureText="دریافت ردیف‌های مغایرت با خطا مواجه شد."
        canRetryForbidden
        hasOwnWords
        errorTestID="discrepancy-error"
        testID="discrepancy-rows"
      />
      {reviewedRow && (
        <ReviewSheet
          visible={openRow !== null}
          row={reviewedRow}
          masterId={masterId}
          onDecide={kind => decideRow(reviewedRow, kind)}
          onClose={() => setOpenRow(null)}
        />
      )}
      <SheetSlot sheet={decision}>
        {(asked, visible) => (
          <DecisionSheet
            visible={visible}
            decision={asked}
            onClose={() => setDecision(null)}
            onMasterDone={leave}
          />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
