/*
 * Puts the page header above the counterparty list and lets AccessGate decide whether the list is
 * shown.
 */
import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { CUSTOMER_CARD_PAGE } from '../rules';
import { CustomerCardListBody } from './CustomerCardListBody';

/**
 * The header stays outside the gate, so the way back remains there whatever the gate shows.
 */
export function CustomerCardListScreen() {
  return (
    <>
      <ScreenHeader
        testID="customer-card-header"
        title={CUSTOMER_CARD_PAGE.title}
        subtitle="مانده و اعتبار طرف حساب‌ها"
        onBack={backToMore}
        belowAppHeader
      />
      <AccessGate pages={[CUSTOMER_CARD_PAGE]} screenTestID="screen-customer-card">
        <CustomerCardListBody />
      </AccessGate>
    </>
  );
}
