/*
 * Finds the requisition named in the route within the list of shipments to register, and shows its
 * details. There is no separate request for one row, so a requisition that has left that list
 * can't be shown here.
 */
import { useMoves, useRouteParams } from '@/patterns';

import { ShippingDetail } from './ShippingDetail';
import { ShippingSheets } from './ShippingSheets';
import { useShippingActions } from './useShippingActions';
import { MissingDetail, WarehouseScreen } from '../kit';
import { useShippingList } from '../requisitions/queries';
import { findRequisition, requisitionTitleOf } from '../requisitions/rules';

export function ShippingDetailScreen() {
  const { id } = useRouteParams('id');
  const { goBack } = useMoves();
  const list = useShippingList('register');
  // No row is found while the list loads, after it fails, or when the requisition is gone.
  // MissingDetail gets the list so that it can tell these cases apart.
  const row = findRequisition(list.data, id);
  const actions = useShippingActions();

  return (
    <WarehouseScreen
      title={row ? requisitionTitleOf(row) : 'اقلام درخواست'}
      subtitle={row?.detailOwnerBusinessName}
      onBack={() => goBack('/warehouse/bill-of-lading')}
      testID="screen-shipping-detail"
      headerTestID="shipping-detail-header"
    >
      {row ? (
        <ShippingDetail row={row} actions={actions} />
      ) : (
        <MissingDetail
          list={list}
          failureText="دریافت درخواست با خطا مواجه شد."
          missingText="این درخواست دیگر در انتظار ثبت بارنامه نیست."
          testID="shipping-detail-missing"
        />
      )}
      <ShippingSheets {...actions.sheets} />
    </WarehouseScreen>
  );
}
