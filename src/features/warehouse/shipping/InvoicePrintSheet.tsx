/*
 * Asks for the recipient's mobile number and the invoice's description, then prints the final
 * invoice with or without VAT. The stored order supplies the starting values, and whatever the
 * user types takes precedence over them. If the order can't be read, the sheet still allows
 * printing with a typed number, but locks the description. Submitting hands the values to
 * usePrintInvoice, which also closes the sheet through onClose.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { AppButton, AppText, BottomSheet, InlineMessage, Skeleton, TextField } from '@/design';
import { SheetButtons } from '@/patterns';

import { NoteField } from '../kit';
import { useOrderForPrint } from '../requisitions/queries';
import { DESCRIPTION_MAX } from '../requisitions/rules';
import type { RowSheetProps } from '../requisitions/widgets/rowSheet';
import { usePrintInvoice } from './prints';
import {
  isPlaceholderMobile,
  isValidRecipientMobile,
  normalizeRecipientMobile,
  shouldShowMobileInput,
} from './rules';

export function InvoicePrintSheet({ visible, row, onClose }: RowSheetProps) {
  const orderHeaderId = row.orderHeaderId ?? '';
  const order = useOrderForPrint(orderHeaderId);
  const print = usePrintInvoice(orderHeaderId, onClose);
  // A paused read or a first error counts as failed even while further attempts may follow, so the
  // user gets the form instead of waiting behind the skeleton. Once data is there, a later error
  // doesn't matter.
  const hasFailed = !order.data && (order.isPaused || order.errorUpdateCount > 0);
  const isLoading = !order.data && !hasFailed;

  // The stored number goes through the same normalization as typed text, so the placeholder and
  // validity checks see one form of it.
  const storedMobile = normalizeRecipientMobile(order.data?.tel ?? '');
  const storedDescription = order.data?.factorDescription ?? '';
  // Undefined means that the user hasn't touched the field. An emptied field holds an empty text
  // instead, so it stays empty and doesn't fall back to the stored value; untouched fields follow
  // the order when it arrives.
  const [typedMobile, setTypedMobile] = useState<string>();
  const [typedDescription, setTypedDescription] = useState<string>();
  const [mobileError, setMobileError] = useState('');
  // A placeholder number is shown as an empty field, so it can't be submitted without the user
  // typing a number.
  const mobile = typedMobile ?? (isPlaceholderMobile(storedMobile) ? '' : storedMobile);
  const description = typedDescription ?? storedDescription;

  // The state keeps Latin digits although the field displays Persian ones, so each edit has to be
  // converted back. The old error goes away as soon as the text changes.
  function editMobile(text: string) {
    setTypedMobile(normalizeRecipientMobile(text));
    setMobileError('');
  }

  // An invalid number only sets the error, and nothing is sent. When the order couldn't be read,
  // the description is locked and equals its fallback, so descriptionChanged is false and the
  // saved text is left alone.
  function submit(withVat: boolean) {
    if (!isValidRecipientMobile(mobile)) setMobileError('شماره همراه گیرنده را درست وارد کنید (۰۹ و ۹ رقم).');
    else
      void print.run({ withVat, mobile, description, descriptionChanged: description !== storedDescription });
  }

  // Closing is blocked only while isSending is set, whereas the print buttons wait for the wider
  // isBusy. The mobile field also stays once something has been typed, so a valid stored number
  // that arrives late doesn't take the input away from the user.
  return (
    <BottomSheet
      visible={visible}
      title={`چاپ فاکتور ${formatCode(row.invoiceNo || row.factorId)}`}
      onClose={() => print.isSending || onClose()}
      busy={print.isBusy}
      testID="sheet-invoice-print"
      footer={
        <SheetButtons message={print.message} messageTestID="sheet-invoice-print-error">
          <AppButton
            title="با مالیات"
            loading={print.isBusy}
            disabled={isLoading}
            onPress={() => submit(true)}
            testID="btn-invoice-print-vat"
          />
          <AppButton
            title="بدون مالیات"
            variant="secondary"
            disabled={isLoading || print.isBusy}
            onPress={() => submit(false)}
            testID="btn-invoice-print-novat"
          />
          <AppButton
            title="انصراف"
            variant="secondary"
            disabled={print.isSending}
            onPress={onClose}
            testID="btn-invoice-print-cancel"
          />
        </SheetButtons>
      }
    >
      {isLoading ? (
        <Skeleton height={200} />
      ) : (
        <>
          {hasFailed && (
            <InlineMessage tone="warning" text="اطلاعات فاکتور دریافت نشد؛ شماره گیرنده را وارد کنید." />
          )}
          <AppText>فاکتور نهایی چاپ می‌شود و پیامک آن برای مشتری فرستاده می‌شود.</AppText>
          {typedMobile !== undefined || shouldShowMobileInput(storedMobile) ? (
            <TextField
              label="شماره همراه گیرنده *"
              value={toPersianDigits(mobile)}
              onChangeText={editMobile}
              error={mobileError}
              inputMode="tel"
              ltr
              testID="input-invoice-print-mobile"
            />
          ) : (
            <AppText variant="caption" tone="muted">{`پیامک به ${toPersianDigits(mobile)}`}</AppText>
          )}
          <NoteField
            label="توضیحات فاکتور"
            value={description}
            max={DESCRIPTION_MAX}
            // Without the order's data, the user would overwrite a description that isn't shown.
            editable={!!order.data}
            onChangeText={setTypedDescription}
            testID="input-invoice-print-description"
          />
        </>
      )}
    </BottomSheet>
  );
}
