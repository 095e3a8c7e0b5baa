import { useState } from 'react';

import { SheetSlot, useMoves, useRouteParams } from '@/patterns';

import { CollectSheet } from './CollectSheet';
import { InProgressDetail } from './InProgressDetail';
import { MissingDetail, WarehouseScreen } from '../../kit';
import { findRequisition, requisitionTitleOf, type RequisitionRow } from '../../requisitions/rules';
import { useTransfersInProgress } from '../queries';

export function InProgressDetailScreen() {
  const { id } = useRouteParams('id');
  const { goBack } = useMoves();
  const list = useTransfersInProgress();
  const row = findRequisition(list.data, id);
  const [collecting, setCollecting] = useState<RequisitionRow | null>(null);
  const leave = () => goBack('/warehouse/transfers-in-progress');

  function finish() {
    setCollecting(null);
    leave();
  }

  return (
    <WarehouseScreen
      title={row ? `اقلام ${requisitionTitleOf(row)}` : 'اقلام درخواست'}
      subtitle={row?.detailOwnerBusinessName}
      onBack={leave}
      testID="screen-in-progress-detail"
      headerTestID="in-progress-detail-header"
    >
      {row ? (
        <InProgressDetail row={row} onCollect={() => setCollecting(row)} />
      ) : (
        <MissingDetail
          list={list}
          failureText="دریافت درخواست انجام نشد."
          missingText="این درخواست دیگر در فهرست انتقال‌های در جریان نیست."
          testID="in-progress-detail-missing"
        />
      )}
      <SheetSlot sheet={collecting}>
        {(asked, visible) => (
          <CollectSheet visible={visible} row={asked} onClose={() => setCollecting(null)} onDone={finish} />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
