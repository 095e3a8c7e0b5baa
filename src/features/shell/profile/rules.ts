import type { SessionUser } from '@/core/session/sessionStore';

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

export interface ProfileRow {
  label: string;
  value?: string | null;
  /** A number, read from left to right. */
  ltr: boolean;
}

export function profileRows(profile: UserProfile): ProfileRow[] {
  const { nationalCode, nationalId, mobileNumber } = profile;
  return [
    { label: profileNameLabel(profile), value: profileDisplayName(profile), ltr: false },
    ...(nationalCode ? [{ label: 'کد ملی', value: nationalCode, ltr: true }] : []),
    ...(nationalId ? [{ label: 'شناسه ملی', value: nationalId, ltr: true }] : []),
    { label: 'شماره موبایل', value: mobileNumber, ltr: true },
  ];
}

export function profileNameLabel({ nationalId }: UserProfile): string {
  return nationalId ? 'نام شرکت' : 'نام و نام خانوادگی';
}

export function profileDisplayName({ firstName, lastName }: UserProfile): string {
  return [firstName, lastName].filter(Boolean).join(' ');
}
