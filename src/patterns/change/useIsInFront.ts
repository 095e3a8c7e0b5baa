import { NavigationContext } from 'expo-router/react-navigation';
import { use } from 'react';

import { SheetOpenContext } from '../sheets/sheetOpen';

/** Gives the question whether the user can see this component: tabs and covered screens stay mounted, unseen. */
export function useIsInFront(): () => boolean {
  const navigation = use(NavigationContext);
  const isSheetOpen = use(SheetOpenContext);
  return () => isSheetOpen && (navigation?.isFocused() ?? true);
}
