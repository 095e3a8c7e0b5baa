import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { toLatinDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { LeftToRight } from '../frame/LeftToRight';
import { FieldError } from './FieldError';
import { OtpBox } from './OtpBox';

interface OtpInputProps {
  length: number;
  /** The digits typed so far, in Latin digits. */
  value: string;
  onChange: (code: string) => void;
  onComplete?: (code: string) => void;
  error?: string;
  autoFocus?: boolean;
  /** Lets the phone offer the code from an incoming text message. */
  smsAutofill?: boolean;
  label?: string;
  accessibilityLabel?: string;
  testID: string;
}

/** The boxes only show the digits. One transparent input in front of them gets all taps and keys. */
export function OtpInput({
  length,
  value,
  onChange,
  onComplete,
  error,
  autoFocus = false,
  smsAutofill = true,
  label,
  accessibilityLabel = label,
  testID,
}: OtpInputProps) {
  const { space } = useTheme();
  const [focused, setFocused] = useState(false);
  const activeBox = focused ? Math.min(value.length, length - 1) : -1;

  function acceptText(text: string) {
    const code = toLatinDigits(text)
      .replace(/[^0-9]/g, '')
      .slice(0, length);
    onChange(code);
    if (code.length === length && code !== value) onComplete?.(code);
  }

  return (
    <View style={{ gap: space[1] }}>
      {!!label && <AppText variant="label">{label}</AppText>}
      <LeftToRight style={[styles.row, { gap: space[2] }]}>
        {Array.from({ length }, (_, index) => (
          <OtpBox key={index} digit={value[index] ?? ''} active={index === activeBox} invalid={!!error} />
        ))}
        <TextInput
          value={value}
          onChangeText={acceptText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          autoFocus={autoFocus}
          keyboardType="number-pad"
          maxLength={length}
          textContentType={smsAutofill ? 'oneTimeCode' : 'none'}
          autoComplete={smsAutofill ? 'one-time-code' : 'off'}
          caretHidden
          accessibilityLabel={accessibilityLabel}
          testID={testID}
          style={styles.input}
        />
      </LeftToRight>
      {!!error && <FieldError text={error} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // With an opacity of 0, Android would hide it from screen readers, and offer no code from a message.
  input: { ...StyleSheet.absoluteFill, opacity: 0.01, color: 'transparent' },
});
