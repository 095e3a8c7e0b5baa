import { AppText, Card, Screen } from '@/design';

/** For a role that has no dashboard. */
export function HomeWelcome() {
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
