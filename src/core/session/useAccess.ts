import { useQuery } from '@tanstack/react-query';

import { api } from '../server/api';
import { isJsonObject } from '../server/fields';
import { arrayOf } from '../server/lists';
import { lasting } from '../server/queryClient';
import { allOf, type Read } from '../server/read';
import { type AccessRule, type Grants, isAllowed, type ServerMenuItem } from './access';
import { useSession } from './SessionProvider';

/** The sign-in puts both answers into the cache, so a new session requests neither. */
export const accessKeys = {
  roles: ['access', 'roles'] as const,
  menus: ['access', 'menus'] as const,
};

const ASK_AGAIN_MS = 5_000;

interface Access {
  /** Whether roles and menus are both loaded. Until then, nothing is allowed. A failed renewal doesn't change this. */
  ready: boolean;
  isSeller: boolean;
  can(rule: AccessRule): boolean;
  /** For a screen that waits for `ready`: the error, and `refetch` to try again. */
  grants: Read<Grants>;
}

export function useAccess(): Access {
  const { status, profile } = useSession();
  const settings = {
    enabled: status === 'signedIn',
    ...lasting(600_000),
    retry: 2,
    refetchOnWindowFocus: true,
    refetchInterval: untilKnown,
  };
  const roles = useQuery({ queryKey: accessKeys.roles, queryFn: fetchRoles, ...settings });
  const menus = useQuery({ queryKey: accessKeys.menus, queryFn: fetchMenus, ...settings });

  const grants = allOf<Grants>({ roles, menus });
  const buyerByRole = roles.data?.includes('ShoppingCart') ?? false;
  return {
    ready: grants.data !== undefined,
    isSeller: profile?.ownerTypeCode ? profile.ownerTypeCode !== 'buyer' : !buyerByRole,
    can: rule => grants.data !== undefined && isAllowed(rule, grants.data),
    grants,
  };
}

/** Without the user's rights the app is empty, so it repeats the request until the server answers. */
function untilKnown({ state }: { state: { data: unknown } }): number | false {
  return state.data === undefined && ASK_AGAIN_MS;
}

async function fetchRoles({ signal }: { signal: AbortSignal }): Promise<string[]> {
  const { data } = await api.sec.post<{ roleList?: string[] } | null>('check', undefined, { signal });
  return arrayOf(data?.roleList);
}

async function fetchMenus({ signal }: { signal: AbortSignal }): Promise<ServerMenuItem[]> {
  const { data } = await api.user.get<unknown>('menus', { signal });
  return arrayOf(isJsonObject(data) ? data.data : data);
}
