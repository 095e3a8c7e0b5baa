import { useEffect, useState } from 'react';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { EmptyState } from '@/design';
import { PagedList } from '@/patterns';

import { useDeleteLine } from '../changes';
import type { useBasketLines } from '../queries';
import type { OrderLine } from '../rules';
import { LineCard } from './LineCard';

/** After a deletion the next line's bin lies under the finger. */
const SETTLING_MS = 500;

interface LineListProps {
  lines: ReturnType<typeof useBasketLines>;
  kind: ItemKind;
  isFiltered: boolean;
  orderHeaderId: string;
  /** The seller. */
  ownerNetworkId: string;
  onInfo: (line: OrderLine) => void;
  /** A change of a line wasn't saved; its card says why. */
  onFailure: () => void;
}

export function LineList({ lines, kind, isFiltered, onInfo, ...card }: LineListProps) {
  const { noun, anyNoun } = ITEM_KINDS[kind];
  const [isSettling, setIsSettling] = useState(false);
  const deletion = useDeleteLine(card.orderHeaderId, { onDone: () => setIsSettling(true) });

  useEffect(() => {
    if (!isSettling) return undefined;
    const timer = setTimeout(() => setIsSettling(false), SETTLING_MS);
    return () => clearTimeout(timer);
  }, [isSettling]);

  return (
    <PagedList
      testID="basket-lines"
      read={lines}
      rowsOf={page => page.lines}
      keyOf={line => line.orderDetailId}
      renderRow={line => (
        <LineCard
          line={line}
          deleteFailure={deletion.input === line.orderDetailId ? deletion.message : ''}
          canDelete={!deletion.isBusy && !isSettling}
          onDelete={() => void deletion.run(line.orderDetailId)}
          onInfo={() => onInfo(line)}
          {...card}
        />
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
