import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { Badge, Card, useTheme } from '@/design';

import { IconLine } from '../../kit';
import type { BolSummaryRow } from '../../requisitions/rules';

/** How many bills one seller has sent to one warehouse. */
export function SummaryTile({ card }: { card: BolSummaryRow }) {
  const row = [styles.row, { gap: useTheme().space[3] }];
  return (
    <Card>
      <View style={row}>
        <IconLine icon="account-outline" text={card.sellerName} />
        <Badge label={`${toPersianDigits(card.requisitionCount ?? 0)} بارنامه ارسالی`} tone="info" />
      </View>
      <View style={row}>
        <IconLine icon="map-marker-outline" text={card.warehouseCity} />
        <IconLine icon="warehouse" text={card.warehouseName} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
