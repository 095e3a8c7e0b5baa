/*
 * Shows the remaining and the active credit of a closed customer side by side. The name of each
 * figure is used as the key, in the test id and to find the title in CREDIT_HELP.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Money, useTheme } from '@/design';

import type { CustomerCredit } from '../rules';
import { CREDIT_HELP } from './creditHelp';

export function ClosedFigures({ customer }: { customer: CustomerCredit }) {
  const { color, space } = useTheme();
  // Because of "as const" the names stay literal types, so a name without an entry in CREDIT_HELP
  // can be caught by the type check.
  const figures = [
    { name: 'remaining', amount: customer.remainingActiveCredit, tint: color.textLink },
    { name: 'active', amount: customer.activeCredit, tint: color.textPrimary },
  ] as const;
  return (
    <View style={[styles.figures, { gap: space[3] }]}>
      {figures.map(({ name, amount, tint }) => (
        <View key={name} style={styles.figure}>
          <AppText variant="caption" tone="muted">
            {CREDIT_HELP[name].title}
          </AppText>
          <Money
            amount={amount}
            variant="heading5"
            color={tint}
            testID={`credit-figure-${customer.ownerNetworkId}-${name}`}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ figures: { flexDirection: 'row' }, figure: { flex: 1 } });
