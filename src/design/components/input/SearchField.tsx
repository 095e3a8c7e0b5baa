/*
 * A search box whose text belongs to the caller. Typing and the clear button both report through
 * `onChangeText`, the button with an empty string. The input's focus events go through `useFocus`,
 * and the resulting flag draws the frame's underline. The spinner and the clear button don't
 * depend on each other, so both can stand behind the text while results load.
 */
import { ActivityIndicator } from 'react-native';

import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { ClearButton } from './ClearButton';
import { FieldFrame } from './FieldFrame';
import { FieldInput } from './FieldInput';
import { useFocus } from './useFocus';

interface SearchFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  accessibilityLabel?: string;
  /** The results for the new text are loading. */
  busy?: boolean;
  onFocus?: () => void;
  /**
   * Also the base for the clear button: `search` gives `search-clear`, which exists only while
   * there is text.
   */
  testID: string;
}

export function SearchField({
  value,
  onChangeText,
  placeholder,
  accessibilityLabel,
  busy = false,
  onFocus,
  testID,
}: SearchFieldProps) {
  const { color } = useTheme();
  const [isFocused, focusProps] = useFocus({ onFocus });
  return (
    <FieldFrame focused={isFocused}>
      <Icon name="magnify" size={20} color={color.textMuted} />
      <FieldInput
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        accessibilityRole="search"
        accessibilityLabel={accessibilityLabel}
        returnKeyType="search"
        autoCorrect={false}
        {...focusProps}
        testID={testID}
      />
      {busy && (
        <ActivityIndicator accessibilityLabel="در حال جستجو" size="small" color={color.accentDefault} />
      )}
      {value !== '' && (
        <ClearButton label="پاک کردن جستجو" onPress={() => onChangeText('')} testID={`${testID}-clear`} />
      )}
    </FieldFrame>
  );
}
