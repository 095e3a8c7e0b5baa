/*
 * Runs the access fixtures outside any request and narrows their answers to what one profile may
 * use. The answers are filtered, so a profile can only lose entries, never gain them.
 */
import type { ServerMenuItem } from '@/core/session/access';
import { registerAccessDevFixtures } from '@/core/session/accessDevFixtures';

import type { AccountProfile } from './accounts';
import { recordFixtures } from './devFixtureBook';

export interface Grants {
  roleList: string[];
  menuList: ServerMenuItem[];
}

const NOBODY = { params: new URLSearchParams(), userId: '', shopId: '', mobileNumber: '', accessToken: '' };

/** The roles and menu pages of the sample data that the profile has. */
export function grantsOf({ holdsRole, opensPage }: AccountProfile): Grants {
  // Handlers are called directly and not awaited, so "check" and "menus" must answer
  // synchronously.
  const answers = Object.fromEntries(
    recordFixtures([{ name: 'access', register: registerAccessDevFixtures }]).map(
      ({ pathPattern, handler }) => [pathPattern, handler({}, pathPattern, NOBODY)],
    ),
  );
  const { roleList } = answers.check as Pick<Grants, 'roleList'>;
  const menuList = answers.menus as ServerMenuItem[];
  // An entry without a path is tested as '', which matches no buyer prefix.
  return {
    roleList: roleList.filter(holdsRole),
    menuList: menuList.filter(({ path = '' }) => opensPage(path)),
  };
}
