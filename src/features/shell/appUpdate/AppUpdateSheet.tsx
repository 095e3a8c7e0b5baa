/*
 * Offers a newer version of the app, or insists on it. `useAppUpdate` decides between none,
 * optional and forced; the sheet then finds the address and the note of the latest version in the
 * same answer. Only an optional update can be put off, and the download button hands the address
 * to the system.
 */
import { useState } from 'react';
import { Linking } from 'react-native';

import { appConfig } from '@/core/config';
import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, BottomSheet, showToast } from '@/design';

import { useAppUpdate } from './queries';
import { ReleaseNoteBody } from './ReleaseNoteBody';
import { updateAddress } from './rules';

export function AppUpdateSheet() {
  const decision = useAppUpdate();
  // Kept in memory only, so a new mount offers the update again. It holds the version and not a
  // flag: after 1.2.0 was put off, an answer with 1.3.0 opens the sheet again.
  const [dismissedVersion, setDismissedVersion] = useState<string>();
  if (decision.kind === 'none') return null;

  const { info } = decision;
  const isForced = decision.kind === 'forced';
  const address = updateAddress(info);
  // Matches the exact text of the version. Without a match the sheet shows just the two version
  // numbers.
  const note = info.releaseNotes.find(({ version }) => version === info.latestVersion);
  // If the platform no longer supports the installed version, the user can't close the sheet.
  const dismiss = () => {
    if (!isForced) setDismissedVersion(info.latestVersion);
  };

  return (
    <BottomSheet
      testID="sheet-app-update"
      visible={isForced || dismissedVersion !== info.latestVersion}
      title={isForced ? 'به‌روزرسانی لازم است' : 'نسخهٔ جدید اپ'}
      onClose={dismiss}
      footer={
        <>
          {!isForced && (
            <AppButton testID="btn-app-update-later" title="بعداً" variant="secondary" onPress={dismiss} />
          )}
          <AppButton
            testID="btn-app-update-download"
            title="دریافت نسخه جدید"
            disabled={address === ''}
            onPress={() => openNewBuild(address)}
          />
        </>
      }
    >
      <AppText variant="label">
        {`نسخهٔ نصب‌شده ${toPersianDigits(appConfig.version)} — نسخهٔ جدید ${toPersianDigits(info.latestVersion ?? '')}`}
      </AppText>
      {note && <ReleaseNoteBody note={note} />}
    </BottomSheet>
  );
}

/** Doesn't use `openAddress`: a store's address may have its own scheme, and fails without the store's app. */
function openNewBuild(address: string): void {
  Linking.openURL(address).catch(() => showToast('صفحهٔ دریافت نسخهٔ جدید باز نشد.', 'danger'));
}
