import { formatMoney, formatMoneyCompact } from '@/core/format/money';

import type { TextVariant } from '../../theme/theme';
import { type AmountKind, AmountValue } from './AmountValue';

interface MoneyProps {
  amount?: number | null;
  unit?: string;
  kind?: AmountKind;
  variant?: TextVariant;
  color?: string;
  testID?: string;
}

/** An amount in Rial, short or in full, as the user has chosen. */
export function Money({ amount, unit, ...rest }: MoneyProps) {
  const full = formatMoney(amount);
  return (
    <AmountValue
      {...rest}
      compact
      value={formatMoneyCompact(amount)}
      unit={unit}
      full={unit ? `${full} ${unit}` : full}
    />
  );
}
