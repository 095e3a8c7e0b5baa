/*
 * Shows the published release notes under a header that leads back to the about screen. The screen
 * itself only follows the focus, while `PublishedNotes` makes the request and picks between
 * nothing, a fallback text and the list.
 */
import { useIsFocused, useRouter } from 'expo-router';

import { AppText, Screen, ScreenHeader } from '@/design';

import { useAppVersionInfo } from '../appUpdate/queries';
import { ReleaseNotesList } from '../appUpdate/ReleaseNotesList';

export function ReleaseNotesScreen() {
  const router = useRouter();
  // Turns false when the screen loses focus, which unmounts the list, so rows opened by the user
  // start afresh at the next visit.
  const isOpen = useIsFocused();
  return (
    <>
      <ScreenHeader
        testID="header-release-notes"
        title="تغییرات نسخه‌ها"
        onBack={() => router.navigate('/about')}
        belowAppHeader
      />
      <Screen testID="screen-release-notes" insetTop={false}>
        <AppText variant="caption" tone="secondary">
          لیست تغییرات و بهبودهای اپلیکیشن
        </AppText>
        {/* Tabs stay mounted. The list is mounted at each visit, so that it's requested again after an error. */}
        {isOpen && <PublishedNotes />}
      </Screen>
    </>
  );
}

function PublishedNotes() {
  const { data: info, isLoading } = useAppVersionInfo();
  if (isLoading) return null;
  // Covers a failed request as well as an empty list, since `info` is undefined after a first
  // failure.
  if (!info?.releaseNotes.length) {
    return <AppText tone="muted">فهرست تغییرات در دسترس نیست.</AppText>;
  }
  return <ReleaseNotesList notes={info.releaseNotes} />;
}
