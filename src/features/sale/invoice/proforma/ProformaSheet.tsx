import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { normalizeMobile } from '@/core/format/mobile';
import { formatCode } from '@/core/format/money';
import { DEFAULT_REPORT_PAGE_SIZE } from '@/core/server/reports';
import { AppButton, AppText, BottomSheet, Card, TextField } from '@/design';
import { FactRow, SheetButtons } from '@/patterns';

import { useIssueProforma } from './useIssueProforma';
import { type DocumentDelivery, type PrintMode, recipientError } from '../../printing';
import type { InvoiceSummary } from '../../records';
import { issueProformaBody } from '../../rules';
import { SendOptions } from '../../SendOptions';
import { numberText, parseNumberText } from '../amounts';

const DEFAULT_VALID_HOURS = 24;

const DELIVERY_LABELS: Record<PrintMode, string> = {
  print: 'صدور و چاپ',
  sms: 'صدور و ارسال پیامک',
  printAndSms: 'صدور، چاپ و پیامک',
};

interface ProformaSheetProps {
  visible: boolean;
  orderHeaderId: string;
  summary: InvoiceSummary;
  /** The invoice's: the recipient at every opening. Validity, mode and paper size stay as they were left. */
  mobile: string;
  onClose: () => void;
}

export function ProformaSheet({ visible, orderHeaderId, summary, mobile, onClose }: ProformaSheetProps) {
  const [hoursText, setHoursText] = useState(String(DEFAULT_VALID_HOURS));
  const [mode, setMode] = useState<PrintMode>('print');
  const [pageSize, setPageSize] = useState(DEFAULT_REPORT_PAGE_SIZE);
  const [recipient, setRecipient] = useState('');
  const [wasVisible, setWasVisible] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setRecipient(normalizeMobile(mobile));
  }
  const issuing = useIssueProforma(orderHeaderId, { onDone: onClose, isShown: visible });

  const hours = parseNumberText(hoursText) ?? 0;
  const hasHours = hours >= 1;
  const mobileError = recipientError(mode, recipient);
  const payable = summary?.totalNetAssignmentPayableAmtStr ?? summary?.totalNetAssignmentAmtStr ?? '0';

  function issue(delivery?: DocumentDelivery) {
    void issuing.run({ body: issueProformaBody(orderHeaderId, hours, summary), delivery });
  }

  const deliveryButton = (withVat: boolean) => (
    <AppButton
      testID={withVat ? 'btn-proforma-print-vat' : 'btn-proforma-print-novat'}
      title={`${DELIVERY_LABELS[mode]} ${withVat ? 'با مالیات' : 'بدون مالیات'}`}
      variant="secondary"
      disabled={!hasHours || !!mobileError || issuing.isBusy}
      onPress={() => issue({ mode, mobile: recipient, pageSize, withVat })}
    />
  );

  return (
    <BottomSheet
      testID="sheet-proforma"
      visible={visible}
      title="صدور پیش‌فاکتور"
      onClose={() => issuing.isSending || onClose()}
      footer={
        <SheetButtons
          message={issuing.message}
          messageTestID="proforma-error"
          above={
            <AppButton
              testID="btn-proforma-issue"
              title="صدور پیش‌فاکتور"
              disabled={!hasHours}
              loading={issuing.isBusy}
              onPress={() => issue()}
            />
          }
        >
          {deliveryButton(true)}
          {deliveryButton(false)}
        </SheetButtons>
      }
    >
      <Card>
        <FactRow label="شماره درخواست" value={formatCode(summary?.poNo)} tone="accent" />
        <FactRow label="خالص پرداختی" value={`${toPersianDigits(payable)} ریال`} />
      </Card>
      <TextField
        testID="input-proforma-hours"
        label="مدت اعتبار (ساعت) *"
        value={toPersianDigits(hoursText)}
        onChangeText={text => setHoursText(numberText(text))}
        error={hasHours ? undefined : 'مدت اعتبار را به ساعت وارد کنید.'}
        editable={!issuing.isBusy}
        keyboardType="number-pad"
        ltr
      />
      <SendOptions
        testID="proforma-send"
        mode={mode}
        onModeChange={setMode}
        mobile={recipient}
        onMobileChange={setRecipient}
        mobileError={mobileError}
        pageSize={pageSize}
        onPageSizeChange={setPageSize}
        disabled={issuing.isBusy}
      />
      <AppText variant="caption" tone="muted">
        پس از صدور، اقلام فقط با «اصلاح» قابل ویرایش‌اند.
      </AppText>
    </BottomSheet>
  );
}
