/*
 * Shows the buyer's proformas under tabs, behind an access check, with a sheet for the opened one.
 * The screen owns both the chosen tab and the opened row: the list sets the row through `onOpen`,
 * and the sheet clears it on closing.
 */
import { useState } from 'react';

import { Screen, ScreenHeader, SegmentedControl } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { ProformaList } from './ProformaList';
import { ProformaSummarySheet } from './ProformaSummarySheet';
import { BUYER_PROFORMA_MENU_PATH, type OrderSummaryRow, PROFORMA_TABS, type ProformaTab } from './rules';

/** The sellers' proformas for the buyer: those under review, and those that came back. */
export function BuyerProformaScreen() {
  const [tab, setTab] = useState<ProformaTab>('underReview');
  const [openRow, setOpenRow] = useState<OrderSummaryRow | null>(null);
  const close = () => setOpenRow(null);

  function choose(next: ProformaTab) {
    // The opened row belongs to the list being left, so it goes before the tab changes.
    close();
    setTab(next);
  }

  // The `key` on the list mounts a new one for each tab, so nothing held inside it carries over.
  return (
    <>
      <ScreenHeader testID="header-buyer-proforma" title="پیش فاکتور" onBack={backToMore} belowAppHeader />
      <AccessGate
        pages={[{ path: BUYER_PROFORMA_MENU_PATH, title: 'پیش فاکتور' }]}
        screenTestID="screen-buyer-proforma"
      >
        <Screen testID="screen-buyer-proforma" insetTop={false} scroll={false}>
          <SegmentedControl
            testID="proforma-tabs"
            accessibilityLabel="فهرست پیش فاکتور مشتری"
            options={PROFORMA_TABS}
            value={tab}
            onChange={choose}
          />
          <ProformaList key={tab} returned={tab === 'rejected'} onOpen={setOpenRow} />
        </Screen>
      </AccessGate>
      <ProformaSummarySheet row={openRow} onClose={close} />
    </>
  );
}
