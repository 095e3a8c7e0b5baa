import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { arrayOf } from '@/core/server/lists';
import { AppText, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import { accountTextOf, moneyOf, textOf, withKind } from '../display';
import type { CounterpartyRole, RoleAccount } from '../records';

export function RoleAccounts({ role }: { role: CounterpartyRole }) {
  const { color, controlHeight, iconSize, space } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const accounts = arrayOf(role.accounts);
  if (accounts.length === 0) return null;

  return (
    <>
      <Pressable
        testID={`counterparty-role-${role.role}-accounts`}
        accessibilityRole="button"
        accessibilityLabel={`ریز حساب‌های ${textOf(role.roleDesc)}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.toggle, { gap: space[1], minHeight: controlHeight.md }]}
      >
        <AppText variant="label" tone="accent">
          {isOpen ? 'بستن ریز حساب‌ها' : 'ریز حساب‌ها'}
        </AppText>
        <MaterialCommunityIcons
          name={isOpen ? 'chevron-down' : 'chevron-left'}
          size={iconSize.md}
          color={color.textLink}
        />
      </Pressable>
      {isOpen && accounts.map((account, place) => <AccountLine key={place} account={account} />)}
    </>
  );
}

function AccountLine({ account }: { account: RoleAccount }) {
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

const styles = StyleSheet.create({ toggle: { flexDirection: 'row', alignItems: 'center' } });
