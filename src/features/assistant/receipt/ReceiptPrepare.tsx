/*
 * Lets the user correct the values read from a receipt and register it as a payment. The state
 * lives in `useReceiptRegistration`, and its step decides what is drawn: an error alone, a card to
 * confirm, or the form, with a question under the fields if the service asked one. Preparing sends
 * the form and may lead to any of these. The confirmation card reports its decision back through
 * `settle`, which either keeps the result on show or returns to the form.
 */
import { View } from 'react-native';

import { toLatinDigits } from '@/core/format/digits';
import { formatMoneyInput } from '@/core/format/money';
import { parseAmount } from '@/core/format/numberInput';
import { AppButton, AppText, InlineMessage, TextField, useTheme } from '@/design';
import { Divider, FieldsLock } from '@/patterns';

import { ConfirmCard } from '../confirm/ConfirmCard';
import { Notice } from '../parts/Notice';
import type { VoucherReading } from '../payloads';
import { QuestionBlock } from './QuestionBlock';
import { isFilled } from './receiptForm';
import { useReceiptRegistration } from './useReceiptRegistration';

interface ReceiptPrepareProps {
  receipt: VoucherReading;
  attachmentId: string;
  /**
   * Called when a request is prepared, not at render, so the session id is the one of that moment.
   */
  getSessionId: () => string | null;
  testID: string;
}

/** Registers a photographed receipt as a received payment. */
export function ReceiptPrepare({ receipt, attachmentId, getSessionId, testID }: ReceiptPrepareProps) {
  const { space } = useTheme();
  const registration = useReceiptRegistration(receipt, attachmentId, getSessionId);
  const { form, step, mayBeRegistered, isBusy, edit, prepare } = registration;

  // A dead end: nothing drawn here calls `prepare` or `editAgain`, and the kept step brings the
  // same text back after a remount.
  if (step.phase === 'blocked') return <Notice text={step.error} tone="danger" testID={`${testID}-error`} />;

  // Covers both a proposal that waits for a decision and a registered receipt, which differ only
  // in `step.result`. The doubt is looked up by action id, so it concerns this proposal and not an
  // earlier one.
  if (step.phase === 'confirm') {
    return (
      <View testID={testID}>
        <ConfirmCard
          confirm={step.proposal}
          result={step.result}
          onDecided={(_, result) => registration.settle(step.proposal, result)}
          mayStand={registration.doubts[step.proposal.action_id]}
          onDoubt={registration.noteDoubt}
          testID={`${testID}-card`}
        >
          <AppButton
            title="ویرایش دوباره"
            variant="secondary"
            onPress={registration.editAgain}
            testID={`${testID}-edit`}
          />
        </ConfirmCard>
      </View>
    );
  }

  // The form stays visible during a question. Answering prepares again with that one answer added;
  // the button at the end prepares with the answers given so far. It stays disabled while the
  // number or date is blank, or the amount is zero or unreadable.
  return (
    <FieldsLock isLocked={isBusy} testID={testID} style={{ gap: space[2] }}>
      <Divider />
      <AppText variant="heading5">ثبت رسید دریافت</AppText>
      <TextField
        ltr
        label="شماره پیگیری یا مرجع"
        value={form.number}
        onChangeText={text => edit({ number: toLatinDigits(text) })}
        testID={`${testID}-number`}
      />
      <TextField
        ltr
        label="تاریخ (شمسی یا «دیروز»)"
        value={form.date}
        onChangeText={text => edit({ date: toLatinDigits(text) })}
        testID={`${testID}-date`}
      />
      <TextField
        ltr
        label="مبلغ (ریال)"
        inputMode="numeric"
        value={form.amount}
        onChangeText={text => edit({ amount: formatMoneyInput(text) })}
        error={parseAmount(form.amount).error}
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
      {mayBeRegistered && (
        <InlineMessage
          tone="warning"
          text="پاسخ ثبت قبلی نرسید و شاید این پرداخت ثبت شده باشد؛ پیش از ثبت دوباره، حساب مشتری را ببینید."
          testID={`${testID}-doubt`}
        />
      )}
      <AppButton
        title="تأیید پیش‌نمایشِ ثبت"
        loading={isBusy}
        disabled={!isFilled(form)}
        onPress={() => void prepare()}
        testID={`${testID}-prepare`}
      />
    </FieldsLock>
  );
}
