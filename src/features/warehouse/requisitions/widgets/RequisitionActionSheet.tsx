import { type ActionGroup, ActionSheet } from '../../kit';
import { requisitionTitleOf, type RequisitionRow } from '../rules';

interface RequisitionActionSheetProps {
  /** None closes the sheet. */
  row: RequisitionRow | null;
  onViewItems: (row: RequisitionRow) => void;
  /** What follows the way to the items. */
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
  if (!row) return <ActionSheet {...sheet} visible={false} title="" groups={[]} />;
  const viewing: ActionGroup = {
    title: 'مشاهده',
    actions: [
      { key: 'items', label: 'اقلام درخواست', icon: 'format-list-bulleted', onPress: () => onViewItems(row) },
    ],
  };
  return (
    <ActionSheet {...sheet} visible title={requisitionTitleOf(row)} groups={[viewing, ...groupsOf(row)]} />
  );
}
