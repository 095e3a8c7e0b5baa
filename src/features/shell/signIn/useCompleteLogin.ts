import { useQueryClient } from '@tanstack/react-query';

import { DEFAULT_TOKEN_MINUTES } from '@/core/server/api';
import { useSession } from '@/core/session/SessionProvider';
import { saveProfile } from '@/core/session/sessionStorage';
import {
  sessionGeneration,
  type SessionProfile,
  sessionStore,
  type SessionUser,
} from '@/core/session/sessionStore';
import { toTokenSet } from '@/core/session/tokens';
import { accessKeys } from '@/core/session/useAccess';

import type { LoginProfile, LoginUser } from './rules';
import { checkSession } from './service';

/** Turns a successful login into a session; done once the user is signed in. */
export function useCompleteLogin() {
  const queryClient = useQueryClient();
  const { signIn } = useSession();

  return async (user: LoginUser, chosen?: LoginProfile): Promise<void> => {
    // The signed-in screens appear with `signIn`, and must find the access lists in place.
    queryClient.setQueryData(accessKeys.roles, user.roleList ?? []);
    queryClient.setQueryData(accessKeys.menus, user.menuList ?? []);

    const minutes = user.expiresInMinutes ?? DEFAULT_TOKEN_MINUTES;
    const profile = sessionProfileOf(user, chosen);
    await signIn(toTokenSet(user.token, user.refreshToken, minutes), profile, sessionUserOf(user));
    if (!chosen) learnBusiness(profile).catch(() => {});
  };
}

/** Completes the profile of a login that chose none, unless the user has signed out or in again since. */
async function learnBusiness(profile: SessionProfile): Promise<void> {
  const generation = sessionGeneration.get();
  const isCurrent = () => sessionGeneration.get() === generation;

  const { shopId, ownerUserInfoId } = await checkSession();
  if (!isCurrent()) return;
  const completed = { ...profile, shopId, ownerUserInfoId };
  await saveProfile(completed);
  if (isCurrent()) sessionStore.set({ profile: completed });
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
