import { Redirect } from 'expo-router';

import { isValidMobile } from '@/core/format/mobile';
import { useRouteParams } from '@/patterns';

import { CodeStep } from './CodeStep';

/** Reached right after a code was sent; without the number that it went to there is nothing to do here. */
export function OtpScreen() {
  const { mobile } = useRouteParams('mobile');
  return isValidMobile(mobile) ? <CodeStep mobileNumber={mobile} /> : <Redirect href="/login" />;
}
