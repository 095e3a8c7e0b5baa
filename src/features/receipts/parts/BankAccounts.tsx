import { View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';

import { bankAccountLinesOf, type PaymentReceipt } from '../rules';

interface BankAccountsProps {
  label: string;
  row: PaymentReceipt;
}

export function BankAccounts({ label, row }: BankAccountsProps) {
  const { space } = useTheme();
  const lines = bankAccountLinesOf(row);
  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label" tone="muted">
        {label}
      </AppText>
      {lines.length === 0 && <AppText tone="muted">{MISSING}</AppText>}
      {lines.map((line, place) => (
        <AppText key={place} variant="label" selectable>
          {line}
        </AppText>
      ))}
    </View>
  );
}
