import { useState } from 'react';

import type { ReportPageSize } from '@/core/server/reports';
import { AppButton, AppText, BottomSheet, InlineMessage, TextField } from '@/design';
import type { Change } from '@/patterns';

import type { Finalization } from './changes';
import { isValidRecipientMobile, type PrintMode } from '../../printing';
import type { OrderHeader } from '../../records';
import { SendOptions } from '../../SendOptions';

/** A final invoice always reaches its buyer by text message. */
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
  const [description, setDescription] = useState(order.factorDescription ?? '');
  const [mode, setMode] = useState<PrintMode>('printAndSms');
  const [mobile, setMobile] = useState(order.tel ?? '');

  const { isBusy } = finalize;
  const canPrint = !order.warehouseId;
  const isMobileValid = isValidRecipientMobile(mobile);
  const confirm = (delivery?: Finalization['delivery']) =>
    void finalize.run({ currentState: order.orderState, description, delivery });

  const footer = canPrint ? (
    <>
      <AppButton
        testID="btn-finalize-novat"
        title="بدون مالیات"
        disabled={!isMobileValid}
        loading={isBusy}
        onPress={() => confirm({ withVat: false, pageSize, mode, mobile })}
      />
      <AppButton
        testID="btn-finalize-vat"
        title="با مالیات"
        variant="secondary"
        disabled={!isMobileValid || isBusy}
        onPress={() => confirm({ withVat: true, pageSize, mode, mobile })}
      />
    </>
  ) : (
    <AppButton testID="btn-finalize-confirm" title="تایید" loading={isBusy} onPress={() => confirm()} />
  );

  return (
    <BottomSheet
      visible={visible}
      title="ثبت نهایی فاکتور"
      onClose={() => finalize.isSending || onClose()}
      footer={footer}
      testID="sheet-finalize"
    >
      {!!order.invoiceNoStr && (
        <AppText variant="caption" tone="muted">
          {order.invoiceNoStr}
        </AppText>
      )}
      {canPrint && (
        <SendOptions
          testID="finalize-send"
          modes={MODES}
          mode={mode}
          onModeChange={setMode}
          mobile={mobile}
          onMobileChange={setMobile}
          mobileError={isMobileValid ? undefined : 'شماره همراه معتبر وارد کنید.'}
          pageSize={pageSize}
          onPageSizeChange={onPageSizeChange}
          disabled={isBusy}
        />
      )}
      <TextField
        testID="input-finalize-description"
        label="توضیحات فاکتور"
        multiline
        numberOfLines={4}
        editable={!isBusy}
        value={description}
        onChangeText={setDescription}
      />
      {!!finalize.message && <InlineMessage tone="danger" text={finalize.message} testID="finalize-error" />}
    </BottomSheet>
  );
}
