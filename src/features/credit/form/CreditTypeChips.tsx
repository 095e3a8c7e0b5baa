/*
 * Offers the credit types as chips, with a placeholder while they are being read. The chosen type
 * is kept by the parent, which gets each choice through onChange.
 */
import { View } from 'react-native';

import { AppText, ChipGroup, Skeleton, useTheme } from '@/design';

import { useCreditTypes } from '../queries';
import { GUARANTEE_CHEQUE_CREDIT_TYPE } from '../rules';

interface CreditTypeChipsProps {
  /** A new credit can't be a guarantee: its cheque can only be entered in the web panel. */
  isAdding: boolean;
  value: string | null;
  onChange: (creditType: string) => void;
}

export function CreditTypeChips({ isAdding, value, onChange }: CreditTypeChipsProps) {
  const { space } = useTheme();
  const types = useCreditTypes();
  // The guarantee type is left out only when adding. When editing it stays, so that a guarantee
  // credit shows its own type as chosen.
  const options = (types.data ?? [])
    .filter(({ id }) => !isAdding || id !== GUARANTEE_CHEQUE_CREDIT_TYPE)
    .map(({ id, meaning }) => ({ value: id, label: meaning }));
  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label">نوع اعتبار</AppText>
      {types.isPending ? (
        <Skeleton height={36} />
      ) : (
        <ChipGroup
          testID="credit-form-type"
          accessibilityLabel="نوع اعتبار"
          options={options}
          value={value}
          onChange={onChange}
        />
      )}
    </View>
  );
}
