import { openAddress } from '@/core/device/openAddress';
import { errorText } from '@/core/server/apiError';
import { showToast } from '@/design';

import type { PrintMode, ReportRequest } from './printing';
import { createReport } from './service';

const DEEDS: Record<PrintMode, string> = {
  print: 'چاپ',
  sms: 'ارسال پیامک',
  printAndSms: 'چاپ و ارسال پیامک',
};

/**
 * Has a document made and, unless it only goes by text message, opens it for printing. It follows a change of state
 * that stands whatever becomes of the document: so it tells its own failures, and answers whether it succeeded.
 */
export async function deliverDocument(request: ReportRequest, mode: PrintMode): Promise<boolean> {
  try {
    const address = await createReport(request);
    if (mode === 'sms' || !address || (await openAddress(address))) return true;
    showToast('باز کردن فایل چاپ انجام نشد.', 'danger');
  } catch (error) {
    showToast(`${DEEDS[mode]} انجام نشد. ${errorText(error, '')}`.trim(), 'danger');
  }
  return false;
}
