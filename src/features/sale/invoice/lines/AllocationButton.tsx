/*
 * Shows how much of a line's quantity is allocated, in a warning tone while some is missing: 3 of
 * 5 warns, 5 of 5 is neutral. Missing numbers count as 0, so a line without both is neutral.
 */
import { toPersianDigits } from '@/core/format/digits';

import type { OrderLine } from '../../records';
import { TonedButton } from '../parts/TonedButton';

interface AllocationButtonProps {
  line: OrderLine;
  disabled: boolean;
  onPress: () => void;
}

export function AllocationButton({ line, disabled, onPress }: AllocationButtonProps) {
  const allocated = line.assignmentQty ?? 0;
  const qty = line.qty ?? 0;
  return (
    <TonedButton
      testID={`btn-line-allocate-${line.orderDetailId}`}
      icon="warehouse"
      text={toPersianDigits(`تخصیص ${allocated} از ${qty}`)}
      tone={allocated < qty ? 'warning' : 'neutral'}
      disabled={disabled}
      onPress={onPress}
    />
  );
}
