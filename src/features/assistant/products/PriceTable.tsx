/*
 * Lays out products as rows and sellers as columns, with a price in each cell. All texts are built
 * first, because the column widths are fitted to the header and the lines together; the grid is
 * then drawn from the same arrays.
 */
import { isolateCode } from '@/core/format/digits';
import { formatMoney, MISSING } from '@/core/format/money';
import { arrayOf } from '@/core/server/lists';

import type { AssistantProduct, PriceColumn } from '../payloads';
import { useColumnFit } from '../tables/columns';
import { Grid } from '../tables/Grid';
import { type GridColumn, GridLine } from '../tables/GridLine';
import { shownNameOf } from './rules';

function priceOf({ prices, available_qty }: AssistantProduct, { seller, own }: PriceColumn): string {
  // If a seller is listed twice, the first entry counts. A missing seller and a missing price both
  // end as `MISSING`, but a price of 0 is shown.
  const price = arrayOf(prices).find(entry => entry.seller === seller)?.price_rial;
  if (price == null) return MISSING;
  // The stock is known for the product, not per seller, so only the user's own column shows it.
  return formatMoney(price) + (own && available_qty != null ? ` · موجودی ${formatMoney(available_qty)}` : '');
}

interface PriceTableProps {
  items: readonly AssistantProduct[];
  columns: readonly PriceColumn[];
}

/** The prices of the same products at several sellers. */
export function PriceTable({ items, columns }: PriceTableProps) {
  const header = ['کالا', ...columns.map(({ seller, own }) => (own ? `${seller} (شما)` : seller))];
  // Cells must follow the order of the header: the product first, then one cell per seller column.
  const lines = items.map(item => [
    [shownNameOf(item), isolateCode(item.part_number)].filter(Boolean).join('\n'),
    ...columns.map(column => priceOf(item, column)),
  ]);
  const fit = useColumnFit([header, ...lines]);
  const grid = fit.widths.map((width): GridColumn => ({ width, align: 'flex-start' }));
  return (
    <Grid fit={fit}>
      <GridLine kind="header" cells={header} columns={grid} />
      {lines.map((cells, place) => (
        <GridLine key={items[place].product_id} cells={cells} columns={grid} />
      ))}
    </Grid>
  );
}
