/*
 * Adds a toggle under a role that opens and closes the list of its accounts. The open state lives
 * here, so each role opens independently of the others and starts closed.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { arrayOf } from '@/core/server/lists';
import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { textOf } from '../display';
import type { CounterpartyRole } from '../records';
import { AccountLine } from './AccountLine';

export function RoleAccounts({ role }: { role: CounterpartyRole }) {
  const { color, controlHeight, iconSize, space } = useTheme();
  // This hook has to stay above the early return, because React needs the same hooks in the same
  // order on every render.
  const [isOpen, setIsOpen] = useState(false);
  const accounts = arrayOf(role.accounts);
  // arrayOf comes first so that the length can be read here. A role without accounts gets no
  // toggle at all, rather than one that opens onto nothing.
  if (accounts.length === 0) return null;

  // The lines are keyed by their place in the list. That works while AccountLine keeps no state of
  // its own; if it gains some, a reordered list would need a key taken from the account.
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
        <Icon name={isOpen ? 'chevron-down' : 'chevron-left'} size={iconSize.md} color={color.textLink} />
      </Pressable>
      {isOpen && accounts.map((account, place) => <AccountLine key={place} account={account} />)}
    </>
  );
}

const styles = StyleSheet.create({ toggle: { flexDirection: 'row', alignItems: 'center' } });
