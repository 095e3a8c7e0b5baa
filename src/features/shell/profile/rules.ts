import type { SessionUser } from '@/core/sessionStore';

export interface UserProfile {
  firstName?: string | null;
  lastName?: string | null;
  /** A person's. */
  nationalCode?: string | null;
  /** A company's; its presence marks the profile as one. */
  nationalId?: string | null;
  mobileNumber?: string | null;
  profileImage?: string | null;
  ownerBusinessName?: string | null;
}

/** The signed-in person as far as it is known: the server's record laid over what the sign-in told. */
export function knownUser(user: SessionUser | null, profile: UserProfile | undefined) {
  return profile ? { ...user, ...profile, mobileNumber: profile.mobileNumber || user?.mobileNumber } : user;
}
