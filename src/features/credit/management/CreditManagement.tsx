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

export function CreditManagement() {
  const [search, setSearch] = useState('');
  const [status, setStatus] = useState<StatusFilter>('all');
  const [sort, setSort] = useState<CreditSort>('balance');
  const [isFiltering, setIsFiltering] = useState(false);
  const [task, setTask] = useState<CreditTask | null>(null);
  /** The customer's data at the opening. It decides his place in the list: a new credit could move him out of sight. */
  const [lastOpened, setLastOpened] = useState<CustomerCredit | null>(null);
  const customers = useCreditCustomers();

  const { data = [] } = customers;
  const latest = data.find(({ ownerNetworkId }) => ownerNetworkId === lastOpened?.ownerNetworkId);
  const placed = data.map(customer => (customer === latest && lastOpened ? lastOpened : customer));
  // Sorted first, so that a keystroke only repeats the filtering.
  const sorted = sortCustomers(placed, sort);
  const shown = filterCustomers(sorted, status, search);
  const endTask = () => setTask(null);

  function applyStatus(next: StatusFilter) {
    setStatus(next);
    setLastOpened(null);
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
        <SortDropdown testID="credits-sort" options={SORTS} value={sort} onChange={setSort} />
      </Row>
      <CustomerCards
        read={customers}
        customers={shown.map(customer => (customer === lastOpened && latest) || customer)}
        emptyText={
          search || status !== 'all' ? 'مشتری‌ای با این فیلتر پیدا نشد.' : 'هنوز اعتباری تعریف نشده است'
        }
        onOpen={setLastOpened}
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
