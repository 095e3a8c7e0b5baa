import { Stack, useIsFocused, useNavigation, usePathname } from 'expo-router';
import { CommonActions, useRoute } from 'expo-router/react-navigation';
import { type ComponentProps, useEffect, useState } from 'react';

import { MORE_ROUTE } from './backToMore';

/**
 * The layout of a route group inside the tab frame. Tabs stay mounted, so the stack is unmounted when the user opens
 * the menu: a page that is opened from there starts afresh.
 */
export function TabStack({ screenLayout }: Pick<ComponentProps<typeof Stack>, 'screenLayout'>) {
  const tabs = useNavigation();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const isAtMenu = usePathname() === MORE_ROUTE;
  const [wasDropped, setWasDropped] = useState(false);
  const isDropped = !isFocused && (isAtMenu || wasDropped);
  if (isDropped !== wasDropped) setWasDropped(isDropped);

  // Without its stack, the tab has no screen, so the phone's back button has to skip it.
  useEffect(() => {
    if (!isDropped) return;
    tabs.dispatch(state => {
      const history = (state.history as { key: string }[]).filter(visit => visit.key !== key);
      return CommonActions.reset({ ...state, history });
    });
  }, [isDropped, tabs, key]);

  return isDropped ? null : <Stack screenOptions={{ headerShown: false }} screenLayout={screenLayout} />;
}
