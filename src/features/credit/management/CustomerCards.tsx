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

/** The open customer has two rows, so that the name can stay on the screen while the credits scroll. */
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

/** A header that is partly out of sight doesn't count as visible, so the body is the first visible row. */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 10 };

export function CustomerCards({ read, customers, emptyText, onOpen, onTask }: CustomerCardsProps) {
  const [openId, setOpenId] = useState<string | null>(null);
  const [isInBody, setIsInBody] = useState(false);
  const list = useRef<FlatList<CardRow>>(null);
  const isSought = useRef(false);
  const rows = rowsOf(customers, openId);
  const headerPlace = rows.findIndex(({ part }) => part === 'header');

  /** If an open customer above closes, this one moves out of sight, and the list scrolls to it. */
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
    // The list measures its rows in this frame, and can scroll in the next one.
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
      // Sticky only while needed: a sticky row reports its position as 0, and the list would render all rows above it.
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
