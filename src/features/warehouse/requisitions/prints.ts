import { openAddress } from '@/core/device/openAddress';
import { showToast } from '@/design';
import { useChange } from '@/patterns';

import { requisitionKeys } from './keys';
import { printRequisitions } from './service';

/** Opens a printed document in the system's browser. If that fails, a toast says so. */
export async function openReport(address: string | null): Promise<void> {
  if (!address) showToast('فایل چاپ آماده نشد.', 'warning');
  else if (!(await openAddress(address))) showToast('باز کردن فایل چاپ انجام نشد.', 'danger');
}

/** Prints the requisitions with the given ids as one document. */
export function usePrintRequisitions(reportName: 'inv_requisition' | 'inv_multiRequisition') {
  return useChange<readonly string[]>(
    {
      key: [...requisitionKeys.all, 'print', reportName],
      title: 'چاپ',
      waitsItsTurn: true,
      send: async ids => openReport(await printRequisitions(reportName, ids)),
      doneText: () => null,
    },
    { failureAs: 'toast' },
  );
}
