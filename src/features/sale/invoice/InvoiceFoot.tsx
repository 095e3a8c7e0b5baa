/*
 * Shows the totals with the buttons that fit the invoice's state. An editable invoice offers
 * confirmation for a service or a proforma for goods; otherwise payment is offered, and correction
 * appears when the rules allow it. Confirming, issuing and paying first go through `movingOn`,
 * which waits for pending edits of this invoice, so that the next step doesn't start from old
 * figures. Correction and deletion don't wait.
 */
import { AppButton } from '@/design';
import { useAfterSettling, useMoves } from '@/patterns';

import { saleKeys } from '../keys';
import { finalizeBody, returnToDraftBody } from '../rules';
import { useSaleKind } from '../SaleKindProvider';
import { useChangeState } from './changes';
import type { InvoiceSheetName } from './sheets';
import { InvoiceTotals } from './totals/InvoiceTotals';
import type { Invoice } from './useInvoice';

interface InvoiceFootProps {
  invoice: Invoice;
  onOpen: (sheet: InvoiceSheetName) => void;
}

/** The totals, and the buttons to continue, correct or delete the invoice. */
export function InvoiceFoot({ invoice, onOpen }: InvoiceFootProps) {
  const { id, header, summary, rules, lineCount, isLong, poNo } = invoice;
  const { service, path } = useSaleKind();
  const { push } = useMoves();
  const confirmation = useChangeState(id, 'تایید سفارش', { failureAs: 'toast' });
  const correction = useChangeState(id, 'بازگرداندن فاکتور برای اصلاح', { failureAs: 'toast' });
  // The invoice must be issued as the screen shows it.
  const movingOn = useAfterSettling(saleKeys.edits(id));
  // Shared by all the buttons: while edits settle or the state changes, none of them can start a
  // second step.
  const isMoving = movingOn.isWaiting || confirmation.isBusy || correction.isBusy;

  // The payment screen gets these facts through its address. Missing ones become empty text,
  // because `URLSearchParams` would otherwise write the word "undefined". It also escapes special
  // characters in the values.
  function pay() {
    const query = new URLSearchParams({
      shopGradeId: header?.ownerNetworkGradeId ?? '',
      poNo,
      origin: summary?.orderOriginType ?? '',
    });
    push(path(`${id}/payment?${query}`));
  }

  // Built once and placed in one of two spots below, depending on the length of the invoice. It
  // needs the header, whose `orderState` goes into the deletion, and it only opens the
  // confirmation sheet.
  const deleteButton = (
    <AppButton
      testID="btn-sale-delete-invoice"
      title="حذف فاکتور"
      variant="danger"
      disabled={!header || isMoving}
      onPress={() => onOpen('deleteInvoice')}
    />
  );

  // `disabled` and `loading` have separate jobs here: the first reflects the rules, such as a
  // service invoice with no lines, and the second shows that a step is under way.
  return (
    <>
      <InvoiceTotals orderHeaderId={id} summary={invoice.reads.summary} disabled={!rules.editable}>
        {rules.editable && service && (
          <AppButton
            testID="btn-sale-confirm-service"
            title="تایید سفارش"
            disabled={!header || lineCount === 0}
            loading={isMoving}
            onPress={() => movingOn.run(() => void confirmation.run(finalizeBody(id, header?.orderState)))}
          />
        )}
        {rules.editable && !service && (
          <AppButton
            testID="btn-sale-proforma"
            title="صدور پیش‌فاکتور"
            disabled={!rules.canIssueProforma}
            loading={isMoving}
            onPress={() => movingOn.run(() => onOpen('proforma'))}
          />
        )}
        {!rules.editable && (
          <AppButton
            testID="btn-sale-payment"
            title="روش پرداخت"
            disabled={!rules.canPay || isMoving}
            onPress={() => movingOn.run(pay)}
          />
        )}
        {rules.canReturnToDraft && (
          <AppButton
            testID="btn-sale-return-to-draft"
            title="اصلاح"
            variant="secondary"
            loading={isMoving}
            onPress={() => void correction.run(returnToDraftBody(id, header?.orderState))}
          />
        )}
        {/* The closed totals of a long invoice are always visible. The delete button shouldn't be. */}
        {isLong && deleteButton}
      </InvoiceTotals>
      {!isLong && deleteButton}
    </>
  );
}
