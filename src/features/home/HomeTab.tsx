import { useAccess } from '@/core/session/useAccess';
import { Screen } from '@/design';

import { HomeScreen } from './HomeScreen';
import { NoDashboardYet } from './NoDashboardYet';
import { ToSellerCatalogue } from './ToSellerCatalogue';

/** Where every account lands: buyers go on to their sellers' catalogue. */
export function HomeTab() {
  const { ready, isSeller, grants } = useAccess();
  if (ready) return isSeller ? <HomeScreen /> : <ToSellerCatalogue />;
  return (
    <Screen testID="screen-home-access" insetTop={false}>
      <NoDashboardYet read={grants} failureText="دریافت دسترسی‌ها انجام نشد." />
    </Screen>
  );
}
