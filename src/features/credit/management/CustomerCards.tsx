import { useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';

import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { RowList } from '@/patterns';

import type { CustomerCredit } from '../rules';
import type { CreditTask } from './creditTask';
import { CustomerBody } from './CustomerBody';
import { CustomerHeader } from './CustomerHeader';

interface CustomerCardsProps {
  read: Read<unknown>;
  customers: readonly CustomerCredit[];
  emptyText: string;
  onOpen: (customer: CustomerCredit) => void;
  onTask: (task: CreditTask) => void;
}

interface CardRow {
  customer: CustomerCredit;
  part: 'closed' | 'header' | 'body';
}

/** One customer is open at a time: in two rows, so that the name stays in sight while the credits scroll. */
function rowsOf(customers: readonly CustomerCredit[], openId: string | null): CardRow[] {
  return customers.flatMap((customer): CardRow[] =>
    customer.ownerNetworkId === openId
      ? [
          { customer, part: 'header' },
          { customer, part: 'body' },
        ]
      : [{ customer, part: 'closed' }],
  );
}

/** By this, a header that begins to leave the screen counts as gone, and the body as the topmost row. */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 10 };

export function CustomerCards({ read, customers, emptyText, onOpen, onTask }: CustomerCardsProps) {
  const [openId, setOpenId] = useState<string | null>(null);
  const [isInBody, setIsInBody] = useState(false);
  const list = useRef<FlatList<CardRow>>(null);
  const isSought = useRef(false);
  const rows = rowsOf(customers, openId);
  const headerPlace = rows.findIndex(({ part }) => part === 'header');

  /** A body that folds above the pressed customer takes it out of sight. */
  function toggle(customer: CustomerCredit, place: number) {
    const { ownerNetworkId } = customer;
    isSought.current = headerPlace >= 0 && headerPlace < place;
    setIsInBody(false);
    if (ownerNetworkId === openId) return setOpenId(null);
    setOpenId(ownerNetworkId);
    onOpen(customer);
  }

  function showIfSought() {
    if (!isSought.current) return;
    isSought.current = false;
    // The list learns the new places in this same frame.
    requestAnimationFrame(() => list.current?.scrollToIndex({ index: headerPlace, animated: false }));
  }

  function renderRow({ customer, part }: CardRow, place: number) {
    const isOpen = part !== 'closed';
    return (
      <>
        {part !== 'body' && (
          <CustomerHeader customer={customer} isOpen={isOpen} onToggle={() => toggle(customer, place)} />
        )}
        {part !== 'header' && (
          <View onLayout={isOpen ? showIfSought : undefined}>
            <CustomerBody customer={customer} isOpen={isOpen} onTask={onTask} />
          </View>
        )}
      </>
    );
  }

  return (
    <RowList
      listRef={list}
      testID="credits-list"
      read={read}
      rows={rows}
      keyOf={({ customer, part }) => `${customer.ownerNetworkId} ${part}`}
      renderRow={renderRow}
      // Only while it's needed: a sticky row reports its place as 0, and the list would mount whatever lies before it.
      stickyHeaderIndices={isInBody ? [headerPlace] : []}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={({ viewableItems }) => setIsInBody(viewableItems[0]?.item.part === 'body')}
      ItemSeparatorComponent={null}
      heights={[90, 90]}
      failureText="دریافت فهرست اعتبارات انجام نشد."
      empty={<EmptyState title={emptyText} icon="credit-card-outline" />}
    />
  );
}
