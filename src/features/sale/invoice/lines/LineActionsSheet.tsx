/*
 * Offers the actions of one line as buttons in a sheet. The history can be opened even for a
 * locked line; editing, deleting and allocating can't, and a service has no allocation.
 */
import { AppButton, BottomSheet } from '@/design';

import type { OrderLine } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import type { LineAction } from '../sheets';
import { partNumberInText } from './rules';

interface LineActionsSheetProps {
  visible: boolean;
  line: OrderLine;
  isLocked: boolean;
  onAction: (action: LineAction) => void;
  onClose: () => void;
}

export function LineActionsSheet({ visible, line, isLocked, onAction, onClose }: LineActionsSheetProps) {
  const { noun, service } = useSaleKind();

  const button = (action: LineAction, title: string) => (
    <AppButton
      testID={`btn-line-action-${action}`}
      title={title}
      variant="secondary"
      onPress={() => {
        // Closes before it acts. If the parent keeps its open sheet in one state, the opposite
        // order would let the closing undo the sheet that the action has just opened.
        onClose();
        onAction(action);
      }}
    />
  );

  return (
    <BottomSheet
      testID="sheet-line-actions"
      visible={visible}
      title={`عملیات ${partNumberInText(line)}`}
      onClose={onClose}
    >
      {!service && !isLocked && button('allocate', 'تخصیص از انبار')}
      {button('history', 'تاریخچه فروش')}
      {!isLocked && button('edit', 'ویرایش ردیف')}
      {!isLocked && button('delete', `حذف ${noun}`)}
    </BottomSheet>
  );
}
