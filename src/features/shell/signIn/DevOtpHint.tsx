/*
 * Shows a tappable message with the code in Persian digits. A tap hands `onFill` the code in Latin
 * digits, cut to `OTP_LENGTH`.
 */
import { Pressable } from 'react-native';

import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { InlineMessage } from '@/design';

import { useRecordingMode } from '../start/recordingMode';
import { OTP_LENGTH } from './rules';

interface DevOtpHintProps {
  code: string | null;
  onFill: (code: string) => void;
  testID: string;
  messageTestID?: string;
}

/** The code that a test server has sent in its answer. A tap fills it in. */
export function DevOtpHint({ code, onFill, testID, messageTestID }: DevOtpHintProps) {
  const isRecording = useRecordingMode();
  // Null and an empty code both show nothing, and so does recording mode. The hook above has to
  // run before this return, because hooks must run in the same order on each render.
  if (!code || isRecording) return null;
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      onPress={() => onFill(toLatinDigits(code).slice(0, OTP_LENGTH))}
    >
      <InlineMessage
        testID={messageTestID}
        text={`کد تایید (فقط محیط آزمایشی): ${toPersianDigits(code)} — برای پر کردن بزنید`}
      />
    </Pressable>
  );
}
