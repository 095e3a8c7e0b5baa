import { Redirect } from 'expo-router';

import { isValidMobile } from '@/core/format/mobile';
import { useRouteParams } from '@/patterns';

import { CodeStep } from './CodeStep';

/** Opens after a code was sent. Without a valid mobile number, it leads back to the sign-in. */
export function OtpScreen() {
  const { mobile } = useRouteParams('mobile');
  return isValidMobile(mobile) ? <CodeStep mobileNumber={mobile} /> : <Redirect href="/login" />;
}
