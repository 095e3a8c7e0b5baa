/*
 * Checks how presses on a role become the assignments to send, and how members are sorted. A press
 * is written as user, dash and role letter. The presses are folded through `toggleRole` from an
 * empty map, and what `assignmentsOf` returns is written back in the same notation.
 */
import { assignmentsOf, type Role, type RoleSelection, sortMembers, toggleRole } from './rules';

test.each([
  ['supervisors go first, each role in the order of choosing', 'a-w b-s c-s', 'b-s c-s a-w'],
  ['another role keeps the user’s place', 'a-s b-w a-w', 'a-w b-w'],
  ['a user who is cleared and chosen again goes last', 'a-w b-w a-w a-w', 'b-w a-w'],
  ['the same role again clears the user', 'a-s a-s', ''],
])('%s', (_title, presses, sent) => {
  const roles: Record<string, Role> = { s: 'supervisor', w: 'warehouseman' };
  // Destructuring the string 'a-w' takes 'a' as the user, skips the dash and takes 'w' as the
  // role.
  const selection = presses
    .split(' ')
    .reduce<RoleSelection>((last, [user, , role]) => toggleRole(last, user, roles[role]), new Map());
  const calls = assignmentsOf('store', selection).map(
    call => `${call.ownerUserInfoId}-${call.isSupervisor ? 's' : 'w'}`,
  );
  expect(calls.join(' ')).toBe(sent);
});

test('supervisors stand first, and names in the order of the Persian alphabet', () => {
  // A missing name has to come before the other names of its rank.
  const members = ['تینا', 'پویا', 'یاسر', null].map(ownerUserName => ({
    ownerUserName,
    isSupervisor: ownerUserName === 'یاسر' || null,
    ownerUserInfoId: '',
    warehouseOwnerUserId: '',
    warehouseId: '',
  }));
  expect(sortMembers(members).map(({ ownerUserName }) => ownerUserName)).toEqual([
    'یاسر',
    null,
    'پویا',
    'تینا',
  ]);
});
