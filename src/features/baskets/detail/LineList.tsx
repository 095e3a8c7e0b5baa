import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { EmptyState } from '@/design';
import { DOUBLE_TAP_MS, PagedList } from '@/patterns';

import { useDeleteLine } from '../changes';
import type { useBasketLines } from '../queries';
import type { OrderLine } from '../rules';
import { LineCard } from './LineCard';

interface LineListProps {
  lines: ReturnType<typeof useBasketLines>;
  /** Scrolls with the lines. */
  header: ReactNode;
  kind: ItemKind;
  isFiltered: boolean;
  orderHeaderId: string;
  /** The seller's id. */
  ownerNetworkId: string;
  onInfo: (line: OrderLine) => void;
  /** Called if a change of a line couldn't be saved. The line's card shows the reason. */
  onFailure: () => void;
}

/**
 * False for a moment after lines have moved or disappeared: another line's plus or delete button may now be under the
 * finger. A further page at the end moves nothing.
 */
function useHasSettled(order: string): boolean {
  const [settledOrder, setSettledOrder] = useState(order);
  const hasSettled = order.startsWith(settledOrder);
  useEffect(() => {
    const timer = setTimeout(() => setSettledOrder(order), hasSettled ? 0 : DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [order, hasSettled]);
  return hasSettled;
}

export function LineList({ lines, header, kind, isFiltered, onInfo, ...card }: LineListProps) {
  const { noun, anyNoun } = ITEM_KINDS[kind];
  const deletion = useDeleteLine(card.orderHeaderId);
  const rows = lines.data?.pages.flatMap(page => page.lines) ?? [];
  const takesPresses = useHasSettled(rows.map(line => line.orderDetailId).join());

  return (
    <PagedList
      testID="basket-lines"
      scrollTopTestID="basket-scroll-top"
      read={lines}
      header={header}
      rowsOf={page => page.lines}
      keyOf={line => line.orderDetailId}
      renderRow={line => (
        <View style={!takesPresses && styles.disabled}>
          <LineCard
            line={line}
            deleteFailure={deletion.input === line.orderDetailId ? deletion.message : ''}
            canDelete={!deletion.isBusy}
            onDelete={() => void deletion.run(line.orderDetailId)}
            onInfo={() => onInfo(line)}
            {...card}
          />
        </View>
      )}
      empty={
        isFiltered ? (
          <EmptyState title={`هیچ ${anyNoun} با این فیلترها یافت نشد.`} />
        ) : (
          <EmptyState
            title={`این سبد ${anyNoun} ندارد.`}
            description={`از «انتخاب ${noun} از گالری» اضافه کنید.`}
          />
        )
      }
      heights={[140, 140]}
      failureText="دریافت اقلام این سبد با خطا مواجه شد."
      onEndReachedThreshold={0.4}
    />
  );
}

const styles = StyleSheet.create({ disabled: { pointerEvents: 'none' } });
