import { router } from 'expo-router';

export const MORE_ROUTE = '/more';

/** For the back button of the screens that the menu opens. */
export function backToMore(): void {
  router.navigate(MORE_ROUTE);
}
