import { useAccess } from '@/core/session/useAccess';
import { Screen } from '@/design';

import { HomeScreen } from './HomeScreen';
import { NoDashboardYet } from './NoDashboardYet';
import { ToSellerCatalogue } from './ToSellerCatalogue';

/** The first screen of every account. Buyers are sent on to their sellers' catalogue. */
export function HomeTab() {
  const { ready, isSeller, grants } = useAccess();
  if (ready) return isSeller ? <HomeScreen /> : <ToSellerCatalogue />;
  return (
    <Screen testID="screen-home-access" insetTop={false}>
      <NoDashboardYet read={grants} failureText="دریافت دسترسی‌ها انجام نشد." />
    </Screen>
  );
}
