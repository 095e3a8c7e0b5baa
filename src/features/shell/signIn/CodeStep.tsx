/*
 * Takes the one-time code sent to a mobile number and signs the user in with it. A completed code
 * and the button both go through signIn to the login flow. If the flow comes back with profiles,
 * ProfileStep replaces the form and carries on with the same flow. A countdown runs below the form
 * and gives way to a button that leads back to the login page.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { AppButton, AppText, InlineMessage, OtpInput, useTheme } from '@/design';

import { AuthLayout } from './AuthLayout';
import { takeDevOtp } from './devOtp';
import { DevOtpHint } from './DevOtpHint';
import { ProfileStep } from './ProfileStep';
import { formatCountdown, OTP_LENGTH, OTP_SECONDS } from './rules';
import { useLoginFlow } from './useLoginFlow';
import { useSecondsUntil } from './useSecondsUntil';

export function CodeStep({ mobileNumber }: { mobileNumber: string }) {
  const router = useRouter();
  const { space } = useTheme();
  const flow = useLoginFlow();
  // The function itself is passed, not its result, so the code is taken at mount and not again on
  // each render.
  const [devOtp] = useState(takeDevOtp);
  const [code, setCode] = useState('');
  const [hasTried, setHasTried] = useState(false);
  // A fixed point in time in milliseconds, set at mount. Later renders don't move it, so typing a
  // digit can't restart the countdown.
  const [deadline] = useState(() => Date.now() + OTP_SECONDS * 1000);
  const secondsLeft = useSecondsUntil(deadline);

  // Returns to the login page already in the stack instead of opening a second one on top.
  const backToLogin = () => router.dismissTo('/login');

  function signIn(otp: string) {
    setHasTried(true);
    // A short code only sets hasTried, which brings up its error. The check of isPending prevents
    // a second request, for example when the button is pressed right after the last digit has
    // already submitted the code.
    if (otp.length === OTP_LENGTH && !flow.isPending) flow.submit({ mobileNumber, otp }, () => makeRoom(otp));
  }

  /** Clears a refused code, since full boxes accept no more digits. A newer code stays. */
  function makeRoom(refused: string) {
    // Compares with the text at the time of the refusal: if the user has changed the code while
    // the request ran, the two differ and the typing is kept.
    setCode(typed => (typed === refused ? '' : typed));
    // Without this, the emptied boxes would show the error for a missing code next to the message
    // about the refusal.
    setHasTried(false);
  }

  // Stands after the hooks, because their number must not change between renders. An empty list is
  // truthy, so it opens the profile step as well.
  if (flow.profiles) {
    return (
      <ProfileStep testID="screen-otp-profiles" flow={flow} profiles={flow.profiles} onBack={backToLogin} />
    );
  }
  return (
    <AuthLayout
      testID="screen-otp"
      title="کد تایید را وارد کنید"
      subtitle={`کد تایید به شماره ${formatCode(mobileNumber)} ارسال شد.`}
    >
      <DevOtpHint testID="btn-dev-otp" code={devOtp} onFill={setCode} />
      <OtpInput
        testID="input-otp"
        label="کد تایید"
        length={OTP_LENGTH}
        value={code}
        onChange={setCode}
        onComplete={signIn}
        error={hasTried ? codeError(code) : undefined}
        autoFocus
      />
      {flow.error && <InlineMessage tone="danger" text={flow.error} testID="login-error" />}
      <AppButton testID="btn-login-otp" title="ورود" loading={flow.isPending} onPress={() => signIn(code)} />
      <View style={[styles.centred, { gap: space[3] }]}>
        {secondsLeft > 0 ? (
          <AppText tone="secondary" accessibilityRole="timer">
            {toPersianDigits(formatCountdown(secondsLeft))}
          </AppText>
        ) : (
          <AppButton
            testID="btn-otp-back"
            title="بازگشت به صفحه ورود"
            variant="secondary"
            onPress={backToLogin}
          />
        )}
        <Pressable testID="btn-change-mobile" accessibilityRole="link" hitSlop={10} onPress={backToLogin}>
          <AppText variant="label" tone="accent">
            تغییر شماره موبایل
          </AppText>
        </Pressable>
      </View>
    </AuthLayout>
  );
}

/**
 * An empty code and a short one get different texts. A full code gives undefined, so the boxes
 * show no error for it.
 */
function codeError(code: string): string | undefined {
  if (code === '') return 'کد تایید را وارد کنید';
  return code.length < OTP_LENGTH ? `کد تایید باید شامل ${toPersianDigits(OTP_LENGTH)} عدد باشد` : undefined;
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
