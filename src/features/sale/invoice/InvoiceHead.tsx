/*
 * Renders what stands above an invoice's lines: the customer header, the purchase number, notices
 * about policy and supply, and the line count with its buttons. It keeps no state of its own. What
 * shows follows from the invoice object and the sale kind, and a press only passes a sheet name to
 * onOpen, so the parent decides what opens.
 */
import { StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { AppButton, AppText, InlineMessage, Skeleton } from '@/design';
import { Row } from '@/patterns';

import { canChangeCustomer } from '../rules';
import { useSaleKind } from '../SaleKindProvider';
import { InvoiceCustomerHeader } from './customer/InvoiceCustomerHeader';
import { customerKindLabel, stateLabelOf } from './customer/rules';
import type { InvoiceSheetName } from './sheets';
import type { Invoice } from './useInvoice';

interface InvoiceHeadProps {
  invoice: Invoice;
  onOpen: (sheet: InvoiceSheetName) => void;
}

/** Everything above the lines. */
export function InvoiceHead({ invoice, onOpen }: InvoiceHeadProps) {
  const { noun, service } = useSaleKind();
  // header and summary can both be absent. Without a header a 120-high skeleton takes its place,
  // and without a summary the purchase number is simply left out.
  const { header, summary, rules, lineCount, isLocked } = invoice;
  // Gates both the sales-policy notice and bulk allocation, so a service invoice shows neither,
  // even while it is editable. Bulk allocation is also withheld from pull orders. The add button
  // follows isLocked instead.
  const isEditableGoods = !service && rules.editable;
  // All four conditions must hold. A draft pull order with 3 lines that can't yet issue a proforma
  // shows the warning; the same order with 0 lines doesn't.
  const isAwaitingSupply = rules.isPullOrder && rules.isDraft && lineCount > 0 && !rules.canIssueProforma;

  return (
    <>
      {header ? (
        <InvoiceCustomerHeader
          header={header}
          stateLabel={stateLabelOf(rules, summary)}
          kindLabel={customerKindLabel(header, summary)}
          onChangeCustomer={
            canChangeCustomer(header.orderType, header.orderState)
              ? () => onOpen('changeCustomer')
              : undefined
          }
          onHistory={() => onOpen('customerHistory')}
        />
      ) : (
        <Skeleton height={120} />
      )}
      {!!summary?.purchaseNo && (
        <AppText variant="caption" tone="muted">
          {`شماره خرید: ${formatCode(summary.purchaseNo)}`}
        </AppText>
      )}
      {isEditableGoods && (
        <InlineMessage tone="danger" text="کالاهای با رنگ قرمز دارای سیاست فروش می‌باشند." />
      )}
      {isAwaitingSupply && <InlineMessage tone="warning" text="تأمین کششی این درخواست هنوز قطعی نشده است." />}
      <Row canWrap>
        <AppText variant="heading5" accessibilityRole="header" style={styles.title}>
          {`اقلام (${toPersianDigits(lineCount)})`}
        </AppText>
        <Row canWrap style={styles.buttons}>
          {isEditableGoods && !rules.isPullOrder && (
            <AppButton
              testID="btn-sale-bulk-allocation"
              title="تخصیص گروهی"
              variant="secondary"
              disabled={lineCount === 0}
              onPress={() => onOpen('bulk')}
            />
          )}
          {!isLocked && (
            <AppButton testID="btn-sale-add-line" title={`افزودن ${noun}`} onPress={() => onOpen('add')} />
          )}
        </Row>
      </Row>
    </>
  );
}

const styles = StyleSheet.create({ title: { flexGrow: 1 }, buttons: { flexShrink: 1 } });
