import { formatMoney, MISSING } from '@/core/format/money';
import { arrayOf } from '@/core/server/lists';

import { shownNameOf } from './rules';
import type { AssistantProduct, PriceColumn } from '../payloads';
import { Grid } from '../tables/Grid';
import { type GridColumn, GridLine } from '../tables/GridLine';

const NAME_WIDTH = 180;
const PRICE_WIDTH = 120;
/** From thirteen digits on, a price would break in two in the usual width. */
const HUGE_PRICE = 1e12;
const HUGE_PRICE_WIDTH = 150;

function priceOf({ prices, available_qty }: AssistantProduct, { seller, own }: PriceColumn): string {
  const price = arrayOf(prices).find(entry => entry.seller === seller)?.price_rial;
  if (price == null) return MISSING;
  return formatMoney(price) + (own && available_qty != null ? ` · موجودی ${formatMoney(available_qty)}` : '');
}

interface PriceTableProps {
  items: readonly AssistantProduct[];
  columns: readonly PriceColumn[];
}

/** The same products at several sellers. */
export function PriceTable({ items, columns }: PriceTableProps) {
  const hasHugePrice = items
    .flatMap(({ prices }) => arrayOf(prices))
    .some(({ price_rial }) => Number(price_rial) >= HUGE_PRICE);
  const widths = [NAME_WIDTH, ...columns.map(() => (hasHugePrice ? HUGE_PRICE_WIDTH : PRICE_WIDTH))];
  const grid = widths.map((width): GridColumn => ({ width, align: 'flex-start' }));
  return (
    <Grid>
      <GridLine
        kind="header"
        cells={['کالا', ...columns.map(({ seller, own }) => (own ? `${seller} (شما)` : seller))]}
        columns={grid}
        numberOfLines={3}
      />
      {items.map(item => (
        <GridLine
          key={item.product_id}
          cells={[
            [shownNameOf(item), item.part_number].filter(Boolean).join('\n'),
            ...columns.map(column => priceOf(item, column)),
          ]}
          columns={grid}
          numberOfLines={3}
        />
      ))}
    </Grid>
  );
}
