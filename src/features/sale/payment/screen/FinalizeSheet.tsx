import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ReportPageSize } from '@/core/server/reports';
import { AppButton, AppText, BottomSheet, InlineMessage, TextField, useTheme } from '@/design';
import { type Change, Row } from '@/patterns';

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
  const { space } = useTheme();
  const [description, setDescription] = useState(order.factorDescription ?? '');
  const [mode, setMode] = useState<PrintMode>('printAndSms');
  const [mobile, setMobile] = useState(order.tel ?? '');

  const { isBusy } = finalize;
  const canPrint = !order.warehouseId;
  const isMobileValid = isValidRecipientMobile(mobile);
  const confirm = (delivery?: Finalization['delivery']) => void finalize.run({ description, delivery });

  const buttons = canPrint ? (
    <Row>
      <View style={styles.button}>
        <AppButton
          testID="btn-finalize-novat"
          title="بدون مالیات"
          disabled={!isMobileValid}
          loading={isBusy}
          onPress={() => confirm({ withVat: false, pageSize, mode, mobile })}
        />
      </View>
      <View style={styles.button}>
        <AppButton
          testID="btn-finalize-vat"
          title="با مالیات"
          variant="secondary"
          disabled={!isMobileValid || isBusy}
          onPress={() => confirm({ withVat: true, pageSize, mode, mobile })}
        />
      </View>
    </Row>
  ) : (
    <AppButton testID="btn-finalize-confirm" title="تایید" loading={isBusy} onPress={() => confirm()} />
  );

  return (
    <BottomSheet
      visible={visible}
      title="ثبت نهایی فاکتور"
      onClose={() => finalize.isSending || onClose()}
      footer={
        <View style={{ gap: space[2] }}>
          {!!finalize.message && (
            <InlineMessage tone="danger" text={finalize.message} testID="finalize-error" />
          )}
          {buttons}
        </View>
      }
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
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
