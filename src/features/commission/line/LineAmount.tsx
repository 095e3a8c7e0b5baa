/*
 * Shows the amount of a line in its head, or an error badge in its place if the line's calculation
 * failed.
 */
import { View } from 'react-native';

import { Badge, Money, useTheme } from '@/design';

import type { CommissionLine } from '../rules';

interface LineAmountProps {
  line: CommissionLine;
  /** A locked line shows its payable amount, after the adjustments. */
  locked?: boolean;
  /** The card's test id. */
  testID: string;
}

export function LineAmount({ line, locked = false, testID }: LineAmountProps) {
  const { color } = useTheme();
  // The error comes before the lock: a locked line with an error shows no amount either. The test
  // id ends in "-error" or "-amount" accordingly.
  return (
    <View testID={`${testID}-${line.error ? 'error' : 'amount'}`}>
      {line.error ? (
        <Badge label="خطا" tone="danger" />
      ) : (
        <Money
          amount={locked ? line.payable : line.commission}
          unit="ریال"
          kind="review"
          variant="heading5"
          color={color.textLink}
        />
      )}
    </View>
  );
}
