import { digitsOnly } from '@/core/format/digits';
import { textOf } from '@/core/server/records';

import type { VendorForm } from './rules';

export type IdentityField = 'nationalCode' | 'nationalId';
export type IdentityQuery = Partial<Record<IdentityField, string>>;

export interface IdentityMatch {
  ownerSourceName: string | null;
  detailCode: number | string | null;
}

/** A supplier's form, with the one lookup that it may make. */
export interface VendorDraft {
  form: VendorForm;
  lookup?: {
    query: IdentityQuery;
    isRunning: boolean;
    /** What it has put into the form. */
    match?: IdentityMatch;
  };
}

/** Only Latin digits start a lookup. */
export function identityQueryOf(form: VendorForm): IdentityQuery | null {
  const nationalCode = form.nationalCode.replace(/\D/g, '');
  const nationalId = form.nationalId.replace(/\D/g, '');
  if (nationalCode.length === 10) return { nationalCode };
  return nationalId.length === 11 ? { nationalId } : null;
}

function stillAsks(form: VendorForm, query: IdentityQuery): boolean {
  const field = query.nationalCode ? 'nationalCode' : 'nationalId';
  return digitsOnly(form[field]) === query[field];
}

/** An answer for a code that has been corrected meanwhile is somebody else's. */
export function withMatch({ form, lookup }: VendorDraft, match: IdentityMatch | null): VendorDraft {
  if (!lookup || !match || !stillAsks(form, lookup.query))
    return { form, lookup: lookup && { ...lookup, isRunning: false } };
  return {
    form: {
      ...form,
      ownerSourceName: match.ownerSourceName ?? form.ownerSourceName,
      detailCode: textOf(match.detailCode) || form.detailCode,
    },
    lookup: { ...lookup, isRunning: false, match },
  };
}

/** When the looked-up code is corrected, what came with it goes; what the user has typed over it stays. */
export function withIdentity(
  { form: before, lookup }: VendorDraft,
  field: IdentityField,
  text: string,
): VendorDraft {
  const form = { ...before, [field]: text };
  if (!lookup?.match || stillAsks(form, lookup.query)) return { form, lookup };
  const { ownerSourceName, detailCode } = lookup.match;
  return {
    form: {
      ...form,
      ...(form.ownerSourceName === ownerSourceName && { ownerSourceName: '' }),
      ...(form.detailCode === textOf(detailCode) && { detailCode: '' }),
    },
    lookup: { ...lookup, match: undefined },
  };
}
