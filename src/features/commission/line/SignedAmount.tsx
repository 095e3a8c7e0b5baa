/*
 * Formats an amount and marks a negative one in the danger tone; a missing amount keeps the
 * primary tone.
 */
import { formatMoney } from '@/core/format/money';
import { AppText } from '@/design';

export function SignedAmount({ value }: { value: number | null | undefined }) {
  return (
    <AppText variant="label" tone={(value ?? 0) < 0 ? 'danger' : 'primary'}>
      {formatMoney(value)}
    </AppText>
  );
}
