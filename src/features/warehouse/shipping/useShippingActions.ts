/*
 * Builds the menu of actions for a requisition row and keeps the single piece of state behind it:
 * which sheet is open and for which row. The callbacks either start a print run at once or set
 * that state. The caller passes `sheets` on, so the chosen sheet appears and its `onClose` empties
 * the state again.
 */
import { useState } from 'react';

import type { ActionGroup } from '../kit';
import { usePrintRequisitions } from '../requisitions/prints';
import { hasPrintableDocument, type RequisitionRow } from '../requisitions/rules';
import { documentLabelOf, documentSheetOf, transportLabelOf, transportSheetOf } from './rules';
import type { ShippingSheet } from './ShippingSheets';

export type ShippingActions = ReturnType<typeof useShippingActions>;

/** The actions for a collected requisition, in the list and in detail. `sheets` are the props of `ShippingSheets`. */
export function useShippingActions() {
  // One state serves both kinds of sheet, so opening one replaces the other; null means that none
  // is open.
  const [sheet, setSheet] = useState<ShippingSheet | null>(null);
  const print = usePrintRequisitions('inv_requisition');

  const printRequisition = (row: RequisitionRow) => void print.run([row.requisitionHeaderId]);
  const openDocumentPrint = (row: RequisitionRow) => setSheet({ kind: documentSheetOf(row), row });
  const openTransport = (row: RequisitionRow) => setSheet({ kind: transportSheetOf(row), row });

  // The document action is left out, not disabled, if the row has no printable document. The
  // transport action is in every menu, and its icon is a pencil once the row has a
  // `billOfLanding`, a truck before that.
  function groups(row: RequisitionRow): ActionGroup[] {
    const report = {
      key: 'print',
      label: 'چاپ گزارش',
      icon: 'printer-outline',
      onPress: () => printRequisition(row),
    } as const;
    const document = {
      key: 'document',
      label: documentLabelOf(row),
      icon: 'file-document-outline',
      onPress: () => openDocumentPrint(row),
    } as const;
    const transport = {
      key: 'transport',
      label: transportLabelOf(row),
      icon: row.billOfLanding ? 'pencil-outline' : 'truck-fast-outline',
      onPress: () => openTransport(row),
    } as const;
    return [
      { title: 'خروجی', actions: hasPrintableDocument(row) ? [report, document] : [report] },
      { title: 'عملیات', actions: [transport] },
    ];
  }

  return {
    groups,
    openTransport,
    openDocumentPrint,
    printRequisition,
    isPrinting: print.isBusy,
    sheets: { sheet, onClose: () => setSheet(null) },
  };
}
