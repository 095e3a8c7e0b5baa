import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';

import { balanceTone, rialOf, textOf } from '../display';
import type { Balance } from '../records';

interface BalanceFigureProps {
  of: Balance;
  isLarge?: boolean;
  /** Puts the badge below the amount, to leave room for a title beside it. */
  isStacked?: boolean;
  testID?: string;
}

/** A balance, with a badge that tells who owes it. */
export function BalanceFigure({ of, isLarge = false, isStacked = false, testID }: BalanceFigureProps) {
  const { space } = useTheme();
  return (
    <View style={[isStacked ? styles.stack : styles.row, { columnGap: space[2] }]}>
      <AppText testID={testID} variant={isLarge ? 'heading3' : 'label'}>
        {rialOf(of.balance, of.balanceVal)}
      </AppText>
      {!!of.balanceTypeDesc && (
        <View>
          <Badge label={textOf(of.balanceTypeDesc)} tone={balanceTone(of.balanceType)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  stack: { alignItems: 'flex-end' },
});
