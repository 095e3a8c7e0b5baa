/*
 * Lays out the detail page of an item that has already been loaded: summary, pricing button,
 * prices, stock and sales history. The price and stock tables are computed from `row`, while the
 * warehouse and sales cards are given the `id` instead.
 */
import type { ItemKind } from '@/core/server/itemKinds';
import { useAccess } from '@/core/session/useAccess';
import { AppButton, Card } from '@/design';
import { useMoves } from '@/patterns';

import { PRICING_RULE } from '../pricing/rules';
import type { ProductRow } from '../rules';
import { InfoRows } from './InfoRows';
import { priceRows, stockRows } from './infoRowsOf';
import { SalesHistoryCard } from './SalesHistoryCard';
import { SummaryCard } from './SummaryCard';
import { WarehouseStockCard } from './WarehouseStockCard';

interface ProductDetailProps {
  row: ProductRow;
  id: string;
  kind: ItemKind;
}

/**
 * The stock cards appear only for goods. The `kind` travels with the `id` to the pricing page, so
 * that page knows which sort of item is meant.
 */
export function ProductDetail({ row, id, kind }: ProductDetailProps) {
  // The pricing button depends on a rule that differs by kind, so a user may see it for one kind
  // and not for another.
  const { can } = useAccess();
  const { push } = useMoves();
  return (
    <>
      <SummaryCard row={row} kind={kind} />
      {can(PRICING_RULE[kind]) && (
        <AppButton
          testID="btn-change-price"
          title="قیمت‌گذاری"
          onPress={() => push({ pathname: '/products/[id]/pricing', params: { id, kind } })}
        />
      )}
      <Card testID="card-prices" title="قیمت‌ها">
        <InfoRows rows={priceRows(row)} />
      </Card>
      {kind === 'goods' && (
        <>
          <Card testID="card-stock" title="موجودی">
            <InfoRows rows={stockRows(row)} />
          </Card>
          <WarehouseStockCard id={id} />
        </>
      )}
      <SalesHistoryCard id={id} kind={kind} />
    </>
  );
}
