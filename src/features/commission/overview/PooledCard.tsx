/*
 * Draws one pooled line as a card: its headline beside the amount, then the share of the pool and
 * the sales behind it, then the line's other columns as facts. The sentences come from lineTexts,
 * where 'you' chooses the wording that addresses the user directly.
 */
import { StyleSheet, View } from 'react-native';

import type { LeafColumn } from '@/core/server/columns';
import { AppText, Card, useTheme } from '@/design';
import { Caption, FactRows } from '@/patterns';

import { LineAmount } from '../line/LineAmount';
import { headlineOf, memberSalesText, pooledPairs, poolShareText } from '../lineTexts';
import type { CommissionLine } from '../rules';

interface PooledCardProps {
  line: CommissionLine;
  /**
   * The columns that came with the list. pooledPairs makes a row from them for what the head
   * doesn't show already, so planName, for example, isn't repeated.
   */
  meta: readonly LeafColumn[];
  testID: string;
}

export function PooledCard({ line, meta, testID }: PooledCardProps) {
  const { space } = useTheme();
  return (
    <Card testID={testID}>
      <View style={[styles.head, { gap: space[2] }]}>
        <AppText variant="label" numberOfLines={2} style={styles.headline}>
          {headlineOf(line)}
        </AppText>
        <View style={styles.amount}>
          <LineAmount line={line} testID={testID} />
        </View>
      </View>
      <View>
        <Caption text={poolShareText(line, 'you')} tone="secondary" />
        <Caption text={memberSalesText(line, 'you')} />
      </View>
      <FactRows facts={pooledPairs(line, meta)} />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row' },
  headline: { flex: 1 },
  // Like on a line's card: a long amount shrinks, so that the name keeps half of the width.
  amount: { maxWidth: '48%' },
});
