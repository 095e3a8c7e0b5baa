/*
 * Asks for confirmation before a customer or supplier is deleted. The caller creates the deletion
 * and passes it in, and this sheet runs it on confirmation.
 */
import { MISSING } from '@/core/format/money';
import { type Change, ConfirmSheet } from '@/patterns';

const NOUNS = { buyer: 'مشتری', vendor: 'تامین‌کننده' };

interface PartnerDeleteSheetProps {
  visible: boolean;
  subject: keyof typeof NOUNS;
  /**
   * An empty or missing name is shown as `MISSING`, so the question never has an empty pair of
   * quotes.
   */
  name: string | null | undefined;
  deletion: Change<void>;
  onClose: () => void;
}

export function PartnerDeleteSheet({ visible, subject, name, deletion, onClose }: PartnerDeleteSheetProps) {
  return (
    <ConfirmSheet
      visible={visible}
      title={`حذف ${NOUNS[subject]}`}
      message={`${NOUNS[subject]} «${name || MISSING}» حذف شود؟`}
      confirmLabel="حذف"
      isDanger
      change={deletion}
      onConfirm={() => void deletion.run()}
      onClose={onClose}
      testID={`sheet-${subject}-delete`}
      confirmTestID={`btn-${subject}-delete-confirm`}
      cancelTestID={`btn-${subject}-delete-cancel`}
    />
  );
}
