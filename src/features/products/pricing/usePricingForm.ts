/*
 * Keeps the state of one item's pricing form and sends its changes. The form is the row's values
 * overlaid with the typed ones, so a fresh row updates the untouched fields while edits stay. A
 * save runs the form through `buildPatch`: a patch is sent, errors are shown, and neither of them
 * raises the unchanged flag.
 */
import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';
import { showToast } from '@/design';

import { useUpdatePricing } from '../changes';
import type { ProductRow } from '../rules';
import { buildPatch, formOf, type PricingErrors, type PricingForm } from './rules';

interface PricingFormState {
  form: PricingForm;
  errors: PricingErrors;
  /** The user has pressed save without changing anything. */
  isUnchanged: boolean;
  isSaving: boolean;
  /** Why the last save failed. */
  failure: string;
  edit: <Field extends keyof PricingForm>(field: Field, value: PricingForm[Field]) => void;
  save: () => void;
}

export function usePricingForm(row: ProductRow, kind: ItemKind, onSaved: () => void): PricingFormState {
  // Only the edited fields. The others follow the server's data.
  const [typed, setTyped] = useState<Partial<PricingForm>>({});
  const [errors, setErrors] = useState<PricingErrors>({});
  const [isUnchanged, setIsUnchanged] = useState(false);
  const [isTypedSinceSave, setIsTypedSinceSave] = useState(false);
  const form = { ...formOf(row), ...typed };
  const update = useUpdatePricing(row, {
    onDone: () =>
      isTypedSinceSave ? showToast('تغییرات قبلی ثبت شد؛ تغییر تازه هنوز ثبت نشده است.', 'info') : onSaved(),
  });

  return {
    form,
    errors,
    isUnchanged,
    isSaving: update.isBusy,
    failure: update.message,
    edit(field, value) {
      setTyped(last => ({ ...last, [field]: value }));
      // Drops this field's message until the next save checks it again.
      setErrors(last => ({ ...last, [field]: undefined }));
      setIsUnchanged(false);
      setIsTypedSinceSave(true);
    },
    save() {
      // A second press during a save does nothing, so the same patch isn't sent twice.
      if (update.isBusy) return;
      update.forgetFailure();
      const { errors: found, patch } = buildPatch(row, form, kind);
      setErrors(found);
      setIsUnchanged(!patch && Object.keys(found).length === 0);
      // Reset before the request starts, so that only edits made after this press count as new.
      setIsTypedSinceSave(false);
      if (patch) void update.run(patch);
    },
  };
}
