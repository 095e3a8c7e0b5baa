import { View } from 'react-native';

import { toLatinDigits } from '@/core/format/digits';
import { AppButton, AppText, TextField, useTheme } from '@/design';
import { Divider } from '@/patterns';

import { QuestionBlock } from './QuestionBlock';
import { amountInput, isFilled } from './receiptForm';
import { useReceiptRegistration } from './useReceiptRegistration';
import { ConfirmCard } from '../confirm/ConfirmCard';
import { Notice } from '../parts/Notice';
import type { VoucherReading } from '../payloads';

interface ReceiptPrepareProps {
  receipt: VoucherReading;
  attachmentId: string;
  getSessionId: () => string | null;
  testID: string;
}

/** Registers a read receipt as a received payment. */
export function ReceiptPrepare({ receipt, attachmentId, getSessionId, testID }: ReceiptPrepareProps) {
  const { space } = useTheme();
  const { form, step, isBusy, edit, prepare, editAgain, settle } = useReceiptRegistration(
    receipt,
    attachmentId,
    getSessionId,
  );

  if (step.phase === 'blocked') return <Notice text={step.error} tone="danger" testID={`${testID}-error`} />;

  if ('proposal' in step) {
    return (
      <View testID={testID}>
        <ConfirmCard
          confirm={step.proposal}
          onDecided={(_, result) => settle(step.proposal, result)}
          testID={`${testID}-card`}
        >
          <AppButton
            title="ویرایش دوباره"
            variant="secondary"
            onPress={editAgain}
            testID={`${testID}-edit`}
          />
        </ConfirmCard>
      </View>
    );
  }

  const field = { ltr: true, editable: !isBusy };
  return (
    <View testID={testID} style={{ gap: space[2] }}>
      <Divider />
      <AppText variant="heading5">ثبت رسید دریافت</AppText>
      <TextField
        {...field}
        label="شماره پیگیری یا مرجع"
        value={form.number}
        onChangeText={text => edit({ number: toLatinDigits(text) })}
        testID={`${testID}-number`}
      />
      <TextField
        {...field}
        label="تاریخ (شمسی یا «دیروز»)"
        value={form.date}
        onChangeText={text => edit({ date: toLatinDigits(text) })}
        testID={`${testID}-date`}
      />
      <TextField
        {...field}
        label="مبلغ (ریال)"
        inputMode="numeric"
        value={form.amount}
        onChangeText={text => edit({ amount: amountInput(text) })}
        testID={`${testID}-amount`}
      />
      {step.phase === 'question' && (
        <QuestionBlock
          question={step.question}
          onAnswer={answer => void prepare({ [step.question.field]: answer })}
          testID={testID}
        />
      )}
      {step.phase === 'editing' && <Notice text={step.error} tone="danger" testID={`${testID}-error`} />}
      <AppButton
        title="تأیید پیش‌نمایشِ ثبت"
        loading={isBusy}
        disabled={!isFilled(form)}
        onPress={() => void prepare()}
        testID={`${testID}-prepare`}
      />
    </View>
  );
}
