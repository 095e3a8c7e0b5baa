/*
 * Lays out one row of the bill summary as a plain card, whose two lines may wrap when space is
 * short; it keeps no state and doesn't respond to presses.
 */
import { StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { Badge, Card } from '@/design';
import { IconLine, Row } from '@/patterns';

import type { BolSummaryRow } from '../../requisitions/rules';

/** How many bills one seller has sent to one warehouse. */
export function SummaryTile({ card }: { card: BolSummaryRow }) {
  // A missing count is shown as zero, in Persian digits.
  return (
    <Card>
      <Row gap={3} canWrap style={styles.row}>
        <IconLine icon="account-outline" text={card.sellerName} />
        <Badge label={`${toPersianDigits(card.requisitionCount ?? 0)} بارنامه ارسالی`} tone="info" />
      </Row>
      <Row gap={3} canWrap style={styles.row}>
        <IconLine icon="map-marker-outline" text={card.warehouseCity} />
        <IconLine icon="warehouse" text={card.warehouseName} />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
});
