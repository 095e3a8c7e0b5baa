/*
 * Shows the items of one requisition and opens the sheets that accept or return it. The row is
 * looked up by the route's id in the collection list, not fetched alone, so a row missing from
 * that list leads to MissingDetail.
 */
import { useState } from 'react';

import { useMoves, useRouteParams } from '@/patterns';

import { CollectionDetail } from './CollectionDetail';
import { type CollectionAction, CollectionSheets } from './CollectionSheets';
import { MissingDetail, WarehouseScreen } from '../kit';
import { useCollectionList } from '../requisitions/queries';
import { findRequisition, requisitionTitleOf } from '../requisitions/rules';

export function CollectionDetailScreen() {
  const { id } = useRouteParams('id');
  const { goBack } = useMoves();
  const list = useCollectionList();
  const row = findRequisition(list.data, id);
  // Holds the row together with the kind, so an open sheet still has its row if the list reloads
  // without it.
  const [action, setAction] = useState<CollectionAction | null>(null);
  // Serves both the back button and a finished action.
  const leave = () => goBack('/warehouse/ready-for-collection');

  return (
    <WarehouseScreen
      title={row ? `اقلام ${requisitionTitleOf(row)}` : 'اقلام درخواست'}
      subtitle={row?.detailOwnerBusinessName}
      onBack={leave}
      testID="screen-collection-detail"
      headerTestID="collection-detail-header"
    >
      {row ? (
        <CollectionDetail row={row} onAsk={kind => setAction({ kind, row })} />
      ) : (
        <MissingDetail
          list={list}
          failureText="دریافت درخواست با خطا مواجه شد."
          missingText="این درخواست دیگر در فهرست جمع‌آوری نیست."
          testID="collection-detail-missing"
        />
      )}
      <CollectionSheets action={action} onClose={() => setAction(null)} onDone={leave} />
    </WarehouseScreen>
  );
}
