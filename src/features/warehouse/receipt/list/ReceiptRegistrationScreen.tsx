/*
 * Shows the receipt screen with a temporary and a permanent tab, and mounts just the chosen one.
 * The selection mode is kept here because the header button switches it, while the permanent tab
 * uses it and can end it.
 */
import { useState } from 'react';

import { SegmentedControl } from '@/design';
import { backToMore } from '@/patterns';

import { SelectButton, WarehouseScreen } from '../../kit';
import { PermanentReceiptTab } from './PermanentReceiptTab';
import { TemporaryReceiptTab } from './TemporaryReceiptTab';

const TABS = [
  { value: 'temporary', label: 'رسید موقت' },
  { value: 'permanent', label: 'رسید دائم' },
] as const;

/**
 * Derived from TABS. A further entry there would be accepted here, but the screen would show it as
 * the permanent tab.
 */
type ReceiptTab = (typeof TABS)[number]['value'];

export function ReceiptRegistrationScreen() {
  const [tab, setTab] = useState<ReceiptTab>('temporary');
  const [isSelecting, setIsSelecting] = useState(false);

  // Without the reset, the permanent tab would come back still in selection mode, as the flag
  // outlives the tab.
  function show(next: ReceiptTab) {
    setTab(next);
    setIsSelecting(false);
  }

  return (
    <WarehouseScreen
      title="ثبت رسید بارنامه"
      onBack={backToMore}
      action={
        tab === 'permanent' && (
          <SelectButton isSelecting={isSelecting} onChange={setIsSelecting} testID="btn-receipt-select" />
        )
      }
      testID="screen-receipt-registration"
      headerTestID="receipt-header"
    >
      <SegmentedControl
        options={TABS}
        value={tab}
        onChange={show}
        accessibilityLabel="نوع رسید"
        testID="receipt-tabs"
      />
      {tab === 'temporary' ? (
        <TemporaryReceiptTab />
      ) : (
        <PermanentReceiptTab isSelecting={isSelecting} onEndSelection={() => setIsSelecting(false)} />
      )}
    </WarehouseScreen>
  );
}
