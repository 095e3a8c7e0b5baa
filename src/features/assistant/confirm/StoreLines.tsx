/*
 * Renders one seller's title and the lines ordered from it, each with its name, part number and
 * the amounts that amountsOf joins into one text.
 */
import { StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { formatMoney, rialText } from '@/core/format/money';
import { formatQuantity } from '@/core/format/quantity';
import { arrayOf } from '@/core/server/lists';
import { AppText, Badge } from '@/design';
import { Caption, Row } from '@/patterns';

import type { PreviewLine, PreviewStore } from '../payloads';

/**
 * A null unit price gives way to a phrase saying that it is set in the panel, and a null total
 * leaves out its part. Only null and undefined count as missing, so a price of 0 is printed as an
 * amount.
 */
function amountsOf({ qty, unit_price_rial, line_total_rial }: PreviewLine): string {
  const price = unit_price_rial == null ? 'در پنل تعیین می‌شود' : rialText(unit_price_rial);
  return `${formatQuantity(qty)} عدد · ${price}${line_total_rial == null ? '' : ` · جمع ${formatMoney(line_total_rial)}`}`;
}

/** One seller's part of a purchase order. */
export function StoreLines({ store }: { store: PreviewStore }) {
  return (
    <>
      <Caption text={store.title} variant="label" tone="secondary" />
      {arrayOf(store.lines).map((line, place) => (
        <View key={place}>
          <Row>
            <AppText variant="label" numberOfLines={2} style={styles.name}>
              {line.name}
            </AppText>
            {line.price_source === 'suggested' && <Badge label="پیشنهادی" tone="info" />}
          </Row>
          <Caption text={isolateCode(line.part_number)} />
          <Caption text={amountsOf(line)} tone="secondary" />
        </View>
      ))}
    </>
  );
}

/**
 * Lets a long name shrink and wrap within its two lines, so that the badge keeps its place in the
 * row.
 */
const styles = StyleSheet.create({ name: { flexShrink: 1 } });
