/*
 * Lists how much of one item each warehouse holds. The card reads the allocation rows by item id,
 * and each row becomes a line with the name, the shelf places, the purchase details and the
 * quantity. An empty answer is handled by the card itself, a loading or failed one by Answer.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatMoney, MISSING, rialText } from '@/core/format/money';
import { parseWarehouseLocations, warehouseLocationText } from '@/core/format/warehouseLocations';
import { AppText, Card } from '@/design';
import { Answer, Divider, Row } from '@/patterns';

import { useWarehouseStock } from '../queries';
import type { AllocationRow } from '../rules';

export function WarehouseStockCard({ id }: { id: string }) {
  const stock = useWarehouseStock(id);
  // isSuccess is tested before data.length because data is undefined until the read succeeds. A
  // row without a warehouseId falls back to its index as key.
  return (
    <Card
      testID="card-warehouses"
      title="موجودی به تفکیک انبار"
      isEmpty={stock.isSuccess && stock.data.length === 0}
      emptyMessage="این کالا در هیچ انباری ثبت نشده است."
    >
      <Answer read={stock} heights={[96]} failureText="دریافت موجودی انبارها با خطا مواجه شد.">
        {rows =>
          rows.map((row, index) => (
            <Fragment key={row.warehouseId ?? index}>
              {index > 0 && <Divider />}
              <WarehouseRow row={row} />
            </Fragment>
          ))
        }
      </Answer>
    </Card>
  );
}

/**
 * The row is one accessible element, so a screen reader gets the name, quantity and details as a
 * single phrase. A missing quantity counts as 0 for the colour, so null, zero and negative
 * quantities all use the danger tone.
 */
function WarehouseRow({ row }: { row: AllocationRow }) {
  const name = row.warehouseName || MISSING;
  const qty = formatMoney(row.warehouseQty);
  const places = parseWarehouseLocations(row.omsbiLocation).map(warehouseLocationText);
  const details = detailsOf(row);
  return (
    <Row accessible accessibilityLabel={[name, `موجودی ${qty}`, ...details].join('، ')} gap={3}>
      <View style={styles.texts}>
        <AppText variant="label">{name}</AppText>
        {places.length > 0 && (
          <AppText variant="caption" tone="secondary">{`محل: ${places.join('، ')}`}</AppText>
        )}
        {details.length > 0 && (
          <AppText variant="caption" tone="muted">
            {details.join(' · ')}
          </AppText>
        )}
      </View>
      <AppText variant="heading3" tone={(row.warehouseQty ?? 0) > 0 ? 'primary' : 'danger'} isTabular>
        {qty}
      </AppText>
    </Row>
  );
}

/**
 * Zero is treated differently by field: nothing in transit is not worth a line, but a price of 0
 * is a real value. With inTransit 0, average 0 and last null, only the average line remains.
 */
function detailsOf({
  warehouseInTransitQty: inTransit,
  warehouseAvgPrice: average,
  warehouseLastPurchasePrice: last,
}: AllocationRow): string[] {
  return [
    inTransit ? `در راه: ${formatMoney(inTransit)}` : '',
    average != null ? `میانگین خرید: ${rialText(average)}` : '',
    last != null ? `آخرین خرید: ${rialText(last)}` : '',
  ].filter(Boolean);
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
});
