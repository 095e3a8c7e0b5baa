/*
 * Sets headers, cards and the environment badge under each other, first with ordinary texts and
 * then with overlong ones. The root is a plain View because the headers stand above the Screen, so
 * it has to fill the window and paint the canvas colour itself.
 */
import { View } from 'react-native';

import { AppButton } from '@/design/components/buttons/AppButton';
import { Card } from '@/design/components/frame/Card';
import { EnvironmentBadge } from '@/design/components/frame/EnvironmentBadge';
import { Screen } from '@/design/components/frame/Screen';
import { ScreenHeader } from '@/design/components/frame/ScreenHeader';
import { AppText } from '@/design/theme/AppText';
import { useTheme } from '@/design/theme/ThemeProvider';

/**
 * Serves as title, subtitle and body alike; one empty card joins it to itself for a message of
 * double length.
 */
const LONG = 'گزارش گردش حساب مشتریان شعبهٔ مرکزی در سه‌ماههٔ نخست سال مالی';

/**
 * Gives components a handler without an effect. Its presence still matters: two headers receive it
 * as onBack, while the third leaves onBack out to show the other form.
 */
function ignore() {}

export default function FramePage() {
  const theme = useTheme();
  // One element is reused in several headers and cards. React permits this, and each place gets
  // its own mounted button.
  const action = <AppButton variant="secondary" title="ویرایش" onPress={ignore} />;

  return (
    <View style={{ flex: 1, backgroundColor: theme.color.bgCanvas }}>
      <ScreenHeader title="کارت مشتری" subtitle="فروشگاه آفتاب" onBack={ignore} action={action} />
      <ScreenHeader title={LONG} subtitle={LONG} onBack={ignore} action={action} belowAppHeader />
      <ScreenHeader title="بدون بازگشت" subtitle="" belowAppHeader />
      <Screen insetTop={false} onRefresh={ignore} testID="screen-frame">
        <Card title="موجودی صندوق" subtitle="همهٔ شعبه‌ها" live actions={action}>
          <AppText>۴۸٬۲۰۰٬۰۰۰ ریال</AppText>
        </Card>
        <Card title={LONG} subtitle={LONG} live actions={action}>
          <AppText>{LONG}</AppText>
        </Card>
        <Card title="فروش هفته" isEmpty />
        <Card isEmpty emptyMessage={`${LONG}؛ ${LONG}`} />
        <Card subtitle="بدون عنوان دیده نمی‌شود" live actions={action}>
          <AppText>تنها بدنه</AppText>
        </Card>
      </Screen>
      <EnvironmentBadge env="dev" />
    </View>
  );
}
