import type { Read } from '@/core/server/read';
import { AppText, Card, Screen } from '@/design';
import { useRenewOnReturn } from '@/patterns';

/** For a role that has no dashboard. It may get one later, so the server is asked again when the user returns. */
export function HomeWelcome({ read }: { read: Read<unknown> }) {
  useRenewOnReturn(read);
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
