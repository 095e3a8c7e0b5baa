/*
 * Asks for the last details before an invoice is made final, and starts the change. If the order
 * has no warehouse, the user also chooses how the document is delivered, and the two buttons
 * differ only in whether it includes VAT. Otherwise there is one plain confirm button and no
 * delivery is sent. The description, mode and mobile number live in this sheet, while the page
 * size and the change itself belong to the parent.
 */
import { useState } from 'react';

import { isolateCode } from '@/core/format/digits';
import { normalizeMobile } from '@/core/format/mobile';
import type { ReportPageSize } from '@/core/server/reports';
import { AppButton, BottomSheet, TextField } from '@/design';
import { Caption, type Change, SheetButtons } from '@/patterns';

import { type DocumentDelivery, type PrintMode, recipientError } from '../../printing';
import type { OrderHeader } from '../../records';
import { SendOptions } from '../../SendOptions';
import type { Finalization } from './changes';

/** Printing alone isn't offered: the buyer always gets a text message. */
const MODES: PrintMode[] = ['sms', 'printAndSms'];

interface FinalizeSheetProps {
  visible: boolean;
  order: OrderHeader;
  finalize: Change<Finalization>;
  pageSize: ReportPageSize;
  onPageSizeChange: (pageSize: ReportPageSize) => void;
  onClose: () => void;
}

export function FinalizeSheet({
  visible,
  order,
  finalize,
  pageSize,
  onPageSizeChange,
  onClose,
}: FinalizeSheetProps) {
  // Undefined means untouched: the field then shows the order's own description, and undefined is
  // what gets sent. Text cleared by the user is an empty string, which `??` keeps, so the old
  // description doesn't come back.
  const [description, setDescription] = useState<string>();
  const [mode, setMode] = useState<PrintMode>('printAndSms');
  // Read from the order once, when the sheet mounts; a later change to the order doesn't overwrite
  // what the user typed.
  const [mobile, setMobile] = useState(normalizeMobile(order.tel ?? ''));

  const { isBusy } = finalize;
  const canPrint = !order.warehouseId;
  // Disables both delivery buttons. The plain confirm button ignores it, since no number is sent
  // from there.
  const mobileError = recipientError(mode, mobile);
  const confirm = (delivery?: DocumentDelivery) => void finalize.run({ description, delivery });

  // The change doesn't tell which button started it, so the first one shows the spinner for both
  // and the second is merely disabled. That also prevents a second run with the other VAT choice.
  const buttons = canPrint ? (
    <>
      <AppButton
        testID="btn-finalize-novat"
        title="بدون مالیات"
        disabled={!!mobileError}
        loading={isBusy}
        onPress={() => confirm({ withVat: false, pageSize, mode, mobile })}
      />
      <AppButton
        testID="btn-finalize-vat"
        title="با مالیات"
        variant="secondary"
        disabled={!!mobileError || isBusy}
        onPress={() => confirm({ withVat: true, pageSize, mode, mobile })}
      />
    </>
  ) : (
    <AppButton testID="btn-finalize-confirm" title="تایید" loading={isBusy} onPress={() => confirm()} />
  );

  // A request to close is ignored while the change is being sent, so the sheet is still there to
  // show a failure in its footer.
  return (
    <BottomSheet
      visible={visible}
      title="ثبت نهایی فاکتور"
      onClose={() => finalize.isSending || onClose()}
      busy={isBusy}
      footer={
        <SheetButtons message={finalize.message} messageTestID="finalize-error">
          {buttons}
        </SheetButtons>
      }
      testID="sheet-finalize"
    >
      <Caption text={isolateCode(order.invoiceNoStr)} />
      {canPrint && (
        <SendOptions
          testID="finalize-send"
          modes={MODES}
          mode={mode}
          onModeChange={setMode}
          mobile={mobile}
          onMobileChange={setMobile}
          mobileError={mobileError}
          pageSize={pageSize}
          onPageSizeChange={onPageSizeChange}
        />
      )}
      <TextField
        testID="input-finalize-description"
        label="توضیحات فاکتور"
        multiline
        numberOfLines={4}
        value={description ?? order.factorDescription ?? ''}
        onChangeText={setDescription}
      />
    </BottomSheet>
  );
}
