import { toPersianDigits } from '@/core/format/digits';
import { PillButton, Row } from '@/patterns';

import { Notice } from '../parts/Notice';
import { receiptCodesText } from './receiptCodes';
import type { ReceiptAttachment } from './service';

interface ReceiptTrayProps {
  receipts: readonly ReceiptAttachment[];
  onRemove: (receipt: ReceiptAttachment) => void;
}

/** The photos that will be sent with the next question. */
export function ReceiptTray({ receipts, onRemove }: ReceiptTrayProps) {
  if (receipts.length === 0) return null;
  const codes = receipts.flatMap(({ barcodes }) => barcodes);
  return (
    <>
      <Row canWrap testID="assistant-receipts">
        {receipts.map((receipt, place) => (
          <PillButton
            look="soft"
            key={receipt.attachment_id}
            label={`🧾 عکس رسید ${toPersianDigits(place + 1)} ✕`}
            accessibilityLabel={`حذف عکس رسید ${toPersianDigits(place + 1)}`}
            onPress={() => onRemove(receipt)}
            testID={`assistant-receipt-${place}`}
          />
        ))}
      </Row>
      {codes.length > 0 && (
        // A QR code can contain pages of text, which would push the composer out of view.
        <Notice text={receiptCodesText(codes)} numberOfLines={2} testID="assistant-receipt-codes" />
      )}
    </>
  );
}
