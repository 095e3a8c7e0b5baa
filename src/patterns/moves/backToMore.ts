import { router } from 'expo-router';

export const MORE_ROUTE = '/more';

/** The way back of the screens that the catalogue opens. */
export function backToMore(): void {
  router.navigate(MORE_ROUTE);
}
