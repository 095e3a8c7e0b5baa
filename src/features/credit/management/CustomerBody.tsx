/*
 * Draws the lower part of a customer's card. A closed customer shows two figures, an open one all
 * its tiles and its credits, and onTask goes straight through to the credits.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { RevealArea } from '@/patterns';

import type { CustomerCredit } from '../rules';
import { ClosedFigures } from './ClosedFigures';
import type { CreditTask } from './creditTask';
import { CustomerCredits } from './CustomerCredits';
import { FigureTiles } from './FigureTiles';

interface CustomerBodyProps {
  customer: CustomerCredit;
  isOpen: boolean;
  onTask: (task: CreditTask) => void;
}

/**
 * CustomerCredits is mounted only while the customer is open, so a closed card does none of its
 * work.
 */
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

/**
 * There is no top border, and only the bottom corners are rounded, because the customer's header
 * sits directly above and the two have to look like one card.
 */
const styles = StyleSheet.create({ body: { borderWidth: 1, borderTopWidth: 0 } });
