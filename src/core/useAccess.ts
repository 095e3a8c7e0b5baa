/*
 * Answers what the signed-in user may do, from two cached server reads: the role list and the menu
 * list. Both reads wait for the signed-in status, and a rule is checked against their two results
 * together. Until both have succeeded, every check is refused. The choice between seller and buyer
 * doesn't wait for them: it prefers the owner type of the session's profile.
 */
import { useQuery } from '@tanstack/react-query';

import { type AccessRule, isAllowed, type ServerMenuItem } from './access';
import { api } from './api';
import { isJsonObject } from './fields';
import { useSession } from './SessionProvider';

/** The sign-in fills both entries from its answer, so a fresh session asks for neither. */
export const accessKeys = {
  roles: ['access', 'roles'] as const,
  menus: ['access', 'menus'] as const,
};

interface Access {
  /** Whether roles and menus are both known; until then nothing is allowed. */
  ready: boolean;
  isSeller: boolean;
  can(rule: AccessRule): boolean;
}

export function useAccess(): Access {
  const { status, profile } = useSession();
  const settings = { enabled: status === 'signedIn', staleTime: 600_000, retry: 2 };
  const roles = useQuery({ queryKey: accessKeys.roles, queryFn: fetchRoles, ...settings });
  const menus = useQuery({ queryKey: accessKeys.menus, queryFn: fetchMenus, ...settings });

  const ready = roles.isSuccess && menus.isSuccess;
  // Only decides `isSeller` if the profile has no owner type. Without loaded roles it is false, so
  // such a user counts as a seller until then.
  const buyerByRole = roles.data?.includes('ShoppingCart') ?? false;
  return {
    ready,
    isSeller: profile?.ownerTypeCode ? profile.ownerTypeCode !== 'buyer' : !buyerByRole,
    can: rule => ready && isAllowed(rule, { roles: roles.data, menus: menus.data }),
  };
}

async function fetchRoles({ signal }: { signal: AbortSignal }): Promise<string[]> {
  const { data } = await api.sec.post<{ roleList?: string[] } | null>('check', undefined, { signal });
  return data?.roleList ?? [];
}

async function fetchMenus({ signal }: { signal: AbortSignal }): Promise<ServerMenuItem[]> {
  const { data } = await api.user.get<unknown>('menus', { signal });
  // The list may come bare or inside an object's `data`; another shape gives no menus.
  const list = isJsonObject(data) ? data.data : data;
  return Array.isArray(list) ? list : [];
}
