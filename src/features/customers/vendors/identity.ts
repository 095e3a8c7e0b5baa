import { digitsOnly } from '@/core/format/digits';
import { textOf } from '@/core/server/records';

import type { VendorForm } from './rules';

export type IdentityField = 'nationalCode' | 'nationalId';
export type IdentityQuery = Partial<Record<IdentityField, string>>;

export interface IdentityMatch {
  ownerSourceName: string | null;
  detailCode: number | string | null;
}

/** A supplier's form, and the only lookup that it makes. */
export interface VendorDraft {
  form: VendorForm;
  lookup?: {
    query: IdentityQuery;
    isRunning: boolean;
    /** The values that the lookup has put into the form. */
    match?: IdentityMatch;
  };
}

/** Only a code in Latin digits is looked up. */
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

/** Ignores the match if the user has changed the code meanwhile. */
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

/** If the looked-up code changes, the values from the lookup are removed, unless the user has changed them. */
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
