import { Tabs } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { AppHeader } from './AppHeader';
import { BottomBar } from './BottomBar';
import { ScreenBoundary } from './ScreenBoundary';
import { TAB_TITLES } from './tabTitles';
import { AppUpdateSheet } from '../appUpdate/AppUpdateSheet';
import { WhatsNewSheet } from '../appUpdate/WhatsNewSheet';
import { useMessages } from '../notifications/queries';
import { countUnread } from '../notifications/rules';

/** The frame of the signed-in area: the app's header above every screen, the user's own bar below. */
export function TabsLayout() {
  const { data: messages = [] } = useMessages();
  const unread = countUnread(messages);
  return (
    <View style={styles.frame}>
      <AppHeader unread={unread} />
      <Tabs
        backBehavior="history"
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenBoundary belowAppHeader>{children}</ScreenBoundary>}
        tabBar={() => <BottomBar />}
      >
        {Object.entries(TAB_TITLES).map(([name, title]) => (
          <Tabs.Screen key={name} name={name} options={{ title }} />
        ))}
      </Tabs>
      <AppUpdateSheet />
      <WhatsNewSheet />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
