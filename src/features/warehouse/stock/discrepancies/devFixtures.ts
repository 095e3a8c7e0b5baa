/*
 * Answers the discrepancy requests from sample data during development. The handlers find a record
 * by the id in the path, refuse what can no longer be decided, and write to the sample object
 * itself, so a later read shows the result. The order is fixed: a row needs a reason before its
 * verdict, and the discrepancy needs a verdict on each row before its own.
 */
import { DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
import { moveStock, receiptDiffered } from '@/features/sampleBusiness/living/stockBook';

import { FINALIZE_BLOCKED } from './decisions';
import { REASON_OPTIONS, type ReasonBody } from './reasons';
import { PENDING_DISCREPANCY_STATE } from './rules';
import {
  allDiscrepancies,
  noteDiscrepancy,
  type SampleDiscrepancy,
  type SampleRow,
  type Verdict,
} from './sample/discrepancies';

const STATES = { approve: 'تایید شده', reject: 'رد شده' };

interface Decision {
  currentState?: string;
}

/**
 * Takes rows and verdict out of the answer; the verdict comes back as a status text.
 */
function headOf({ rows: _rows, verdict, ...discrepancy }: SampleDiscrepancy) {
  return {
    ...discrepancy,
    discrepancyStatusDesc: verdict ? STATES[verdict] : 'در انتظار بررسی',
    documentId: null,
  };
}

function rowOf({
  discrepancyDetailId,
  good,
  expectedQty,
  actualQty,
  reason,
  description,
  verdict,
}: SampleRow) {
  // The difference is actual minus expected, so 7 received of 10 expected gives -3. Values that
  // are not set become null.
  return {
    discrepancyDetailId,
    partNumber: good.partNumber,
    baseItemName: good.name,
    expectedQty,
    actualQty,
    difference: actualQty - expectedQty,
    reason: reason ?? null,
    reasonDesc: REASON_OPTIONS.find(({ value }) => value === reason)?.label ?? null,
    reasonDescription: description ?? null,
    isDecided: verdict !== undefined,
    detailStatusDesc: verdict ? STATES[verdict] : 'در انتظار تصمیم',
  };
}

/**
 * Looks for the id anywhere in the path, so the same function serves paths with and without a
 * verdict at the end. No id may be part of another one.
 */
function discrepancyAt(path: string): SampleDiscrepancy | undefined {
  return allDiscrepancies().find(({ discrepancyId }) => path.includes(discrepancyId));
}

function rowAt(path: string): SampleRow | undefined {
  return allDiscrepancies()
    .flatMap(({ rows }) => rows)
    .find(({ discrepancyDetailId }) => path.includes(discrepancyDetailId));
}

/**
 * Returns the record if it can still be decided. No record gives 404. A record with a verdict, or
 * a request whose state is not the pending one, gives 400.
 */
function undecided<Record extends { verdict?: Verdict }>(record: Record | undefined, state?: string): Record {
  if (!record) throw new DevFixtureRefusal(404, 'مغایرت پیدا نشد.');
  if (record.verdict || state !== PENDING_DISCREPANCY_STATE) {
    throw new DevFixtureRefusal(400, 'دربارهٔ این مورد قبلاً تصمیم گرفته شده است.');
  }
  return record;
}

function finish(discrepancy: SampleDiscrepancy, verdict: Verdict): void {
  const { rows, warehouseId, reference, isBooked } = discrepancy;
  // Checked before the verdict is written, so a refusal leaves the discrepancy undecided.
  if (rows.some(row => !row.verdict)) throw new DevFixtureRefusal(400, FINALIZE_BLOCKED);
  discrepancy.verdict = verdict;
  // The verdict is already stored here. A rejected discrepancy, or one with isBooked set, moves no
  // stock.
  if (verdict === 'reject' || isBooked) return;
  // Rejected rows are left out even when the whole is approved. An approved row with 10 expected
  // and 7 actual moves -3.
  for (const { good, actualQty, expectedQty } of rows.filter(row => row.verdict === 'approve')) {
    moveStock({ good, warehouseId, qty: actualQty - expectedQty, cause: 'count', reference });
  }
}

export function registerDiscrepancyDevFixtures(): void {
  receiptDiffered.listen(noteDiscrepancy);

  registerDevFixture('inv', 'GET', 'discrepancy/pending', () =>
    allDiscrepancies()
      .filter(({ verdict }) => !verdict)
      .map(discrepancy => ({
        ...headOf(discrepancy),
        detailCount: discrepancy.rows.length,
        pendingDetailCount: discrepancy.rows.filter(({ verdict }) => !verdict).length,
      })),
  );
  // An unknown id gives null here, where the PUT handlers refuse with 404.
  registerDevFixture('inv', 'GET', 'discrepancy/*', (_, path) => {
    const discrepancy = discrepancyAt(path);
    return discrepancy
      ? { ...headOf(discrepancy), reviewNotes: null, rows: discrepancy.rows.map(rowOf) }
      : null;
  });
  registerDevFixture<ReasonBody>(
    'inv',
    'PUT',
    'discrepancy/detail/*/reason',
    ({ reason, description }, path) => {
      // The body of this request has no state, so the pending state is passed in and only the
      // row's own verdict can cause the 400.
      Object.assign(undecided(rowAt(path), PENDING_DISCREPANCY_STATE), { reason, description });
    },
  );
  for (const verdict of ['approve', 'reject'] as const) {
    registerDevFixture<Decision>(
      'inv',
      'PUT',
      `discrepancy/detail/*/${verdict}`,
      ({ currentState }, path) => {
        const row = undecided(rowAt(path), currentState);
        // The reason has to be saved by its own request before this one.
        if (!row.reason) throw new DevFixtureRefusal(400, 'دلیل مغایرت ثبت نشده است.');
        row.verdict = verdict;
      },
    );
    // undecided runs first, so a second final decision is refused before finish can move the stock
    // again.
    registerDevFixture<Decision>('inv', 'PUT', `discrepancy/*/${verdict}`, ({ currentState }, path) =>
      finish(undecided(discrepancyAt(path), currentState), verdict),
    );
  }
}
