import { useAccess } from '@/core/useAccess';
import { AppText, Card, Screen } from '@/design';

import { ToSellerCatalogue } from './ToSellerCatalogue';

/** Where every account lands: buyers go on to their sellers' catalogue. */
export function HomeTab() {
  const { ready, isSeller } = useAccess();
  if (!ready) return null;
  return isSeller ? <HomeWelcome /> : <ToSellerCatalogue />;
}

function HomeWelcome() {
  return (
    <Screen testID="screen-home-welcome" insetTop={false}>
      <Card title="خوش آمدید">
        <AppText tone="secondary">
          برای نقش شما داشبوردی در صفحهٔ خانه تعریف نشده است. از تب‌های پایین یا بخش «بیشتر» به امکانات دسترسی
          دارید.
        </AppText>
      </Card>
    </Screen>
  );
}
