/*
 * Lists the transfers in progress and offers to view or collect each of them. Pressing a card
 * opens its detail, and its menu opens the action sheet. Choosing collection there hands the row
 * on to a second sheet, which asks for confirmation and runs the change. The two sheets have
 * separate states, and null means closed for both.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { backToMore, SheetSlot, useMoves } from '@/patterns';

import { WarehouseScreen } from '../../kit';
import type { RequisitionRow } from '../../requisitions/rules';
import { RequisitionActionSheet } from '../../requisitions/widgets/RequisitionActionSheet';
import { RequisitionCard } from '../../requisitions/widgets/RequisitionCard';
import { RequisitionList } from '../../requisitions/widgets/RequisitionList';
import { useTransfersInProgress } from '../queries';
import { CollectSheet } from './CollectSheet';

export function TransfersInProgressScreen() {
  const { push } = useMoves();
  // The detail screen uses the same hook. While there is no data, and also for an empty list, the
  // subtitle is null, so a count of zero isn't shown.
  const list = useTransfersInProgress();
  // Kept apart from `collecting`, so that clearing this row while the action sheet closes doesn't
  // take the row away from the confirmation that follows it.
  const [actionsRow, setActionsRow] = useState<RequisitionRow | null>(null);
  const [collecting, setCollecting] = useState<RequisitionRow | null>(null);

  // Serves both a press on the card and the sheet's action for viewing the items. The route is
  // built from requisitionHeaderId, the same id that the card's test id uses.
  const open = (row: RequisitionRow) => push(`/warehouse/transfers-in-progress/${row.requisitionHeaderId}`);
  // Used for cancelling and for a finished collection alike. Unlike the detail screen, this one
  // has nowhere to go back to afterwards, since the user is already at the list.
  const closeSheet = () => setCollecting(null);

  return (
    <WarehouseScreen
      title="انتقال‌های در جریان"
      subtitle={list.data?.length ? `${toPersianDigits(list.data.length)} درخواست` : null}
      onBack={backToMore}
      testID="screen-transfers-in-progress"
      headerTestID="in-progress-header"
    >
      <RequisitionList
        read={list}
        height={170}
        failureText="دریافت فهرست انتقال‌های در جریان انجام نشد."
        emptyText="انتقالی در جریان نیست."
        renderRow={row => (
          <RequisitionCard
            row={row}
            variant="collection"
            onPress={() => open(row)}
            onMore={() => setActionsRow(row)}
            testID={`in-progress-${row.requisitionHeaderId}`}
          />
        )}
        name="in-progress"
        testID="in-progress-list"
      />
      <RequisitionActionSheet
        row={actionsRow}
        onViewItems={open}
        groupsOf={row => [
          {
            title: 'عملیات',
            actions: [
              { key: 'collect', label: 'جمع‌آوری', icon: 'dolly', onPress: () => setCollecting(row) },
            ],
          },
        ]}
        onClose={() => setActionsRow(null)}
        testID="sheet-in-progress-actions"
      />
      <SheetSlot sheet={collecting}>
        {(row, visible) => (
          <CollectSheet visible={visible} row={row} onClose={closeSheet} onDone={closeSheet} />
        )}
      </SheetSlot>
    </WarehouseScreen>
  );
}
