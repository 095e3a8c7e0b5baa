/*
 * Joins a label, a framed input and an error text into one form field. The error marks the frame
 * and, unless hidden, appears below it. Props that aren't named here go on to the input.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { FieldError } from './FieldError';
import { FieldFrame } from './FieldFrame';
import { FieldInput, type FieldInputProps } from './FieldInput';
import { useFocus } from './useFocus';

interface TextFieldProps extends FieldInputProps {
  label: string;
  /**
   * An empty string counts as no error.
   */
  error?: string;
  /** Only marks the frame, for a screen that shows the message elsewhere. */
  hideErrorText?: boolean;
  leading?: ReactNode;
  trailing?: ReactNode;
  testID: string;
}

export function TextField({
  label,
  error,
  hideErrorText = false,
  accessibilityLabel = label,
  leading,
  trailing,
  ...input
}: TextFieldProps) {
  const { space } = useTheme();
  // The hook wraps the caller's own focus handlers. `focusProps` must come after `input` below, or
  // those handlers would replace the wrapped ones and the frame would miss the focus.
  const [isFocused, focusProps] = useFocus(input);
  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label">{label}</AppText>
      <FieldFrame focused={isFocused} invalid={!!error}>
        {leading}
        <FieldInput {...input} {...focusProps} accessibilityLabel={accessibilityLabel} />
        {trailing}
      </FieldFrame>
      {!!error && !hideErrorText && <FieldError text={error} />}
    </View>
  );
}
