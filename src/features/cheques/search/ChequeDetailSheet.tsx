import { formatCode } from '@/core/format/money';
import { BottomSheet, FormSection, type GlyphName } from '@/design';
import { ActionRow } from '@/patterns';

import { ACTION_LABELS, type ChequeAction, chequeActionsFor } from '../actions';
import type { ChequeDirection, ChequeRow } from '../rules';
import { ChequeFacts } from './ChequeFacts';

export type ChequeChoice = 'edit' | 'history' | ChequeAction;

const ACTION_ICONS: Record<ChequeAction, GlyphName> = {
  reject: 'arrow-u-right-top',
  accept: 'cash-check',
  handover: 'bank-transfer-in',
  receive: 'download-outline',
  revert: 'undo-variant',
  passed: 'check-circle-outline',
  returned: 'alert-circle-outline',
  removed: 'cancel',
};

interface ChequeDetailSheetProps {
  visible: boolean;
  cheque: ChequeRow;
  direction: ChequeDirection;
  onChoose: (choice: ChequeChoice) => void;
  onClose: () => void;
}

export function ChequeDetailSheet({ visible, cheque, direction, onChoose, onClose }: ChequeDetailSheetProps) {
  const actions = chequeActionsFor(cheque, direction);
  return (
    <BottomSheet
      visible={visible}
      title={`چک ${formatCode(cheque.chequeSerial)}`}
      onClose={onClose}
      testID="sheet-cheque-detail"
    >
      <ChequeFacts cheque={cheque} onLeave={onClose} />
      <FormSection title="مشاهده">
        <ActionRow
          icon="pencil-outline"
          label="ویرایش"
          onPress={() => onChoose('edit')}
          testID="btn-cheque-edit"
        />
        <ActionRow
          icon="timeline-clock-outline"
          label="تاریخچه وضعیت"
          onPress={() => onChoose('history')}
          testID="btn-cheque-history"
        />
      </FormSection>
      {actions.length > 0 && (
        <FormSection title="عملیات">
          {actions.map(action => (
            <ActionRow
              key={action}
              icon={ACTION_ICONS[action]}
              label={ACTION_LABELS[action]}
              onPress={() => onChoose(action)}
              testID={`btn-cheque-action-${action}`}
            />
          ))}
        </FormSection>
      )}
    </BottomSheet>
  );
}
