import { NavigationContext } from 'expo-router/react-navigation';
import { use } from 'react';

import { SheetOpenContext } from '../sheets/sheetOpen';

/** The returned function tells whether the user sees this component: tabs and covered screens stay mounted. */
export function useIsInFront(): () => boolean {
  const navigation = use(NavigationContext);
  const isSheetOpen = use(SheetOpenContext);
  return () => isSheetOpen && (navigation?.isFocused() ?? true);
}
