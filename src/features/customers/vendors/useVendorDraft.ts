/*
 * Holds the state of the vendor form: the shown draft, and apart from it the changes made through
 * `edit`. Typing into an identity field goes through `editIdentity`, which updates the draft at
 * once and may start a lookup whose match is merged in later.
 */
import { useState } from 'react';

import { useIdentityLookup } from '../queries';
import { type IdentityField, identityQueryOf, type VendorDraft, withIdentity, withMatch } from './identity';
import { emptyVendorForm, type OwnerSource, type VendorForm, vendorFormOf } from './rules';

/** The form of one opening of the sheet. Only the first complete code that the user types is looked up. */
export function useVendorDraft(row: OwnerSource | undefined) {
  // The initializer runs on the first render only, so a later `row` doesn't replace the form.
  const [draft, setDraft] = useState<VendorDraft>(() => ({
    form: row ? vendorFormOf(row) : emptyVendorForm(),
  }));
  const [edits, setEdits] = useState<Partial<VendorForm>>({});
  const lookUp = useIdentityLookup();

  function edit(change: Partial<VendorForm>) {
    // Updating from the last state keeps two edits made before one render.
    setEdits(last => ({ ...last, ...change }));
    setDraft(last => ({ ...last, form: { ...last.form, ...change } }));
  }

  function editIdentity(field: IdentityField, text: string) {
    setDraft(last => withIdentity(last, field, text));
    // The query is built with the new text put over `draft.form`, because the state set above
    // isn't visible in this closure yet.
    const query = !draft.lookup && identityQueryOf({ ...draft.form, [field]: text });
    if (!query) return;
    setDraft(last => ({ ...last, lookup: { query, isRunning: true } }));
    void lookUp(query).then(match => setDraft(last => withMatch(last, match)));
  }

  return { ...draft, edits, edit, editIdentity };
}
