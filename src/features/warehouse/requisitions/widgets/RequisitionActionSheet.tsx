/*
 * Opens a sheet of actions for one requisition, with the viewing of its items first and the
 * caller's groups after it. `SheetSlot` gets the nullable row and hands a row and a visibility to
 * the function inside.
 */
import { SheetSlot } from '@/patterns';

import { type ActionGroup, ActionSheet } from '../../kit';
import { requisitionTitleOf, type RequisitionRow } from '../rules';

interface RequisitionActionSheetProps {
  /** Null closes the sheet. */
  row: RequisitionRow | null;
  onViewItems: (row: RequisitionRow) => void;
  /** The groups below the first one, which opens the items. */
  groupsOf: (row: RequisitionRow) => ActionGroup[];
  onClose: () => void;
  testID: string;
}

export function RequisitionActionSheet({
  row,
  onViewItems,
  groupsOf,
  ...sheet
}: RequisitionActionSheetProps) {
  // Takes the row from `SheetSlot` instead of the `row` prop, which is null when the sheet is
  // closed.
  const viewingOf = (shown: RequisitionRow): ActionGroup => ({
    title: 'مشاهده',
    actions: [
      {
        key: 'items',
        label: 'اقلام درخواست',
        icon: 'format-list-bulleted',
        onPress: () => onViewItems(shown),
      },
    ],
  });
  return (
    <SheetSlot sheet={row}>
      {(shown, visible) => (
        <ActionSheet
          {...sheet}
          visible={visible}
          title={requisitionTitleOf(shown)}
          groups={[viewingOf(shown), ...groupsOf(shown)]}
        />
      )}
    </SheetSlot>
  );
}
