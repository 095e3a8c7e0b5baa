/*
 * Offers the actions for one row of the list: opening its location, and deleting it if there is
 * one. It performs neither itself but calls back to the list.
 */
import { formatCode } from '@/core/format/money';

import { ActionSheet } from '../../../kit';
import { type AllocationRow, editLabel, hasLocation } from '../rules';

interface AllocateActionSheetProps {
  visible: boolean;
  row: AllocationRow;
  onOpen: () => void;
  onDelete: () => void;
  onClose: () => void;
}

/**
 * The visible flag and onClose pass through unchanged in the rest props. Without a location the
 * delete group stays but has no actions.
 */
export function AllocateActionSheet({ row, onOpen, onDelete, ...sheet }: AllocateActionSheetProps) {
  return (
    <ActionSheet
      {...sheet}
      title={`کالای ${formatCode(row.partNumber)}`}
      groups={[
        {
          title: 'عملیات',
          actions: [{ key: 'location', label: editLabel(row), icon: 'map-marker-outline', onPress: onOpen }],
        },
        {
          title: 'حذف',
          actions: hasLocation(row)
            ? [
                {
                  key: 'delete',
                  label: 'حذف آدرس',
                  icon: 'trash-can-outline',
                  danger: true,
                  onPress: onDelete,
                },
              ]
            : [],
        },
      ]}
      testID="sheet-allocate-actions"
    />
  );
}
