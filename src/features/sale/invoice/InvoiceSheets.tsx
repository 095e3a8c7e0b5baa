/*
 * Turns the one open-sheet value of the invoice screen into the matching sheet. A value with a
 * line goes to lineSheet, one without goes to invoiceSheet, and the add sheet is rendered apart
 * from both. Sheets never open each other directly: they call onChange with the next value, and
 * the parent passes it back as the sheet prop. History and leaving the invoice go out through
 * callbacks of their own.
 */
import { useState } from 'react';

import { SheetSlot } from '@/patterns';

import type { OrderLine } from '../records';
import { useSaleKind } from '../SaleKindProvider';
import { AddLineSheet } from './addLine/AddLineSheet';
import { AllocationSheet } from './allocation/AllocationSheet';
import { BulkAllocationSheet } from './allocation/BulkAllocationSheet';
import { ChangeCustomerSheet } from './customer/ChangeCustomerSheet';
import { CustomerHistorySheet } from './customer/CustomerHistorySheet';
import { DeleteInvoiceSheet } from './DeleteInvoiceSheet';
import { historyTargetOf, type ItemHistoryTarget } from './history/rules';
import { LineEditSheet } from './lineEdit/LineEditSheet';
import { DeleteLineSheet } from './lines/DeleteLineSheet';
import { LineActionsSheet } from './lines/LineActionsSheet';
import { FIRST_PROFORMA_OPTIONS, ProformaSheet } from './proforma/ProformaSheet';
import { PurchaseSheet } from './purchase/PurchaseSheet';
import { purchasePresetOf } from './purchase/rules';
import type { InvoiceSheet, LineAction } from './sheets';
import type { Invoice } from './useInvoice';

interface InvoiceSheetsProps {
  invoice: Invoice;
  sheet: InvoiceSheet | null;
  onChange: (sheet: InvoiceSheet | null) => void;
  onHistory: (target: ItemHistoryTarget) => void;
  onLeave: () => void;
}

export function InvoiceSheets({ invoice, sheet, onChange, onHistory, onLeave }: InvoiceSheetsProps) {
  const { service } = useSaleKind();
  const { id: orderHeaderId, header, summary } = invoice;
  // Kept here and not in ProformaSheet, so the chosen options outlast the closing of that sheet.
  // Each change is partial and is merged into the last options, which leaves the other options as
  // they were.
  const [proformaOptions, setProformaOptions] = useState(FIRST_PROFORMA_OPTIONS);
  const onClose = () => onChange(null);

  // Handles the sheets that concern the whole invoice. 'add' has no case, because it is rendered
  // outside the slot; a new name without a line needs a case here, or nothing is shown for it.
  function invoiceSheet(name: InvoiceSheet['name'], visible: boolean) {
    const common = { visible, orderHeaderId, onClose };
    switch (name) {
      case 'bulk':
        return <BulkAllocationSheet {...common} />;
      case 'changeCustomer':
        return <ChangeCustomerSheet {...common} currentOwnerNetworkId={header?.ownerNetworkId} />;
      case 'customerHistory':
        return <CustomerHistorySheet {...common} />;
      case 'purchase':
        return (
          <PurchaseSheet
            {...common}
            preset={purchasePresetOf(summary)}
            buyerId={header?.ownerNetworkId ?? ''}
          />
        );
      case 'proforma':
        return (
          <ProformaSheet
            {...common}
            summary={invoice.reads.summary}
            mobile={header?.tel ?? ''}
            options={proformaOptions}
            onOptionsChange={change => setProformaOptions(last => ({ ...last, ...change }))}
          />
        );
      case 'deleteInvoice':
        return <DeleteInvoiceSheet visible={visible} invoice={invoice} onClose={onClose} onLeave={onLeave} />;
    }
  }

  // Looks the line up again by its id at each render, so an open sheet follows the invoice's
  // current rows. The line it was opened with serves when the rows lack that id, as with a
  // provisional line that was just added.
  function lineSheet(name: InvoiceSheet['name'], asOpened: OrderLine, visible: boolean) {
    const line = invoice.rows.find(row => row.orderDetailId === asOpened.orderDetailId) ?? asOpened;
    const common = { visible, line, onClose };
    // History leaves the current sheet as it is and only reports a target. Other actions replace
    // the sheet with the one they name, and carry along the line as found now.
    const act = (action: LineAction) =>
      action === 'history' ? onHistory(historyTargetOf(line)) : onChange({ name: action, line });
    switch (name) {
      case 'actions':
        return <LineActionsSheet {...common} isLocked={invoice.isLocked} onAction={act} />;
      case 'edit':
        // The key remounts the sheet for a different line, so nothing entered for one line carries
        // over to the next. The allocation sheet has the same key for the same reason.
        return (
          <LineEditSheet
            key={line.orderDetailId}
            {...common}
            orderHeaderId={orderHeaderId}
            basePrice={invoice.basePriceOf(line)}
            onAction={act}
          />
        );
      case 'allocate':
        return <AllocationSheet key={line.orderDetailId} {...common} orderHeaderId={orderHeaderId} />;
      case 'delete':
        return <DeleteLineSheet {...common} orderHeaderId={orderHeaderId} />;
    }
  }

  // For 'add' the slot receives false, so only AddLineSheet shows. When a line has been added, the
  // name changes to 'edit' for a service or 'allocate' for goods. That one change hides the add
  // sheet and opens the next one for the new line.
  return (
    <>
      {/* Stays mounted, so that it keeps the last search. */}
      <AddLineSheet
        visible={sheet?.name === 'add'}
        orderHeaderId={orderHeaderId}
        onAdded={line => onChange({ name: service ? 'edit' : 'allocate', line })}
        onHistory={onHistory}
        onClose={onClose}
      />
      <SheetSlot sheet={sheet?.name !== 'add' && sheet}>
        {({ name, line }, visible) => (line ? lineSheet(name, line, visible) : invoiceSheet(name, visible))}
      </SheetSlot>
    </>
  );
}
