import { type ReactNode, useState } from 'react';

import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { FilterSlot, RowList } from '@/patterns';

import { ChoiceFilterSheet, NarrowingBar, useNarrowing } from '../../kit';
import { distinctValues } from '../../matching';
import { FILTER_FIELDS, filterRequisitions, NO_FILTERS } from '../filters';
import type { RequisitionRow } from '../rules';

interface RequisitionListProps {
  read: Read<RequisitionRow[]>;
  placeholder?: string;
  /** Shown above the first card. */
  header?: ReactNode;
  /** The height of a card's placeholder. */
  height?: number;
  failureText: string;
  /** Shown if the server has no rows at all. */
  emptyText: string;
  renderRow: (row: RequisitionRow) => ReactNode;
  /** The list's name in its test ids. */
  name: string;
  /** When it changes, the list starts at the top again; search and filters stay. */
  testID: string;
}

/** The requisitions of one stage, searched and filtered on the device. */
export function RequisitionList(props: RequisitionListProps) {
  const {
    read,
    placeholder = 'شماره درخواست، مشتری یا موبایل',
    height = 176,
    emptyText,
    name,
    ...list
  } = props;
  const narrowing = useNarrowing(NO_FILTERS);
  const [isFiltering, setIsFiltering] = useState(false);
  const rows = read.data ?? [];
  const shown = filterRequisitions(rows, narrowing.text, narrowing.filters);
  const fields = FILTER_FIELDS.map(filter => ({
    ...filter,
    choices: distinctValues(rows, row => row[filter.field]),
  }));

  return (
    <>
      <NarrowingBar
        narrowing={narrowing}
        noun="درخواست"
        placeholder={placeholder}
        shownCount={shown.length}
        loadedCount={read.data?.length}
        isLoading={read.isFetching && !read.data}
        onOpenFilters={() => setIsFiltering(true)}
        name={name}
      />
      <RowList
        key={list.testID}
        {...list}
        read={read}
        rows={shown}
        keyOf={row => row.requisitionHeaderId}
        heights={[height, height, height]}
        errorTestID={`${name}-error`}
        empty={
          <EmptyState
            title={rows.length > 0 ? 'درخواستی با این جست‌وجو و فیلترها پیدا نشد.' : emptyText}
            testID={`${name}-empty`}
          />
        }
      />
      <FilterSlot
        isOpen={isFiltering}
        value={narrowing.filters}
        onApply={narrowing.setFilters}
        onClose={() => setIsFiltering(false)}
      >
        {sheet => (
          <ChoiceFilterSheet
            {...sheet}
            fields={fields.filter(({ choices }) => choices.length > 0)}
            none={NO_FILTERS}
            testID="sheet-requisition-filters"
            fieldTestID="filter"
            buttonTestID="btn-filters"
          />
        )}
      </FilterSlot>
    </>
  );
}
