/*
 * Checks that a menu entry opens its own page and those below it, and how roles and pages combine
 * in a rule.
 */
import { isAllowed, isPathInMenu } from './access';

const menu = (path?: string) => ({ menuId: '1', title: '', icon: '', path });

// Without its slash, "/" becomes an empty prefix, so it opens "/hr" too. Unlike paths, role names
// must match in letter case.
test.each([
  ['/seller/pricing', '/Seller/Pricing/', true],
  ['/seller/pricing/log', '/seller/pricing', true],
  ['/seller/pricing-log', '/seller/pricing', false],
  ['/hr', '/', true],
  ['/hr', undefined, false],
])('%s under a menu with %s', (path, granted, expected) => {
  expect(isPathInMenu(path, [menu(granted)])).toBe(expected);
});

test('one role or one page is enough, and an empty rule allows everyone', () => {
  const grants = { roles: ['Pricing'], menus: [menu('/seller')] };
  expect(isAllowed({ anyRole: ['Pricing'], anyMenuPath: ['/hr'] }, grants)).toBe(true);
  expect(isAllowed({ anyRole: ['pricing'] }, grants)).toBe(false);
  expect(isAllowed({}, grants)).toBe(true);
});
