import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type FocusProps = Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus' | 'onBlur'>;

/** Whether a field has the focus, with the props that it needs to know. */
export function useFocus({ selectTextOnFocus, onFocus, onBlur }: FocusProps): [boolean, FocusProps] {
  const [isFocused, setIsFocused] = useState(false);
  const props: FocusProps = {
    // Android selects the text again when a focused field is laid out anew, and the next key would replace it all.
    selectTextOnFocus: selectTextOnFocus && !isFocused,
    onFocus(event) {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
  return [isFocused, props];
}
