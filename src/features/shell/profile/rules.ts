/*
 * Turns a user profile into the labelled rows of a card.
 */
import type { UserProfile } from '@/core/session/userProfile';

export interface ProfileRow {
  label: string;
  value?: string | null;
  /** A number, read from left to right. */
  ltr: boolean;
}

/**
 * The name and the mobile number get a row even if empty, an id only if it is filled, so there are
 * two to four rows.
 */
export function profileRows(profile: UserProfile): ProfileRow[] {
  const { nationalCode, nationalId, mobileNumber } = profile;
  return [
    { label: profileNameLabel(profile), value: profileDisplayName(profile), ltr: false },
    ...(nationalCode ? [{ label: 'کد ملی', value: nationalCode, ltr: true }] : []),
    ...(nationalId ? [{ label: 'شناسه ملی', value: nationalId, ltr: true }] : []),
    { label: 'شماره موبایل', value: mobileNumber, ltr: true },
  ];
}

/**
 * A filled nationalId marks a company.
 */
export function profileNameLabel({ nationalId }: UserProfile): string {
  return nationalId ? 'نام شرکت' : 'نام و نام خانوادگی';
}

/**
 * Empty parts drop out first, so a lone first name gets no trailing space.
 */
export function profileDisplayName({ firstName, lastName }: UserProfile): string {
  return [firstName, lastName].filter(Boolean).join(' ');
}
