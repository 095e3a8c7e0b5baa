/*
 * Shows the feedback components together on one page, in each tone and with both short and very
 * long text. The two buttons call showToast, a plain function that is given no host, and the
 * ToastHost mounted at the end is there to display the result. The only state is the retry flag,
 * which passes from the first ErrorState back into its own retrying prop.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppButton } from '@/design/components/buttons/AppButton';
import { EmptyState } from '@/design/components/feedback/EmptyState';
import { ErrorState } from '@/design/components/feedback/ErrorState';
import { InfoHint } from '@/design/components/feedback/InfoHint';
import { InlineMessage } from '@/design/components/feedback/InlineMessage';
import { Skeleton } from '@/design/components/feedback/Skeleton';
import { ToastHost } from '@/design/components/feedback/ToastHost';
import { showToast } from '@/design/components/feedback/toasts';
import { Screen } from '@/design/components/frame/Screen';
import { AppText } from '@/design/theme/AppText';
import type { Tone } from '@/design/theme/tones';

/**
 * Each entry becomes one InlineMessage with the tone as its key, so no tone may appear twice. The
 * type rejects a misspelt tone but does not demand a complete list, so a tone added to Tone must
 * be added here by hand.
 */
const TONES: Tone[] = ['info', 'success', 'warning', 'danger', 'accent', 'neutral'];
/**
 * Reused for a toast, a message, an error and the hints, so wrapping can be compared between them.
 */
const LONG_TEXT =
  'ثبت سفارش انجام نشد، چون موجودی انبار برای یکی از کالا‌های سبد کمتر از تعداد درخواستی است. تعداد را کم کنید یا انبار دیگری انتخاب کنید.';

export default function FeedbackPage() {
  // Pressing retry sets this to true and no request follows, so the retrying look stays until the
  // page is mounted again.
  const [retrying, setRetrying] = useState(false);
  // The fragment keeps ToastHost beside Screen instead of inside it, so toasts are not part of the
  // page's content.
  return (
    <>
      <Screen>
        <AppButton title="پیام موفقیت" onPress={() => showToast('سفارش ثبت شد')} testID="btn-toast" />
        <AppButton
          variant="danger"
          title="پیام بلند خطا"
          onPress={() => showToast(LONG_TEXT, 'danger')}
          testID="btn-toast-long"
        />
        {TONES.map(tone => (
          <InlineMessage key={tone} tone={tone} text={`یک پیام کوتاه (${tone})`} />
        ))}
        <InlineMessage tone="danger" text={LONG_TEXT} />
        <ErrorState
          message="دریافت داشبورد با خطا مواجه شد."
          retrying={retrying}
          onRetry={() => setRetrying(true)}
        />
        <ErrorState message={LONG_TEXT} />
        <EmptyState title="سفارشی پیدا نشد" description="عبارت جستجو یا فیلترها را تغییر دهید." />
        <EmptyState title="انباری انتخاب نشده است" icon="warehouse" />
        <Skeleton height={72} />
        <Skeleton height={24} width={160} />
        <View style={{ flexDirection: 'row', gap: 8, alignItems: 'center' }}>
          <AppText variant="label">سقف اعتبار</AppText>
          <InfoHint title="سقف اعتبار" text={LONG_TEXT} testID="hint" />
          <InfoHint title={LONG_TEXT} text={LONG_TEXT.repeat(12)} testID="hint-long" />
        </View>
      </Screen>
      <ToastHost />
    </>
  );
}
