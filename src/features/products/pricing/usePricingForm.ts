import { useState } from 'react';

import { useUpdatePricing } from '../queries';
import type { ProductKind, ProductRow } from '../rules';
import { buildPatch, formOf, type PricingErrors, type PricingForm } from './rules';

interface PricingFormState {
  form: PricingForm;
  errors: PricingErrors;
  /** The last attempt to save would have changed nothing. */
  isUnchanged: boolean;
  isSaving: boolean;
  failure: Error | null;
  edit: <Field extends keyof PricingForm>(field: Field, value: PricingForm[Field]) => void;
  save: () => void;
}

export function usePricingForm(row: ProductRow, kind: ProductKind, onSaved: () => void): PricingFormState {
  const [form, setForm] = useState(() => formOf(row));
  const [errors, setErrors] = useState<PricingErrors>({});
  const [isUnchanged, setIsUnchanged] = useState(false);
  const { mutateAsync: update, isPending, error } = useUpdatePricing();

  return {
    form,
    errors,
    isUnchanged,
    isSaving: isPending,
    failure: error,
    edit(field, value) {
      setForm(last => ({ ...last, [field]: value }));
      setErrors(last => ({ ...last, [field]: undefined }));
      setIsUnchanged(false);
    },
    save() {
      if (isPending) return;
      const { errors: found, patch } = buildPatch(row, form, kind);
      setErrors(found);
      setIsUnchanged(!patch && Object.keys(found).length === 0);
      // What goes wrong is kept by the mutation, as `failure`.
      if (patch) update(patch).then(onSaved, () => {});
    },
  };
}
