/*
 * Shows the customers with their credits and lets the user search, filter, sort and open the
 * sheets for a credit. The read customers are first replaced by their snapshots from the time of
 * opening, then sorted and filtered, and in the end exchanged for the fresh ones. So the old
 * figures decide the place of an opened customer, but the new ones are shown.
 */
import { useState } from 'react';

import { FilterButton, Screen, SearchField, SortDropdown } from '@/design';
import { FilterSlot, Row, SheetSlot } from '@/patterns';

import { CreditFormSheet } from '../form/CreditFormSheet';
import { useCreditCustomers } from '../queries';
import {
  type CreditSort,
  type CustomerCredit,
  filterCustomers,
  sortCustomers,
  type StatusFilter,
} from '../rules';
import { CreditConfirmSheet } from './CreditConfirmSheet';
import type { CreditTask } from './creditTask';
import { CustomerCards } from './CustomerCards';
import { StatusFilterSheet } from './StatusFilterSheet';

const SORTS: readonly { value: CreditSort; label: string }[] = [
  { value: 'balance', label: 'بیشترین مانده' },
  { value: 'name', label: 'نام' },
];

/**
 * Compares ids, because a new read can bring new objects for the same customers.
 */
function sameIn(customers: readonly CustomerCredit[], { ownerNetworkId }: CustomerCredit) {
  return customers.find(customer => customer.ownerNetworkId === ownerNetworkId);
}

export function CreditManagement() {
  const [search, setSearch] = useState('');
  const [status, setStatus] = useState<StatusFilter>('all');
  const [sort, setSort] = useState<CreditSort>('balance');
  const [isFiltering, setIsFiltering] = useState(false);
  // One state serves both sheets, so a form and a confirmation can't be open together.
  const [task, setTask] = useState<CreditTask | null>(null);
  /** The opened customers, as they were then. This decides their places: a new credit could move one out of sight. */
  const [opened, setOpened] = useState<readonly CustomerCredit[]>([]);
  const customers = useCreditCustomers();

  const { data = [] } = customers;
  const placed = data.map(customer => sameIn(opened, customer) ?? customer);
  // Sorted first, so that a keystroke only repeats the filtering.
  const sorted = sortCustomers(placed, sort);
  // This can still hold snapshots. They are exchanged for the fresh customers where the cards get
  // them, which has to stay after sorting and filtering, or the places would change.
  const shown = filterCustomers(sorted, status, search);
  const endTask = () => setTask(null);

  function keepPlace(customer: CustomerCredit) {
    // The first snapshot is kept. Replacing it when the customer is opened again could move the
    // card under the user's finger.
    if (!sameIn(opened, customer)) setOpened([...opened, customer]);
  }

  function applyStatus(next: StatusFilter) {
    setStatus(next);
    // A new filter has to judge the current figures, so the snapshots are dropped. With them, a
    // customer whose credit has just become active would still be filtered by its old state.
    setOpened([]);
  }

  function applySort(next: CreditSort) {
    setSort(next);
    // The new order is likewise worked out from the current figures. Typing in the search field
    // keeps the snapshots.
    setOpened([]);
  }

  return (
    <Screen testID="screen-credits" insetTop={false} scroll={false}>
      <SearchField
        testID="input-credits-search"
        placeholder="جستجوی نام یا کد مشتری"
        accessibilityLabel="جستجوی مشتری"
        value={search}
        onChangeText={setSearch}
      />
      <Row>
        <FilterButton
          testID="btn-credits-filter"
          count={status === 'all' ? 0 : 1}
          onPress={() => setIsFiltering(true)}
        />
        <SortDropdown testID="credits-sort" options={SORTS} value={sort} onChange={applySort} />
      </Row>
      <CustomerCards
        read={customers}
        customers={shown.map(customer => (opened.includes(customer) && sameIn(data, customer)) || customer)}
        emptyText={
          search || status !== 'all' ? 'مشتری‌ای با این فیلتر پیدا نشد.' : 'هنوز اعتباری تعریف نشده است'
        }
        onOpen={keepPlace}
        onTask={setTask}
      />
      <FilterSlot
        isOpen={isFiltering}
        value={status}
        onApply={applyStatus}
        onClose={() => setIsFiltering(false)}
      >
        {sheet => <StatusFilterSheet {...sheet} />}
      </FilterSlot>
      <SheetSlot sheet={task}>
        {(open, visible) =>
          open.kind === 'form' ? (
            <CreditFormSheet
              visible={visible}
              customer={open.customer}
              record={open.record}
              onClose={endTask}
            />
          ) : (
            <CreditConfirmSheet visible={visible} kind={open.kind} record={open.record} onClose={endTask} />
          )
        }
      </SheetSlot>
    </Screen>
  );
}
