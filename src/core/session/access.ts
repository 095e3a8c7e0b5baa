/** Allows users with one of the roles, or one of these web panel pages in their menu. An empty rule allows all. */
export interface AccessRule {
  anyRole?: string[];
  anyMenuPath?: string[];
}

export interface ServerMenuItem {
  menuId: string;
  title: string;
  path?: string;
  icon: string;
}

export interface Grants {
  roles: string[];
  menus: ServerMenuItem[];
}

export function isAllowed({ anyRole = [], anyMenuPath = [] }: AccessRule, { roles, menus }: Grants): boolean {
  if (anyRole.length === 0 && anyMenuPath.length === 0) return true;
  return anyRole.some(role => roles.includes(role)) || anyMenuPath.some(path => isPathInMenu(path, menus));
}

/** Access to a page includes the pages below it. */
export function isPathInMenu(path: string, menus: ServerMenuItem[]): boolean {
  const wanted = normalizePath(path);
  return menus.some(menu => {
    if (typeof menu?.path !== 'string' || menu.path === '') return false;
    const granted = normalizePath(menu.path);
    return wanted === granted || wanted.startsWith(`${granted}/`);
  });
}

function normalizePath(path: string): string {
  return path.replace(/\/+$/, '').toLowerCase();
}
