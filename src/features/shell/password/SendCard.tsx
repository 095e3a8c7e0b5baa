import { useRef, useState } from 'react';

import { appConfig, showsDevOtp } from '@/core/config';
import { formatCode } from '@/core/format/money';
import { AppButton, AppText, Card } from '@/design';

import { CaptchaField, type CaptchaFieldHandle } from '../signIn/CaptchaField';
import { useSendOtp } from '../signIn/changes';
import { handedOutCode } from '../signIn/devOtp';
import { CAPTCHA_LENGTH } from '../signIn/rules';
import { setPasswordFlow } from './passwordFlow';
import { failureText } from './rules';

/** The first step: the user solves a captcha, and gets a code by text message. */
export function SendCard({ mobile }: { mobile: string }) {
  const { mutateAsync: sendOtp, isPending } = useSendOtp();
  const [captchaId, setCaptchaId] = useState('');
  const [captchaAnswer, setCaptchaAnswer] = useState('');
  const [error, setError] = useState<string | null>(null);
  const captcha = useRef<CaptchaFieldHandle>(null);

  function send() {
    setError(null);
    // Uses the promise, because callbacks of `mutate` aren't called after the user has left the screen.
    sendOtp({ mobileNumber: mobile, changePassword: true, captchaId, captchaAnswer }).then(
      answer => {
        const devOtp = showsDevOtp(appConfig.apiRoot) ? handedOutCode(answer, mobile) : null;
        setPasswordFlow({ mobile, sentAt: Date.now(), devOtp });
      },
      (failure: unknown) => {
        setError(failureText(failure));
        captcha.current?.refresh();
      },
    );
  }

  return (
    <Card testID="card-password-send" title="کد امنیتی و کد پیامکی">
      <AppText variant="label" tone="muted">
        {`کد پیامکی به شماره‌ی ${maskedMobile(mobile)} فرستاده می‌شود.`}
      </AppText>
      <CaptchaField
        ref={captcha}
        value={captchaAnswer}
        onChange={setCaptchaAnswer}
        onCaptchaId={setCaptchaId}
      />
      {error && (
        <AppText variant="label" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="polite">
          {error}
        </AppText>
      )}
      <AppButton
        testID="btn-password-send-code"
        title="ارسال کد پیامکی"
        disabled={captchaAnswer.length < CAPTCHA_LENGTH || captchaId === ''}
        loading={isPending}
        onPress={send}
      />
    </Card>
  );
}

/** `formatCode` isolates the number: the sentence around it would put the dots behind the digits. */
function maskedMobile(mobile: string): string {
  return formatCode(`••••${mobile.slice(-4)}`);
}
