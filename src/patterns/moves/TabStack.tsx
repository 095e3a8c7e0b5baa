import { Stack, useIsFocused, useNavigation, usePathname } from 'expo-router';
import { CommonActions, useRoute } from 'expo-router/react-navigation';
import { type ComponentProps, useEffect, useState } from 'react';

import { MORE_ROUTE } from './backToMore';

/**
 * The layout of a route group inside the tab frame. Tabs stay mounted, so the stack is dropped behind the catalogue:
 * whatever is opened from there starts afresh.
 */
export function TabStack({ screenLayout }: Pick<ComponentProps<typeof Stack>, 'screenLayout'>) {
  const tabs = useNavigation();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const isAtCatalogue = usePathname() === MORE_ROUTE;
  const [wasDropped, setWasDropped] = useState(false);
  const isDropped = !isFocused && (isAtCatalogue || wasDropped);
  if (isDropped !== wasDropped) setWasDropped(isDropped);

  // Without its stack the tab has no screen to come back to: the phone's back button has to pass over it.
  useEffect(() => {
    if (!isDropped) return;
    tabs.dispatch(state => {
      const history = (state.history as { key: string }[]).filter(visit => visit.key !== key);
      return CommonActions.reset({ ...state, history });
    });
  }, [isDropped, tabs, key]);

  return isDropped ? null : <Stack screenOptions={{ headerShown: false }} screenLayout={screenLayout} />;
}
