/*
 * Draws the loaded sales history of one item: tiles with figures, a price trend and the last
 * sales. It reads nothing itself; the caller passes the finished answer, and the history rules
 * turn it into texts.
 */
import { StyleSheet, View } from 'react-native';

import type { ItemSale, ItemSalesAnalytics } from '@/core/server/itemSales';
import { AppText, EmptyState, StatTiles } from '@/design';
import { PriceTrend, Row } from '@/patterns';

import { historyTiles, saleTexts } from './rules';

export function ItemHistory({ history }: { history: ItemSalesAnalytics }) {
  // The trend is drawn from two points on, as a single price shows no course. The empty state
  // depends on lastSales alone, so it can appear below filled tiles.
  const { priceTrend, lastSales } = history;
  return (
    <>
      <StatTiles tiles={historyTiles(history)} />
      {priceTrend.length > 1 && (
        <View>
          <PriceTrend points={priceTrend} testID="chart-item-price-trend" />
        </View>
      )}
      <AppText variant="heading5">آخرین فروش‌ها</AppText>
      {lastSales.map((sale, place) => (
        <SaleRow key={place} sale={sale} />
      ))}
      {lastSales.length === 0 && (
        <EmptyState testID="item-history-empty" title="فروشی برای این مورد ثبت نشده است." />
      )}
    </>
  );
}

/**
 * Shows one sale with the buyer and circumstances on one side and the price and terms on the
 * other. It holds no state, so the list can use the index as its key.
 */
function SaleRow({ sale }: { sale: ItemSale }) {
  const { buyer, circumstances, price, terms } = saleTexts(sale);
  return (
    <Row gap={3} style={styles.row}>
      <View style={styles.start}>
        <AppText variant="label" numberOfLines={1}>
          {buyer}
        </AppText>
        <AppText variant="caption" tone="muted">
          {circumstances}
        </AppText>
      </View>
      <View style={styles.end}>
        <AppText variant="label">{price}</AppText>
        <AppText variant="caption" tone="muted">
          {terms}
        </AppText>
      </View>
    </Row>
  );
}

/**
 * The start column takes the width that the end column leaves, so a long buyer name is cut to one
 * line and the price keeps its room.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start' },
  start: { flex: 1 },
  end: { alignItems: 'flex-end' },
});
