/*
 * Answers print requests with sheets made from the sample requisitions. The report's name decides
 * whether one returned sale or a list of requisitions is printed; other names are left to the next
 * fixture.
 */
import { DevFixturePrint, type DevFixtureSheet, NEXT_DEV_FIXTURE, refuse } from '@/core/server/devFixtures';

import { requisitionById, requisitions } from './pipeline';
import { rowOf, type SampleRequisition } from './requisition';

export interface PrintRequest {
  reportName: string;
  reportParams: { headerIds?: string[]; orderHeaderReturnId?: string };
}

/**
 * Prints the counted quantity if there is one, otherwise the collected one.
 */
function sheetOf(requisition: SampleRequisition): DevFixtureSheet {
  const row = rowOf(requisition);
  return {
    title: `${row.requisitionKindDesc} ${row.factorId}`,
    notes: [
      row.detailOwnerBusinessName,
      row.fromWarehouseName && `مبدا: ${row.fromWarehouseName}`,
      row.toWarehouseName && `مقصد: ${row.toWarehouseName}`,
    ],
    table: [
      ['کد کالا', 'نام کالا', 'تعداد'],
      ...requisition.lines.map(({ good, collectedQty, receivedQty = collectedQty }) => [
        good.partNumber,
        good.name,
        receivedQty,
      ]),
    ],
  };
}

export function printOf({ reportName, reportParams: { headerIds, orderHeaderReturnId } }: PrintRequest) {
  if (reportName === 'sal_return_invoice') {
    const returned = requisitions().find(({ fields }) => fields.orderHeaderReturnId === orderHeaderReturnId);
    return new DevFixturePrint([sheetOf(returned ?? refuse('این سند پیدا نشد.'))]);
  }
  if (!reportName.startsWith('inv_')) return NEXT_DEV_FIXTURE;
  // A missing list and an empty one are both refused, so a print has at least one sheet.
  if (!headerIds?.length) refuse('درخواستی برای چاپ انتخاب نشده است.');
  // Sheets follow the order of the ids. One unknown id ends the whole print with a 404.
  return new DevFixturePrint(headerIds.map(id => sheetOf(requisitionById(id))));
}
