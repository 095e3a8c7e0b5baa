import type { ReactNode } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import type { Read } from '@/core/server/read';
import { RowList } from '@/patterns';

import { SectionHeading } from '../../kit';
import type { RequisitionItem } from '../rules';

interface ItemListProps {
  read: Read<RequisitionItem[]>;
  /** The summary and the actions, which scroll with the items. */
  header: ReactNode;
  /** Shown below the heading of the items. */
  note?: ReactNode;
  footer?: ReactNode;
  heights: readonly number[];
  failureText: string;
  empty: ReactNode;
  renderRow: (item: RequisitionItem, index: number) => ReactNode;
}

/** The body of a requisition's detail screen. */
export function ItemList({ header, note, ...list }: ItemListProps) {
  const items = list.read.data ?? [];
  return (
    <RowList
      {...list}
      rows={items}
      keyOf={item => item.requisitionDetailId}
      hasOwnWords
      header={
        <>
          {header}
          <SectionHeading>{`اقلام (${toPersianDigits(items.length)})`}</SectionHeading>
          {note}
        </>
      }
    />
  );
}
