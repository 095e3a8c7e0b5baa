import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { fonts } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';

export interface FieldInputProps extends TextInputProps {
  /** For numbers and codes. An empty one keeps its placeholder at the right, in line with the other fields. */
  ltr?: boolean;
  ref?: Ref<TextInput>;
}

/** The platform's text input in the kit's type, filling its frame. */
export function FieldInput({ ltr = false, style, ...rest }: FieldInputProps) {
  const { color, fontSize, space } = useTheme();
  return (
    <TextInput
      placeholderTextColor={color.textDisabled}
      {...rest}
      style={[
        style,
        {
          flex: 1,
          minWidth: 0,
          alignSelf: 'stretch',
          paddingHorizontal: 0,
          paddingVertical: space[2],
          color: color.textPrimary,
          fontFamily: fonts.regular,
          fontSize: fontSize.md,
          writingDirection: ltr ? 'ltr' : 'rtl',
          textAlign: ltr && rest.value ? 'left' : 'right',
          textAlignVertical: rest.multiline ? 'top' : 'center',
          outlineStyle: 'solid',
          outlineWidth: 0,
        },
      ]}
    />
  );
}
