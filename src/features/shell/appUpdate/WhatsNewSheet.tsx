import { appConfig } from '@/core/config';
import { createDeviceChoice } from '@/core/device/deviceChoice';
import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, BottomSheet } from '@/design';
import { useLastShown } from '@/patterns';

import { useAppUpdate, useAppVersionInfo } from './queries';
import { whatsNewFor } from './rules';

const WHATS_NEW_KEY = 'whatsNew.seenVersion';

const seenVersion = createDeviceChoice<string | null>(WHATS_NEW_KEY, {
  read: text => text,
  write: text => text,
});

/** Shown once after an install or an update, and only while no newer version is to be fetched. */
export function WhatsNewSheet() {
  const { data: info } = useAppVersionInfo();
  const update = useAppUpdate();
  const seen = seenVersion.useValue();
  const isKnown = seenVersion.useIsKnown();
  const news = info && whatsNewFor(isKnown ? seen : undefined, appConfig.version, info.releaseNotes);
  const items = useLastShown(news);
  const close = () => void seenVersion.set(appConfig.version);

  if (!items || update.kind !== 'none') return null;
  return (
    <BottomSheet
      testID="sheet-whats-new"
      visible={!!news}
      title="تغییرات این نسخه"
      onClose={close}
      footer={<AppButton testID="btn-whats-new-close" title="متوجه شدم" onPress={close} />}
    >
      <AppText variant="label">{`نسخهٔ ${toPersianDigits(appConfig.version)} نصب شد`}</AppText>
      {items.map(({ text }, index) => (
        <AppText key={index} tone="secondary">{`• ${text}`}</AppText>
      ))}
    </BottomSheet>
  );
}
