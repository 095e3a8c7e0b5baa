/*
 * Opens the card of the counterparty whose id comes with the route. With an id the card body is
 * shown, and without one an empty state sends the user back to the list; both sit inside the
 * access gate of the card page. While the screen has no focus it renders nothing, so whatever
 * state the body holds is dropped.
 */
import { router, useIsFocused } from 'expo-router';

import { EmptyState, Screen, ScreenHeader } from '@/design';
import { AccessGate, useRouteParams } from '@/patterns';

import { CUSTOMER_CARD_PAGE } from '../rules';
import { CustomerCardBody } from './CustomerCardBody';

export function CustomerCardDetailScreen() {
  const { id, name } = useRouteParams('id', 'name');
  // Tabs stay mounted when they are left, but a card has to start anew at each opening.
  if (!useIsFocused()) return null;

  // The header is outside the gate, so the way back doesn't depend on access.
  return (
    <>
      <ScreenHeader
        testID="header-customer-card"
        title={CUSTOMER_CARD_PAGE.title}
        onBack={() => router.navigate('/customer-card')}
        belowAppHeader
      />
      <AccessGate
        pages={[CUSTOMER_CARD_PAGE]}
        heights={[120]}
        screenTestID="screen-customer-card"
        deniedTestID="customer-card-denied"
      >
        {id ? (
          <CustomerCardBody key={id} detailId={id} listedName={name} />
        ) : (
          <Screen testID="screen-customer-card" insetTop={false}>
            <EmptyState
              testID="customer-card-missing"
              title="طرف حسابی انتخاب نشده است."
              description="کارت را از فهرست «کارت حساب طرف مقابل» باز کنید."
            />
          </Screen>
        )}
      </AccessGate>
    </>
  );
}
