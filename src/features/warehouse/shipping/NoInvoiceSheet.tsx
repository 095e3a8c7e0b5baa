/*
 * Explains that the row has no invoice yet and that the action must wait for one. The text is the
 * same for every row, so only visible and onClose are needed.
 */
import { AppButton, AppText, BottomSheet } from '@/design';

export function NoInvoiceSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <BottomSheet
      visible={visible}
      title="فاکتور صادر نشده است"
      onClose={onClose}
      footer={<AppButton title="متوجه شدم" onPress={onClose} testID="btn-no-invoice-ok" />}
      testID="sheet-no-invoice"
    >
      <AppText>
        برای این ردیف هنوز فاکتوری صادر نشده است؛ تا زمان صدور فاکتور این عملیات امکان‌پذیر نیست.
      </AppText>
    </BottomSheet>
  );
}
