import { useQueryClient } from '@tanstack/react-query';

import { DEFAULT_TOKEN_MINUTES } from '@/core/server/api';
import { useSession } from '@/core/session/SessionProvider';
import { saveProfile } from '@/core/session/sessionStorage';
import type { SessionProfile, SessionUser } from '@/core/session/sessionStore';
import { toTokenSet } from '@/core/session/tokens';
import { accessKeys } from '@/core/session/useAccess';

import type { LoginProfile, LoginUser } from './rules';
import { checkSession } from './service';

/** Turns a successful login into a session. The promise resolves when the user is signed in. */
export function useCompleteLogin() {
  const queryClient = useQueryClient();
  const { signIn } = useSession();

  return async (user: LoginUser, chosen?: LoginProfile): Promise<void> => {
    // `signIn` shows the signed-in screens, which need the access lists.
    queryClient.setQueryData(accessKeys.roles, user.roleList ?? []);
    queryClient.setQueryData(accessKeys.menus, user.menuList ?? []);

    const minutes = user.expiresInMinutes ?? DEFAULT_TOKEN_MINUTES;
    const profile = sessionProfileOf(user, chosen);
    await signIn(toTokenSet(user.token, user.refreshToken, minutes), profile, sessionUserOf(user));
    if (!chosen) learnBusiness(profile).catch(() => {});
  };
}

/**
 * After a login without a choice of profile, completes the stored profile for the next start. The running session keeps
 * its business: the keys of all reads and changes contain it, so a new one would interrupt the user's work.
 */
async function learnBusiness(profile: SessionProfile): Promise<void> {
  const { shopId, ownerUserInfoId } = await checkSession();
  await saveProfile({ ...profile, shopId, ownerUserInfoId });
}

function sessionProfileOf(user: LoginUser, chosen?: LoginProfile): SessionProfile {
  return {
    shopId: chosen?.shopId ?? '',
    ownerUserInfoId: chosen?.ownerUserInfoId ?? '',
    title: chosen?.title ?? user.ownerTypeDesc ?? '',
    logoUrl: chosen?.logoUrl ?? null,
    ownerTypeCode: user.ownerTypeCode ?? null,
  };
}

function sessionUserOf({ userId, firstName, lastName, mobileNumber, profileImage }: LoginUser): SessionUser {
  return { userId, firstName, lastName, mobileNumber, profileImage: profileImage ?? null };
}
