/*
 * Shows one requisition with its summary, its shipping buttons and the items collected for it. The
 * row comes from the caller, while the items are read here by the requisition's id. The buttons do
 * no work of their own: they pass the row to the shared actions, whose sheets are rendered by the
 * screen around this component.
 */
import { View } from 'react-native';

import { AppButton, EmptyState, InlineMessage, useTheme } from '@/design';

import { documentLabelOf, transportLabelOf } from './rules';
import { ShippingSummary } from './ShippingSummary';
import type { ShippingActions } from './useShippingActions';
import { SideBySide } from '../kit';
import { useRequisitionItems } from '../requisitions/queries';
import { hasPrintableDocument, isAwaitingInvoice, type RequisitionRow } from '../requisitions/rules';
import { ItemCard } from '../requisitions/widgets/ItemCard';
import { ItemList } from '../requisitions/widgets/ItemList';

export function ShippingDetail({ row, actions }: { row: RequisitionRow; actions: ShippingActions }) {
  const { space } = useTheme();
  const items = useRequisitionItems(row.requisitionHeaderId);

  // The transport button stays enabled for a row that awaits its invoice; the message above it
  // explains the limit. The document button is left out entirely when the row has nothing to
  // print, and its label depends on whether the document is a return receipt or an invoice.
  const header = (
    <>
      <ShippingSummary row={row} />
      {isAwaitingInvoice(row) && (
        <InlineMessage
          tone="warning"
          text="فاکتور این درخواست هنوز صادر نشده است؛ ثبت بارنامه و چاپ فاکتور پس از صدور فاکتور ممکن است."
        />
      )}
      <View style={{ gap: space[2] }}>
        <AppButton
          title={transportLabelOf(row)}
          onPress={() => actions.openTransport(row)}
          testID="btn-shipping-transport"
        />
        <SideBySide>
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
        </SideBySide>
      </View>
    </>
  );

  // The list receives the whole read result, along with the texts for failure and for no items, so
  // this component doesn't branch on those states itself.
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
