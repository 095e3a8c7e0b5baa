import { Redirect, useLocalSearchParams } from 'expo-router';

import { isValidMobile } from '@/core/mobile';

import { CodeStep } from './CodeStep';

/** Reached right after a code was sent; without the number that it went to there is nothing to do here. */
export function OtpScreen() {
  const { mobile = '' } = useLocalSearchParams<{ mobile?: string }>();
  return isValidMobile(mobile) ? <CodeStep mobileNumber={mobile} /> : <Redirect href="/login" />;
}
