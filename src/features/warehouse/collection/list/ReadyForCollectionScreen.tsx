/*
 * Lists the requisitions that wait for collection and lets the user open, print, accept or return
 * them. A press on a card opens the requisition, or toggles its mark while selecting. The card's
 * menu first sets `actionsRow`; choosing accept or return there sets `action`, which hands the row
 * to the collection sheets. Printing works for one row from the menu and for several from the
 * selection bar.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { backToMore, useMoves } from '@/patterns';

import { type ActionGroup, SelectButton, SelectionBar, WarehouseScreen } from '../../kit';
import { usePrintRequisitions } from '../../requisitions/prints';
import { useCollectionList } from '../../requisitions/queries';
import type { RequisitionRow } from '../../requisitions/rules';
import { collectionGroupKey } from '../../requisitions/selection';
import { useSelection } from '../../requisitions/useSelection';
import { CollectionLegend } from '../../requisitions/widgets/CollectionLegend';
import { RequisitionActionSheet } from '../../requisitions/widgets/RequisitionActionSheet';
import { RequisitionCard } from '../../requisitions/widgets/RequisitionCard';
import { RequisitionList } from '../../requisitions/widgets/RequisitionList';
import { type CollectionAction, CollectionSheets } from '../CollectionSheets';

export function ReadyForCollectionScreen() {
  const { push } = useMoves();
  const list = useCollectionList();
  // Empty while the list loads or has failed, so the subtitle and the select button are then left
  // out, just as for a list without rows.
  const rows = list.data ?? [];
  // One printer state serves both the menu and the selection bar, so a print started from the menu
  // also makes the bar show that it is busy.
  const print = usePrintRequisitions('inv_requisition');
  // The row whose menu is open. It is separate from `action` because the menu closes at the moment
  // when the next sheet has to open.
  const [actionsRow, setActionsRow] = useState<RequisitionRow | null>(null);
  const [action, setAction] = useState<CollectionAction | null>(null);
  const [isSelecting, setIsSelecting] = useState(false);
  // Rows are compared by `collectionGroupKey`; the refusal text tells the user that only
  // requisitions with the same source and destination go together.
  const selection = useSelection({
    isSelecting,
    rows,
    groupKeyOf: collectionGroupKey,
    refusalText: 'فقط درخواست‌های هم‌مبدا و هم‌مقصد با هم انتخاب می‌شوند.',
  });

  // Used by a press on a card outside selection and by the menu's entry for viewing the items.
  const open = (row: RequisitionRow) => push(`/warehouse/ready-for-collection/${row.requisitionHeaderId}`);

  // Each handler keeps the `row` it was built with. So clearing `actionsRow` when the menu closes
  // doesn't take the row away from the action that runs next.
  const groupsOf = (row: RequisitionRow): ActionGroup[] => [
    {
      title: 'خروجی',
      actions: [
        {
          key: 'print',
          label: 'چاپ',
          icon: 'printer-outline',
          onPress: () => void print.run([row.requisitionHeaderId]),
        },
      ],
    },
    {
      title: 'عملیات',
      actions: [
        {
          key: 'accept',
          label: 'تائید جمع‌آوری',
          icon: 'check-decagram-outline',
          // Only opens the question; nothing is accepted until the user goes on in
          // `CollectionSheets`.
          onPress: () => setAction({ kind: 'accept', row }),
        },
        {
          key: 'return',
          label: 'برگشت از جمع‌آوری',
          icon: 'undo-variant',
          danger: true,
          onPress: () => setAction({ kind: 'return', row }),
        },
      ],
    },
  ];

  // The selection bar depends on `isSelecting` alone. If the list becomes empty while the user
  // selects, the select button disappears, but the bar's cancel can still end the selection. The
  // collection sheets get no `onDone` here, because the user stays on the list.
  return (
    <WarehouseScreen
      title="کالاهای آماده جمع‌آوری"
      subtitle={rows.length > 0 ? `${toPersianDigits(rows.length)} درخواست در انتظار جمع‌آوری` : null}
      onBack={backToMore}
      action={
        rows.length > 0 && (
          <SelectButton isSelecting={isSelecting} onChange={setIsSelecting} testID="btn-collection-select" />
        )
      }
      testID="screen-ready-for-collection"
      headerTestID="collection-header"
    >
      <RequisitionList
        read={list}
        header={<CollectionLegend />}
        failureText="دریافت فهرست کالاهای آماده جمع‌آوری با خطا مواجه شد."
        emptyText="درخواستی برای جمع‌آوری وجود ندارد."
        renderRow={row => (
          <RequisitionCard
            row={row}
            variant="collection"
            selection={selection.markOf(row)}
            onPress={() => (isSelecting ? selection.toggle(row) : open(row))}
            onMore={() => setActionsRow(row)}
            testID={`collection-${row.requisitionHeaderId}`}
          />
        )}
        name="collection"
        testID="collection-list"
      />
      {isSelecting && (
        <SelectionBar
          count={selection.ids.length}
          minToPrint={2}
          printing={print.isBusy}
          onPrint={() => void print.run(selection.ids)}
          onCancel={() => setIsSelecting(false)}
        />
      )}
      <RequisitionActionSheet
        row={actionsRow}
        onViewItems={open}
        groupsOf={groupsOf}
        onClose={() => setActionsRow(null)}
        testID="sheet-collection-actions"
      />
      <CollectionSheets action={action} onClose={() => setAction(null)} />
    </WarehouseScreen>
  );
}
