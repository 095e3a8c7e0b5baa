/*
 * Lists shipments in two tabs, those that still need a bill of lading and those already in the
 * history. The chosen tab decides which list is read and what a card can do. In the register tab a
 * card opens its detail page or a sheet of actions, and both the cards' sheet and the detail page
 * use the actions from useShippingActions.
 */
import { useState } from 'react';

import { SegmentedControl } from '@/design';
import { backToMore, useMoves } from '@/patterns';

import { WarehouseScreen } from '../../kit';
import { type ShippingTab, useShippingList } from '../../requisitions/queries';
import type { RequisitionRow } from '../../requisitions/rules';
import { CollectionLegend } from '../../requisitions/widgets/CollectionLegend';
import { RequisitionActionSheet } from '../../requisitions/widgets/RequisitionActionSheet';
import { RequisitionCard } from '../../requisitions/widgets/RequisitionCard';
import { RequisitionList } from '../../requisitions/widgets/RequisitionList';
import { ShippingSheets } from '../ShippingSheets';
import { useShippingActions } from '../useShippingActions';

/**
 * The values double as the argument of useShippingList, so they have to stay within ShippingTab.
 */
const TABS = [
  { value: 'register', label: 'ثبت بارنامه ارسالی' },
  { value: 'history', label: 'تاریخچه ارسال‌ها' },
] as const;

export function BillOfLadingScreen() {
  const { push } = useMoves();
  const [tab, setTab] = useState<ShippingTab>('register');
  // Holds the row whose action sheet is open; null means closed. It is separate from the shipping
  // sheets, which keep their own state in the actions.
  const [actionsRow, setActionsRow] = useState<RequisitionRow | null>(null);
  const list = useShippingList(tab);
  const actions = useShippingActions();
  const isRegister = tab === 'register';

  // Used both by a tap on a card and by the action sheet's entry for viewing items, so the two
  // lead to the same page.
  const open = (row: RequisitionRow) => push(`/warehouse/bill-of-lading/${row.requisitionHeaderId}`);

  // Cards in the history get no handlers, so they can't be opened. The detail page looks a row up
  // in the register list only, and would report a row from the history as missing.
  return (
    <WarehouseScreen
      title="ارسال و بارنامه"
      onBack={backToMore}
      testID="screen-bill-of-lading"
      headerTestID="shipping-header"
    >
      <SegmentedControl
        options={TABS}
        value={tab}
        onChange={setTab}
        accessibilityLabel="زبانه‌های ارسال"
        testID="shipping-tabs"
      />
      <RequisitionList
        read={list}
        placeholder="شماره درخواست، مشتری یا شماره بارنامه"
        header={isRegister && <CollectionLegend />}
        failureText="دریافت فهرست ارسال‌ها با خطا مواجه شد."
        emptyText={isRegister ? 'درخواستی در انتظار ثبت بارنامه نیست.' : 'ارسالی در تاریخچه نیست.'}
        renderRow={row => (
          <RequisitionCard
            row={row}
            variant={isRegister ? 'shipping' : 'history'}
            onPress={isRegister ? () => open(row) : undefined}
            onMore={isRegister ? () => setActionsRow(row) : undefined}
            testID={`shipping-${row.requisitionHeaderId}`}
          />
        )}
        name="shipping"
        testID={`shipping-list-${tab}`}
      />
      <RequisitionActionSheet
        row={actionsRow}
        onViewItems={open}
        groupsOf={actions.groups}
        onClose={() => setActionsRow(null)}
        testID="sheet-shipping-actions"
      />
      <ShippingSheets {...actions.sheets} />
    </WarehouseScreen>
  );
}
