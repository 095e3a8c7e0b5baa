/*
 * Takes the code and the new password, checks them on the device and sends the change. The typed
 * values live in this card, but the flow lives in a store outside it. Setting that flow to null
 * ends this step, because the screen shows this card only while there is a flow. Both a successful
 * change and the button for a new code end it this way.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, Card, TextField } from '@/design';
import { FieldsLock } from '@/patterns';

import { DevOtpHint } from '../signIn/DevOtpHint';
import { formatCountdown, OTP_LENGTH, OTP_SECONDS } from '../signIn/rules';
import { useSecondsUntil } from '../signIn/useSecondsUntil';
import { useChangePassword } from './changes';
import { type PasswordFlow, setPasswordFlow } from './passwordFlow';
import { passwordChangeOf, type PasswordForm, passwordProblem } from './rules';

const EMPTY_FORM: PasswordForm = { otp: '', newPassword: '', confirmPassword: '' };

/** The second step: the user enters the code, and the new password twice. */
export function ChangeCard({ flow }: { flow: PasswordFlow }) {
  const { navigate } = useRouter();
  const change = useChangePassword({ onDone: () => navigate('/settings') });
  // Kept only in this component, so the typed passwords are gone once the card unmounts.
  const [form, setForm] = useState(EMPTY_FORM);
  const [problem, setProblem] = useState<string | null>(null);
  // A problem found on the device takes precedence over the message of the last attempt.
  const error = problem ?? change.message;

  function edit(typed: Partial<PasswordForm>) {
    // The system may fill in both passwords at once, before the next render.
    setForm(current => ({ ...current, ...typed }));
    // Both messages speak of the values as they were, so any edit clears them.
    setProblem(null);
    change.forgetFailure();
  }

  // Nothing is sent while the form has a problem. Setting `found` even when it is null removes the
  // problem of an earlier attempt.
  async function submit() {
    const found = passwordProblem(form);
    setProblem(found);
    if (found) return;
    const { isDone } = await change.run(passwordChangeOf(form));
    // The code is used up, even if the user has left the screen.
    if (isDone) setPasswordFlow(null);
  }

  return (
    <FieldsLock isLocked={change.isBusy}>
      <Card testID="card-password-change" title="رمز عبور جدید">
        <AppText variant="label" tone="muted">
          {`کد ${toPersianDigits(OTP_LENGTH)} رقمی را که به شما پیامک شد وارد کنید.`}
        </AppText>
        <DevOtpHint
          testID="btn-password-dev-otp"
          messageTestID="password-dev-otp"
          code={flow.devOtp}
          onFill={otp => edit({ otp })}
        />
        <TextField
          testID="input-password-otp"
          label="کد پیامکی"
          value={form.otp}
          onChangeText={text => edit({ otp: toLatinDigits(text) })}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={OTP_LENGTH}
          ltr
        />
        <NewPasswordField
          testID="input-password-new"
          label="رمز عبور جدید"
          value={form.newPassword}
          onChangeText={newPassword => edit({ newPassword })}
        />
        <NewPasswordField
          testID="input-password-repeat"
          label="تکرار رمز عبور جدید"
          value={form.confirmPassword}
          onChangeText={confirmPassword => edit({ confirmPassword })}
        />
        {!!error && (
          <AppText variant="label" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="polite">
            {error}
          </AppText>
        )}
        <AppButton
          testID="btn-password-submit"
          title="تغییر رمز عبور"
          loading={change.isBusy}
          onPress={() => void submit()}
        />
        <SendAgain sentAt={flow.sentAt} />
      </Card>
    </FieldsLock>
  );
}

interface NewPasswordFieldProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  testID: string;
}

/**
 * Both password fields share these settings. Automatic capitals must be off, since the user
 * couldn't see a changed letter in a masked field.
 */
function NewPasswordField(props: NewPasswordFieldProps) {
  return <TextField {...props} secureTextEntry autoCapitalize="none" autoComplete="new-password" ltr />;
}

function SendAgain({ sentAt }: { sentAt: number }) {
  // `sentAt` is in milliseconds, hence the factor: a wait of 120 seconds would end 120,000 after
  // `sentAt`. As the moment of sending is part of the flow, leaving the screen and coming back
  // doesn't restart the countdown.
  const secondsLeft = useSecondsUntil(sentAt + OTP_SECONDS * 1000);
  if (secondsLeft > 0) {
    return (
      <AppText variant="caption" tone="muted" style={styles.centred}>
        {`ارسال دوباره کد تا ${toPersianDigits(formatCountdown(secondsLeft))}`}
      </AppText>
    );
  }
  // This button requests no code itself. Clearing the flow leads back to the first step, where a
  // new captcha has to be solved, and whatever was typed here is lost.
  return (
    <AppButton
      testID="btn-password-resend"
      title="ارسال دوباره کد"
      variant="secondary"
      onPress={() => setPasswordFlow(null)}
    />
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
