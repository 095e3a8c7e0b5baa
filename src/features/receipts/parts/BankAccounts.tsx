/*
 * Lists the bank accounts of a receipt under a label, each line in its own `Copyable`.
 */
import { View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { Copyable } from '@/patterns';

import { bankAccountLinesOf, type PaymentReceipt } from '../rules';

interface BankAccountsProps {
  label: string;
  row: PaymentReceipt;
}

export function BankAccounts({ label, row }: BankAccountsProps) {
  const { space } = useTheme();
  // An empty result shows a dash, so the label never stands alone. Keys are positions, so equal
  // lines do not clash.
  const lines = bankAccountLinesOf(row);
  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label" tone="muted">
        {label}
      </AppText>
      {lines.length === 0 && <AppText tone="muted">{MISSING}</AppText>}
      {lines.map((line, place) => (
        <Copyable key={place}>{line}</Copyable>
      ))}
    </View>
  );
}
