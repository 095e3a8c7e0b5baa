/*
 * Runs `HomeTab` inside real tabs with a history, and checks that a buyer never lands on home,
 * neither on opening the app nor on going back. The other tabs are empty, as only the path and the
 * history matter.
 */
import { router, Tabs } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';

import { HomeTab } from './HomeTab';

jest.mock('@/core/session/useAccess', () => ({ useAccess: () => ({ ready: true, isSeller: false }) }));

test('a buyer who goes back from the catalogue skips home', () => {
  const emptyScreen = () => null;
  const routes = ['index', 'more', 'basket', 'products', 'seller-catalog'];
  const app = renderRouter({
    _layout: () => (
      <Tabs backBehavior="history">
        {routes.map(name => (
          <Tabs.Screen key={name} name={name} />
        ))}
      </Tabs>
    ),
    ...Object.fromEntries(routes.map(name => [name, emptyScreen])),
    index: HomeTab,
  });
  expect(app.getPathname()).toBe('/seller-catalog');
  expect(router.canGoBack()).toBe(false);

  // The history grows to catalogue, basket, home. Replacing home also drops the earlier catalogue
  // entry, which leaves basket, catalogue; so one step back reaches the basket, and nothing is
  // left behind it.
  act(() => router.navigate('/basket'));
  act(() => router.navigate('/'));
  expect(app.getPathname()).toBe('/seller-catalog');
  act(() => router.back());
  expect(app.getPathname()).toBe('/basket');
  expect(router.canGoBack()).toBe(false);
});
