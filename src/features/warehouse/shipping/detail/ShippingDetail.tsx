/*
 * Shows one requisition ready for shipping: its summary and buttons as a header, then its
 * collected items. The items are read here by the requisition's id, while the row and the actions
 * come from the screen. Pressing a button only passes the row to those actions, and the sheets
 * they open are rendered outside this component.
 */
import { AppButton, EmptyState, InlineMessage } from '@/design';

import { ButtonBlock, ButtonRow } from '../../kit';
import { useRequisitionItems } from '../../requisitions/queries';
import { hasPrintableDocument, isAwaitingInvoice, type RequisitionRow } from '../../requisitions/rules';
import { ItemCard } from '../../requisitions/widgets/ItemCard';
import { ItemList } from '../../requisitions/widgets/ItemList';
import { RequisitionSummary } from '../../requisitions/widgets/RequisitionSummary';
import { documentLabelOf, transportLabelOf } from '../rules';
import type { ShippingActions } from '../useShippingActions';

/**
 * The constant assertion keeps the exact row names in the type; without it they would widen to
 * plain strings. Being outside the component, the list also stays the same object between renders.
 */
const SUMMARY_ROWS = [
  'reference',
  'invoice',
  'customer',
  'sender',
  'receiver',
  'address',
  'date',
  'counts',
  'mobile',
  'billEvenIfNone',
  'carrier',
  'freight',
  'description',
] as const;

export function ShippingDetail({ row, actions }: { row: RequisitionRow; actions: ShippingActions }) {
  const items = useRequisitionItems(row.requisitionHeaderId);

  // A row that awaits its invoice is marked twice, by the badge and by the warning, yet its
  // transport button stays enabled. The button for the document appears only if the row has one to
  // print. The print button shows progress from isPrinting, which belongs to the shared actions
  // and not to this row.
  const header = (
    <>
      <RequisitionSummary
        row={row}
        rowNames={SUMMARY_ROWS}
        kindTone="neutral"
        badge={isAwaitingInvoice(row) && { label: 'بی‌فاکتور', tone: 'warning' }}
        testID="shipping-summary"
      />
      {isAwaitingInvoice(row) && (
        <InlineMessage
          tone="warning"
          text="فاکتور این درخواست هنوز صادر نشده است؛ ثبت بارنامه و چاپ فاکتور پس از صدور فاکتور ممکن است."
        />
      )}
      <ButtonBlock>
        <AppButton
          title={transportLabelOf(row)}
          onPress={() => actions.openTransport(row)}
          testID="btn-shipping-transport"
        />
        <ButtonRow>
          <AppButton
            title="چاپ گزارش"
            variant="secondary"
            loading={actions.isPrinting}
            onPress={() => actions.printRequisition(row)}
            testID="btn-shipping-print"
          />
          {hasPrintableDocument(row) && (
            <AppButton
              title={documentLabelOf(row)}
              variant="secondary"
              onPress={() => actions.openDocumentPrint(row)}
              testID="btn-shipping-document"
            />
          )}
        </ButtonRow>
      </ButtonBlock>
    </>
  );

  // Loading, failure and emptiness are left to ItemList, which gets the read result as it is. Each
  // item's test id is built from its own detail id, so it doesn't depend on its position.
  return (
    <ItemList
      read={items}
      header={header}
      heights={[150, 150]}
      failureText="دریافت اقلام درخواست با خطا مواجه شد."
      empty={<EmptyState title="کالایی در این درخواست نیست." testID="shipping-items-empty" />}
      renderRow={(item, index) => (
        <ItemCard
          index={index}
          item={item}
          qtyLabel="تعداد جمع‌آوری شده"
          testID={`shipping-item-${item.requisitionDetailId}`}
        />
      )}
    />
  );
}
