/*
 * Connects the list of shipments to register with RequisitionScreen, which supplies the row for
 * renderDetail. The actions are created here, above the detail, so its buttons and the sheets
 * beside it share one state.
 */
import { useMoves } from '@/patterns';

import { useShippingList } from '../../requisitions/queries';
import { requisitionTitleOf } from '../../requisitions/rules';
import { RequisitionScreen } from '../../requisitions/widgets/RequisitionScreen';
import { ShippingSheets } from '../ShippingSheets';
import { useShippingActions } from '../useShippingActions';
import { ShippingDetail } from './ShippingDetail';

export function ShippingDetailScreen() {
  const { goBack } = useMoves();
  const list = useShippingList('register');
  const actions = useShippingActions();

  return (
    <RequisitionScreen
      list={list}
      titleOf={requisitionTitleOf}
      failureText="دریافت درخواست با خطا مواجه شد."
      missingText="این درخواست دیگر در انتظار ثبت بارنامه نیست."
      onBack={() => goBack('/warehouse/bill-of-lading')}
      renderDetail={row => <ShippingDetail row={row} actions={actions} />}
      name="shipping"
    >
      <ShippingSheets {...actions.sheets} />
    </RequisitionScreen>
  );
}
