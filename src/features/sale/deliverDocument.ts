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
 * Creates a document, and opens it for printing unless it is only sent by text message. The order's state has changed
 * before that, and stays changed if this fails. So it shows its own errors, and returns whether it succeeded.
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
