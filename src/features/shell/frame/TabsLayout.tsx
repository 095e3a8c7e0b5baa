/*
 * Stacks the app header, the tab screens and the bottom bar, each inside its own error boundary.
 * The queries are read here, so that the header gets a finished unread count and the boundaries
 * get the data as their subject. The tabs themselves are generated from the title table, with its
 * keys as route names.
 */
import { Tabs } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAccess } from '@/core/session/useAccess';
import { useProfile } from '@/core/session/userProfile';
import { AppButton } from '@/design';
import { backToMore, ErrorBoundary } from '@/patterns';

import { useMessages } from '../notifications/queries';
import { countUnread } from '../notifications/rules';
import { fa } from '../texts';
import { AppHeader } from './AppHeader';
import { BottomBar } from './BottomBar';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';
import { TAB_TITLES } from './tabTitles';

/** The frame of the signed-in area: the app's header above every screen, and the bottom bar below. */
export function TabsLayout() {
  // Undefined until the query has data; the header then counts an empty list.
  const { data: messages } = useMessages();
  const { data: profile } = useProfile();
  const { grants } = useAccess();
  return (
    <View style={styles.frame}>
      {/* Header, bar and screen fail separately, so that the user can always reach the sign-out. */}
      <ErrorBoundary
        subject={profile}
        render={() => <AppHeader unread={countUnread(messages ?? [])} />}
        fallback={<PlainHeader />}
      />
      <Tabs
        backBehavior="history"
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenErrorBoundary belowAppHeader>{children}</ScreenErrorBoundary>}
        tabBar={() => (
          <ErrorBoundary subject={grants.data?.menus} render={() => <BottomBar />} fallback={<PlainBar />} />
        )}
      >
        {Object.entries(TAB_TITLES).map(([name, title]) => (
          <Tabs.Screen key={name} name={name} options={{ title }} />
        ))}
      </Tabs>
    </View>
  );
}

/** Keeps the screens below the status bar. */
function PlainHeader() {
  // Screens in this frame, such as MoreScreen, switch off their own top inset because the header
  // covers it. Without this spacer they would slide under the status bar when the header fails.
  return <View style={{ height: useSafeAreaInsets().top }} />;
}

/**
 * Takes the bottom bar's place when it can't be drawn. It reads nothing but the safe-area inset,
 * so the data that broke the bar can't break this too.
 */
function PlainBar() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ paddingBottom: bottom }}>
      <AppButton title={fa.tabs.more} variant="secondary" onPress={backToMore} testID="btn-plain-bar-more" />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
