/*
 * Shows the facts of one customer or supplier, with buttons to edit or delete it. The sheet does
 * neither itself: it reports the choice, and the caller decides what to show next.
 */
import { AppButton, BottomSheet } from '@/design';
import { KeyValues } from '@/patterns';

interface PartnerDetailSheetProps {
  visible: boolean;
  title: string;
  /** Used in the test ids. */
  subject: 'buyer' | 'vendor';
  rows: readonly { label: string; value: string | null | undefined }[];
  /**
   * If false, the delete button is left out, not disabled.
   */
  canDelete: boolean;
  /**
   * Doesn't call `onClose`, so the caller has to replace or close this sheet.
   */
  onChoose: (kind: 'form' | 'delete') => void;
  onClose: () => void;
}

export function PartnerDetailSheet({
  visible,
  title,
  subject,
  rows,
  canDelete,
  onChoose,
  onClose,
}: PartnerDetailSheetProps) {
  return (
    <BottomSheet
      visible={visible}
      title={title}
      onClose={onClose}
      testID={`sheet-${subject}-detail`}
      footer={
        <>
          <AppButton title="ویرایش" onPress={() => onChoose('form')} testID={`btn-${subject}-edit`} />
          {canDelete && (
            <AppButton
              title="حذف"
              variant="danger"
              onPress={() => onChoose('delete')}
              testID={`btn-${subject}-delete`}
            />
          )}
        </>
      }
    >
      <KeyValues rows={rows} />
    </BottomSheet>
  );
}
