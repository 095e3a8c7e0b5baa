import { formatCode } from '@/core/format/money';
import { AppText, BottomSheet, StatusHistory } from '@/design';
import { Answer } from '@/patterns';

import { chequeHistoryEntries } from '../history';
import { useChequeHistory } from '../queries';
import type { ChequeRow } from '../rules';

interface ChequeHistorySheetProps {
  visible: boolean;
  cheque: ChequeRow;
  onClose: () => void;
}

export function ChequeHistorySheet({ visible, cheque, onClose }: ChequeHistorySheetProps) {
  const history = useChequeHistory(cheque.chequeId);
  return (
    <BottomSheet
      visible={visible}
      title={`تاریخچه وضعیت چک ${formatCode(cheque.chequeSerial)}`}
      onClose={onClose}
      testID="sheet-cheque-history"
    >
      <Answer
        read={history}
        heights={[160]}
        failureText="دریافت تاریخچه وضعیت انجام نشد."
        errorTestID="cheque-history-error"
      >
        {rows =>
          rows.length > 0 ? (
            <StatusHistory entries={chequeHistoryEntries(rows)} testID="cheque-history" />
          ) : (
            <AppText tone="muted">برای این چک تغییر وضعیتی ثبت نشده است.</AppText>
          )
        }
      </Answer>
    </BottomSheet>
  );
}
