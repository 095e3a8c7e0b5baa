/*
 * Draws one account of a role as a small tinted box with a caption, then its debit, credit and
 * balance. The balance text also carries balanceTypeDesc, joined on by withKind, whereas debit and
 * credit are bare amounts.
 */
import { View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import { accountTextOf, moneyOf, withKind } from '../display';
import type { RoleAccount } from '../records';

/**
 * An account flagged isUnclearedCheque gets a suffix after its name in the caption; otherwise
 * nothing is added.
 */
export function AccountLine({ account }: { account: RoleAccount }) {
  const { color, radius, space } = useTheme();
  return (
    <View
      style={{ gap: space[1], padding: space[2], borderRadius: radius.md, backgroundColor: color.bgCanvas }}
    >
      <AppText variant="caption" tone="secondary">
        {`${accountTextOf(account)}${account.isUnclearedCheque ? ' (چک وصول‌نشده)' : ''}`}
      </AppText>
      <FactRow label="بدهکار" value={moneyOf(account.debit)} />
      <FactRow label="بستانکار" value={moneyOf(account.credit)} />
      <FactRow label="مانده" value={withKind(moneyOf(account.balance), account.balanceTypeDesc)} />
    </View>
  );
}
