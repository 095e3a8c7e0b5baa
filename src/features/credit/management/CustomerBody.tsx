import { StyleSheet, View } from 'react-native';

import { AppText, Money, useTheme } from '@/design';
import { RevealArea } from '@/design/components/money/RevealArea';

import { CREDIT_HELP } from './creditHelp';
import type { CreditTask } from './creditTask';
import { CustomerCredits } from './CustomerCredits';
import { FigureTiles } from './FigureTiles';
import type { CustomerCredit } from '../rules';

interface CustomerBodyProps {
  customer: CustomerCredit;
  isOpen: boolean;
  onTask: (task: CreditTask) => void;
}

export function CustomerBody({ customer, isOpen, onTask }: CustomerBodyProps) {
  const { color, component, space } = useTheme();
  return (
    <View
      testID={`credit-customer-${customer.ownerNetworkId}`}
      style={[
        styles.body,
        {
          padding: space[3],
          marginBottom: space[3],
          borderBottomStartRadius: component.cardRadius,
          borderBottomEndRadius: component.cardRadius,
          borderColor: color.borderSubtle,
          backgroundColor: color.bgSurface,
        },
      ]}
    >
      {isOpen ? (
        <RevealArea style={{ gap: space[3] }}>
          <FigureTiles customer={customer} />
          <CustomerCredits customer={customer} onTask={onTask} />
        </RevealArea>
      ) : (
        <ClosedFigures customer={customer} />
      )}
    </View>
  );
}

function ClosedFigures({ customer }: { customer: CustomerCredit }) {
  const { color, space } = useTheme();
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

const styles = StyleSheet.create({
  body: { borderWidth: 1, borderTopWidth: 0 },
  figures: { flexDirection: 'row' },
  figure: { flex: 1 },
});
