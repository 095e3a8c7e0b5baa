/*
 * Lists the changes of the installed version until the user closes the sheet. It needs two
 * answers, the version stored on the device and the release notes from the server, and stays
 * hidden until both are there. Closing stores the installed version, which keeps the sheet away at
 * the next start.
 */
import { useEffect, useState } from 'react';

import { appConfig } from '@/core/config';
import { preferences } from '@/core/device/preferences';
import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, BottomSheet } from '@/design';

import { useAppUpdate, useAppVersionInfo } from './queries';
import { whatsNewFor } from './rules';

const WHATS_NEW_KEY = 'whatsNew.seenVersion';

/** Shown once after an installation or an update, unless a newer version is available. */
export function WhatsNewSheet() {
  const { data: info } = useAppVersionInfo();
  const update = useAppUpdate();
  // Undefined means not read yet, null means that nothing is stored. `whatsNewFor` treats them
  // differently, so don't merge them.
  const [seenVersion, setSeenVersion] = useState<string | null>();
  const [isClosed, setIsClosed] = useState(false);

  useEffect(() => {
    // Keeps a read that ends after the unmount from setting state.
    let isShown = true;
    void preferences.get(WHATS_NEW_KEY).then(version => {
      if (isShown) setSeenVersion(version);
    });
    return () => {
      isShown = false;
    };
  }, []);

  const items = info && whatsNewFor(seenVersion, appConfig.version, info.releaseNotes);
  if (!items || update.kind !== 'none') return null;

  function close() {
    // Hides the sheet at once, without waiting for the storage; `seenVersion` isn't updated here.
    setIsClosed(true);
    void preferences.set(WHATS_NEW_KEY, appConfig.version);
  }

  return (
    <BottomSheet
      testID="sheet-whats-new"
      visible={!isClosed}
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
