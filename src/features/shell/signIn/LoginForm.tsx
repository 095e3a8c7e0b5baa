/*
 * Draws the sign-in form: a switch between password and one-time code, the mobile number, and
 * below it the part for the chosen method. The number and the password belong to the parent and
 * come in as props, while the method, the notice and the `hasTried` flag live here. The mounted
 * part raises `hasTried` when the user tries to go on, and the number field then shows its error
 * too. A number that becomes valid moves the focus on to that part.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { appConfig } from '@/core/config';
import { toPersianDigits } from '@/core/format/digits';
import { isValidMobile, MOBILE_LENGTH, typedMobile } from '@/core/format/mobile';
import { AppText, InlineMessage, SegmentedControl, TextField, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { useRecordingMode } from '../start/recordingMode';
import { fa } from '../texts';
import { CodeRequest } from './CodeRequest';
import { LoginBackdrop } from './LoginBackdrop';
import { PasswordSignIn } from './PasswordSignIn';
import type { LoginFlow } from './useLoginFlow';

type Method = 'password' | 'otp';

/**
 * The casts keep `value` typed as `Method`; without them it would widen to `string` and no longer
 * fit `changeMethod`. Each icon is a function, so that the control can pass in the colour.
 */
const METHODS = [
  {
    value: 'password' as Method,
    label: 'رمز عبور ثابت',
    icon: (color: string) => <Icon name="lock-outline" size={18} color={color} />,
  },
  {
    value: 'otp' as Method,
    label: 'رمز یک‌بار مصرف',
    icon: (color: string) => <Icon name="message-processing-outline" size={18} color={color} />,
  },
];

interface LoginFormProps {
  flow: LoginFlow;
  mobileNumber: string;
  onMobileNumber: (mobileNumber: string) => void;
  password: string;
  onPassword: (password: string) => void;
}

export function LoginForm({ flow, mobileNumber, onMobileNumber, password, onPassword }: LoginFormProps) {
  const { color, space } = useTheme();
  const isRecording = useRecordingMode();
  const [method, setMethod] = useState<Method>('password');
  // Shared by the number field and the part below it, so that one attempt reveals the errors of
  // both.
  const [hasTried, setHasTried] = useState(false);
  const [notice, setNotice] = useState<string | null>(null);
  // Both parts receive this ref, but one is mounted at a time, so it points to the field of the
  // current method.
  const nextField = useRef<{ focus(): void }>(null);

  // A new method starts without the errors and the notice of the previous one. The mobile number
  // stays.
  function changeMethod(next: Method) {
    setMethod(next);
    setHasTried(false);
    setNotice(null);
    flow.clearError();
    // The password is held by the parent and would outlive its field, so it's emptied here when
    // the user leaves for the one-time code.
    if (next === 'otp') onPassword('');
  }

  // Stores what `typedMobile` makes of the text, not the raw text, so the later checks work on the
  // same value that the field shows.
  function changeMobile(text: string) {
    const typed = typedMobile(text);
    onMobileNumber(typed);
    // Moves on when an edit has produced a valid number. A change event that leaves the number as
    // it was doesn't take the focus away. The ref may still be null, hence the `?.`.
    if (typed !== mobileNumber && isValidMobile(typed)) nextField.current?.focus();
  }

  return (
    <LoginBackdrop testID="screen-login" footer={<LoginFooter />}>
      <View style={{ gap: space[4] }}>
        <SegmentedControl
          testID="login-method"
          accessibilityLabel="روش ورود"
          options={METHODS}
          value={method}
          onChange={changeMethod}
          tint
        />
        <TextField
          testID="input-mobile"
          label="شماره موبایل"
          placeholder="۰۹۱۲ ۳۴۵ ۶۷۸۹"
          value={mobileNumber}
          onChangeText={changeMobile}
          error={mobileError(mobileNumber, hasTried)}
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          ltr
          trailing={<Icon name="cellphone" size={20} color={color.textMuted} />}
        />
        {method === 'password' ? (
          <PasswordSignIn
            ref={nextField}
            flow={flow}
            mobileNumber={mobileNumber}
            password={password}
            onPassword={onPassword}
            hasTried={hasTried}
            onHasTried={setHasTried}
            onForgotten={() => setNotice('بازیابی رمز عبور در نسخهٔ بعدی اضافه می‌شود.')}
          />
        ) : (
          <CodeRequest
            ref={nextField}
            mobileNumber={mobileNumber}
            hasTried={hasTried}
            onHasTried={setHasTried}
          />
        )}
        {notice && <InlineMessage text={notice} testID="login-notice" />}
        {appConfig.appEnv !== 'production' && !isRecording && (
          <AppText variant="caption" tone="muted">
            {`محیط: ${appConfig.appEnv} · ${appConfig.apiRoot}`}
          </AppText>
        )}
      </View>
    </LoginBackdrop>
  );
}

/** No error while the user is still typing the number. */
function mobileError(mobileNumber: string, hasTried: boolean): string | undefined {
  // The empty number has its own message, so it's checked before the general one.
  if (hasTried && mobileNumber === '') return 'شماره موبایل را وارد کنید';
  if (isValidMobile(mobileNumber)) return undefined;
  // A number that is too short stays without an error until the first attempt. One that has
  // reached `MOBILE_LENGTH` and is still not valid is reported at once.
  return hasTried || mobileNumber.length >= MOBILE_LENGTH ? 'شماره موبایل معتبر نمی‌باشد' : undefined;
}

function LoginFooter() {
  return (
    <>
      <AppText variant="caption" tone="secondary">
        {`نسخه ${toPersianDigits(appConfig.version)}`}
      </AppText>
      <AppText variant="caption" tone="secondary">
        {fa.about.copyright}
      </AppText>
    </>
  );
}
