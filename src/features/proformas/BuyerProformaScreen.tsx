import { useState } from 'react';

import { Screen, ScreenHeader, SegmentedControl } from '@/design';
import { backToMore } from '@/patterns';

import { ProformaList } from './ProformaList';
import { ProformaSummarySheet } from './ProformaSummarySheet';
import { type OrderSummaryRow, PROFORMA_TABS, type ProformaTab } from './rules';

/** What sellers have issued to the buyer: the proformas under review, and those that came back. */
export function BuyerProformaScreen() {
  const [tab, setTab] = useState<ProformaTab>('underReview');
  const [openRow, setOpenRow] = useState<OrderSummaryRow | null>(null);
  const close = () => setOpenRow(null);

  function choose(next: ProformaTab) {
    close();
    setTab(next);
  }

  return (
    <>
      <ScreenHeader testID="header-buyer-proforma" title="پیش فاکتور" onBack={backToMore} belowAppHeader />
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
      <ProformaSummarySheet row={openRow} onClose={close} />
    </>
  );
}
