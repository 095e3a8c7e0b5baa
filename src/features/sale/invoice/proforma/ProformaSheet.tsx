/*
 * Shows the sheet that issues a proforma for an order, either alone or together with a printout or
 * a text message. The validity, the delivery mode and the page size live in the parent, which gets
 * each edit through `onOptionsChange`; only the recipient is kept here. Every issuing button ends
 * in `issue`, which builds the body from the summary and hands it to `useIssueProforma`.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { normalizeMobile } from '@/core/format/mobile';
import { formatCode } from '@/core/format/money';
import { DEFAULT_REPORT_PAGE_SIZE, type ReportPageSize } from '@/core/server/reports';
import { AppButton, AppText, BottomSheet, Card, TextField } from '@/design';
import { BeingRenewed, FactRow, OutdatedNotice, SheetButtons, useRenewOnOpening } from '@/patterns';

import { type DocumentDelivery, type PrintMode, recipientError } from '../../printing';
import { issueProformaBody } from '../../rules';
import { SendOptions } from '../../SendOptions';
import { decimalsOnly, parseNumberText } from '../amounts';
import type { SummaryRead } from '../totals/queries';
import { useIssueProforma } from './useIssueProforma';

const DEFAULT_VALID_HOURS = 24;

/** The sheet keeps these from one opening to the next. */
interface ProformaOptions {
  /**
   * A text and not a number, so that the field can be empty while the user types.
   */
  hoursText: string;
  mode: PrintMode;
  pageSize: ReportPageSize;
}

export const FIRST_PROFORMA_OPTIONS: ProformaOptions = {
  hoursText: String(DEFAULT_VALID_HOURS),
  mode: 'print',
  pageSize: DEFAULT_REPORT_PAGE_SIZE,
};

/**
 * The first part of a button's title; `deliveryButton` adds whether VAT is included.
 */
const DELIVERY_LABELS: Record<PrintMode, string> = {
  print: 'صدور و چاپ',
  sms: 'صدور و ارسال پیامک',
  printAndSms: 'صدور، چاپ و پیامک',
};

interface ProformaSheetProps {
  visible: boolean;
  orderHeaderId: string;
  summary: SummaryRead;
  /** The invoice's number. The recipient starts with it at every opening. */
  mobile: string;
  options: ProformaOptions;
  /**
   * Gets only the changed fields, which the parent has to merge into `options`.
   */
  onOptionsChange: (change: Partial<ProformaOptions>) => void;
  onClose: () => void;
}

export function ProformaSheet({
  visible,
  orderHeaderId,
  summary,
  mobile,
  options,
  onOptionsChange,
  onClose,
}: ProformaSheetProps) {
  // `useState` reads this only on mounting. For the recipient to start over at each opening, the
  // parent has to mount the sheet anew.
  const [recipient, setRecipient] = useState(normalizeMobile(mobile));
  const issuing = useIssueProforma(orderHeaderId, { onDone: onClose });
  const isRenewing = useRenewOnOpening(summary);
  const { hoursText, mode, pageSize } = options;
  const { poNo, totalNetAssignmentPayableAmtStr, totalNetAssignmentAmtStr } = summary.data ?? {};
  // The payable amount goes before the net one; '0' is shown while the summary has neither.
  const payable = totalNetAssignmentPayableAmtStr ?? totalNetAssignmentAmtStr ?? '0';

  // A text that gives no number counts as 0 hours, which blocks issuing and shows the field's
  // error.
  const hours = parseNumberText(hoursText) ?? 0;
  // The body is built from the summary, so nothing can be issued while that is being renewed.
  const canIssue = hours >= 1 && !isRenewing;
  // Holds back only the two delivery buttons. Issuing alone sends no message, so a wrong recipient
  // doesn't matter there.
  const mobileError = recipientError(mode, recipient);

  function issue(delivery?: DocumentDelivery) {
    void issuing.run({ body: issueProformaBody(orderHeaderId, hours, summary.data), delivery });
  }

  // Called as a function and not used as a component: a component type created inside a render
  // would make React mount the buttons anew each time.
  const deliveryButton = (withVat: boolean) => (
    <AppButton
      testID={withVat ? 'btn-proforma-print-vat' : 'btn-proforma-print-novat'}
      title={`${DELIVERY_LABELS[mode]} ${withVat ? 'با مالیات' : 'بدون مالیات'}`}
      variant="secondary"
      disabled={!canIssue || !!mobileError || issuing.isBusy}
      onPress={() => issue({ mode, mobile: recipient, pageSize, withVat })}
    />
  );

  // `onClose` does nothing while `isSending`, so the sheet stays open to show how the request
  // ended.
  return (
    <BottomSheet
      testID="sheet-proforma"
      visible={visible}
      title="صدور پیش‌فاکتور"
      onClose={() => issuing.isSending || onClose()}
      busy={issuing.isBusy}
      footer={
        <SheetButtons
          message={issuing.message}
          messageTestID="proforma-error"
          above={
            <AppButton
              testID="btn-proforma-issue"
              title="صدور پیش‌فاکتور"
              disabled={!canIssue}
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
      <OutdatedNotice read={summary} />
      <Card>
        <FactRow label="شماره درخواست" value={formatCode(poNo)} tone="accent" />
        <BeingRenewed isRenewing={isRenewing}>
          <FactRow label="خالص پرداختی" value={`${toPersianDigits(payable)} ریال`} />
        </BeingRenewed>
      </Card>
      <TextField
        testID="input-proforma-hours"
        label="مدت اعتبار (ساعت) *"
        value={toPersianDigits(hoursText)}
        onChangeText={text => onOptionsChange({ hoursText: decimalsOnly(text) })}
        error={hours >= 1 ? undefined : 'مدت اعتبار را به ساعت وارد کنید.'}
        keyboardType="number-pad"
        ltr
      />
      <SendOptions
        testID="proforma-send"
        mode={mode}
        onModeChange={next => onOptionsChange({ mode: next })}
        mobile={recipient}
        onMobileChange={setRecipient}
        mobileError={mobileError}
        pageSize={pageSize}
        onPageSizeChange={next => onOptionsChange({ pageSize: next })}
      />
      <AppText variant="caption" tone="muted">
        پس از صدور، اقلام فقط با «اصلاح» قابل ویرایش‌اند.
      </AppText>
    </BottomSheet>
  );
}
