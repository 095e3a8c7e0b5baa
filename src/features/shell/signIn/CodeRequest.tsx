/*
 * Asks for a one-time code once the captcha is filled in, then opens the page where the code is
 * entered. The mobile number and the hasTried flag belong to the parent; the captcha's id and
 * answer live here and are filled by CaptchaField. A failed request brings a new captcha and a
 * message.
 */
import { useRouter } from 'expo-router';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { appConfig } from '@/core/config';
import { toPersianDigits } from '@/core/format/digits';
import { isValidMobile } from '@/core/format/mobile';
import { errorText } from '@/core/server/apiError';
import { AppButton, InlineMessage } from '@/design';

import { CaptchaField, type CaptchaFieldHandle } from './CaptchaField';
import { useSendOtp } from './changes';
import { handedOutCode, setDevOtp } from './devOtp';
import { CAPTCHA_LENGTH } from './rules';

interface CodeRequestProps {
  mobileNumber: string;
  hasTried: boolean;
  onHasTried: (hasTried: boolean) => void;
  ref?: Ref<{ focus(): void }>;
}

export function CodeRequest({ mobileNumber, hasTried, onHasTried, ref }: CodeRequestProps) {
  const router = useRouter();
  const { mutate: sendOtp, isPending } = useSendOtp();
  const [captchaId, setCaptchaId] = useState('');
  const [captchaAnswer, setCaptchaAnswer] = useState('');
  const [error, setError] = useState<string | null>(null);
  const captcha = useRef<CaptchaFieldHandle>(null);
  // Hands focus on to the captcha's own handle, so a parent can reach the field without knowing
  // what stands inside.
  useImperativeHandle(ref, () => ({ focus: () => captcha.current?.focus() }));

  function requestCode() {
    onHasTried(true);
    // Stops only after hasTried is set, so that the parent can react to a wrong number. No request
    // is sent, and the captcha stays unused.
    if (!isValidMobile(mobileNumber)) return;
    setError(null);
    sendOtp(
      { mobileNumber, captchaId, captchaAnswer },
      {
        // The flag is reset because a return to this page loads a new captcha and clears the
        // answer, which would otherwise show as an error at once.
        onSuccess(answer) {
          onHasTried(false);
          // Must come before the push, since the code page takes this value when it mounts. In
          // production it is null whatever the answer holds.
          setDevOtp(appConfig.appEnv === 'production' ? null : handedOutCode(answer, mobileNumber));
          router.push({ pathname: '/otp', params: { mobile: mobileNumber } });
        },
        onError(failure) {
          // The new captcha clears the answer, which must not show as another error.
          onHasTried(false);
          captcha.current?.refresh();
          setError(errorText(failure, 'کد امنیتی وارد شده صحیح نمی‌باشد'));
        },
      },
    );
  }

  return (
    <>
      <CaptchaField
        ref={captcha}
        value={captchaAnswer}
        onChange={setCaptchaAnswer}
        onCaptchaId={setCaptchaId}
        error={hasTried ? answerError(captchaAnswer) : undefined}
      />
      {error && <InlineMessage tone="danger" text={error} testID="otp-error" />}
      <AppButton
        testID="btn-send-otp"
        title="ارسال رمز یک‌بار مصرف"
        disabled={captchaAnswer.length !== CAPTCHA_LENGTH}
        loading={isPending}
        onPress={requestCode}
      />
    </>
  );
}

/**
 * An empty answer and one of the wrong length get different texts; undefined means that there is
 * no error.
 */
function answerError(answer: string): string | undefined {
  if (answer === '') return 'کد امنیتی را وارد کنید';
  return answer.length === CAPTCHA_LENGTH
    ? undefined
    : `کد امنیتی باید ${toPersianDigits(CAPTCHA_LENGTH)} رقم باشد`;
}
