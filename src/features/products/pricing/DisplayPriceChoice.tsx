/*
 * Offers the policies for showing a price as chips, once their query has answered. Outside this
 * component "no policy" is null, while the chips use a marker value, so it's translated in both
 * directions.
 */
import type { DomainLookupItem } from '@/core/server/lookups';
import { ChipGroup, FormSection } from '@/design';
import { Answer } from '@/patterns';

import { useShowPriceOptions } from '../queries';

interface DisplayPriceChoiceProps {
  /** The id of the chosen policy. */
  value: string | null;
  /** If the item has a policy, the user can change it, but not remove it. */
  hasPolicy: boolean;
  onChange: (id: string | null) => void;
}

/**
 * The value must differ from the id of every policy, or choosing that policy would report null.
 */
const NO_POLICY = { value: '__none', label: 'تعیین نشده' };
/**
 * Looked for in the wording of a policy, so it affects only the order.
 */
const SALE_POLICY = 'سیاست فروش';

export function DisplayPriceChoice({ value, hasPolicy, onChange }: DisplayPriceChoiceProps) {
  const options = useShowPriceOptions();
  return (
    <FormSection title="نمایش قیمت">
      <Answer read={options} heights={[40]} failureText="گزینه‌های نمایش قیمت دریافت نشد." hasOwnWords>
        {policies => (
          <ChipGroup
            testID="pricing-display-price"
            accessibilityLabel="نمایش قیمت"
            options={[...salePoliciesFirst(policies), ...(hasPolicy ? [] : [NO_POLICY])]}
            value={value ?? NO_POLICY.value}
            onChange={choice => onChange(choice === NO_POLICY.value ? null : choice)}
          />
        )}
      </Answer>
    </FormSection>
  );
}

function salePoliciesFirst(policies: readonly DomainLookupItem[]) {
  const isSalePolicy = ({ meaning }: DomainLookupItem) => meaning.includes(SALE_POLICY);
  // Filtering twice keeps the given order within both groups: other A, sale B, other C, sale D
  // becomes B, D, A, C.
  return [...policies.filter(isSalePolicy), ...policies.filter(policy => !isSalePolicy(policy))].map(
    ({ id, meaning }) => ({ value: id, label: meaning }),
  );
}
