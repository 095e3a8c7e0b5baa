import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type FocusProps = Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus' | 'onBlur'>;

/** Returns whether a field has the focus, and the props that the field needs for this. */
export function useFocus({ selectTextOnFocus, onFocus, onBlur }: FocusProps): [boolean, FocusProps] {
  const [isFocused, setIsFocused] = useState(false);
  const props: FocusProps = {
    // Android selects the text again when a focused field gets a new layout, and the next key would replace all of it.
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
