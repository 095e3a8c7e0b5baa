/*
 * Draws one row of the stock report as a card: the item on top, three tiles for its stock, and the
 * incoming and outgoing sums below. The quantities are formatted in the same way for the eye and
 * for the spoken label, which gathers the whole card in one text. Missing names and codes get a
 * placeholder in both.
 */
import { StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { formatQuantity } from '@/core/format/quantity';
import { AppText, GradientFill, useTheme } from '@/design';
import { Caption, Divider, Row, ServerThumbnail } from '@/patterns';

import { joined } from '../texts';
import { Quantity } from '../widgets/Quantity';
import { SpokenCard } from '../widgets/SpokenCard';
import { type InventoryRow, QUANTITY_FIELD_OPTIONS, QUANTITY_LABELS, type QuantityField } from './rules';
import { StockTile } from './StockTile';

export function InventoryRowCard({ row }: { row: InventoryRow }) {
  const { color, radius, space } = useTheme();
  // `||` also replaces an empty text, which `??` would let through.
  const name = row.baseItemName || MISSING;
  // This plain code is for the spoken label; the visible one goes through `isolateCode`.
  const code = row.partNumber || MISSING;
  // Built from the filter options, so a column added there is spoken as well, without a change
  // here.
  const spokenFigures = QUANTITY_FIELD_OPTIONS.map(
    ({ value, label }) => `${label} ${formatQuantity(row[value])}`,
  );
  // Ties label, text and test id to one field, so a tile can't show the label of another column.
  const figure = (field: QuantityField) => ({
    label: QUANTITY_LABELS[field],
    text: formatQuantity(row[field]),
    testID: `inventory-${field}`,
  });

  // The gradient comes before the quantities so that it is drawn behind them.
  return (
    <SpokenCard
      label={joined('، ', name, `کد ${code}`, row.sourceName, ...spokenFigures)}
      testID={`inventory-row-${row.rowKey}`}
    >
      <Row gap={3}>
        <ServerThumbnail path={row.coverImagePath} size={56} />
        <View style={styles.names}>
          <AppText variant="label">{name}</AppText>
          <Caption text={row.sourceName} tone="secondary" numberOfLines={1} />
        </View>
        <AppText variant="caption" tone="secondary" numberOfLines={1} style={styles.code}>
          {isolateCode(row.partNumber) || MISSING}
        </AppText>
      </Row>
      <View style={[styles.row, { gap: space[2] }]}>
        <StockTile {...figure('invQty')} icon="cube-outline" tone="accent" />
        <StockTile {...figure('onHandOty')} icon="cart-outline" tone="info" />
        <StockTile {...figure('blockQty')} icon="tag-outline" tone="warning" />
      </View>
      <View style={[styles.flow, { gap: space[3], padding: space[2], borderRadius: radius.lg }]}>
        <GradientFill
          horizontal
          fromEnd
          stops={[
            { offset: 0, color: color.statusSuccessBg },
            { offset: 0.5, color: color.bgSurface },
            { offset: 1, color: color.statusDangerBg },
          ]}
        />
        <Quantity {...figure('sumInQty')} icon="arrow-down" tone="success" />
        <Divider isUpright />
        <Quantity {...figure('sumOutQty')} icon="arrow-up" tone="danger" />
      </View>
    </SpokenCard>
  );
}

/**
 * The name takes the free width, while the cap on `code` keeps a long part number from squeezing
 * it out. `overflow` clips the gradient to the rounded corners of `flow`.
 */
const styles = StyleSheet.create({
  names: { flex: 1 },
  code: { maxWidth: '35%' },
  row: { flexDirection: 'row' },
  flow: { flexDirection: 'row', overflow: 'hidden' },
});
