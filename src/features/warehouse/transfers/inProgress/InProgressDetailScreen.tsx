/*
 * Shows one request from the list of transfers in progress and lets the user move it to
 * collection. The detail's button stores the row, which opens the confirming sheet. Closing the
 * sheet only clears the row, whereas a finished collection also leaves the screen.
 */
import { useState } from 'react';

import { SheetSlot, useMoves } from '@/patterns';

import type { RequisitionRow } from '../../requisitions/rules';
import { RequisitionScreen } from '../../requisitions/widgets/RequisitionScreen';
import { useTransfersInProgress } from '../queries';
import { CollectSheet } from './CollectSheet';
import { InProgressDetail } from './InProgressDetail';

export function InProgressDetailScreen() {
  const { goBack } = useMoves();
  const list = useTransfersInProgress();
  // Holds the row itself, not a flag, so the sheet works on the request whose button was pressed.
  const [collecting, setCollecting] = useState<RequisitionRow | null>(null);
  const leave = () => goBack('/warehouse/transfers-in-progress');

  // Clears the row first, so that the sheet is closed, and then goes back, because a collected
  // request has no place in this list any more.
  function finish() {
    setCollecting(null);
    leave();
  }

  return (
    <RequisitionScreen
      list={list}
      failureText="دریافت درخواست انجام نشد."
      missingText="این درخواست دیگر در فهرست انتقال‌های در جریان نیست."
      onBack={leave}
      renderDetail={row => <InProgressDetail row={row} onCollect={() => setCollecting(row)} />}
      name="in-progress"
    >
      <SheetSlot sheet={collecting}>
        {(row, visible) => (
          <CollectSheet visible={visible} row={row} onClose={() => setCollecting(null)} onDone={finish} />
        )}
      </SheetSlot>
    </RequisitionScreen>
  );
}
