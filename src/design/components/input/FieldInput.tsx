import { type Ref, useContext } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { typedFrom } from '../../theme/textFlow';
import { fonts } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';
import { SheetArrivalContext } from '../sheet/sheetArrival';
import { SteadyInput } from './SteadyInput';

export interface FieldInputProps extends TextInputProps {
  /** For numbers and codes. The placeholder of an empty field stays at the right, as in the other fields. */
  ltr?: boolean;
  ref?: Ref<TextInput>;
}

/** A text input with the app's font, which fills its frame. */
export function FieldInput({ ltr = false, autoFocus = false, style, ...rest }: FieldInputProps) {
  const { color, fontSize, space } = useTheme();
  // Android opens no keyboard while a sheet slides in, so the input is mounted again after that, with `autoFocus`.
  const takesFocus = useContext(SheetArrivalContext) && autoFocus;
  return (
    <SteadyInput
      key={String(takesFocus)}
      autoFocus={takesFocus}
      placeholderTextColor={color.textDisabled}
      // The phone's own colour would be teal.
      cursorColor={color.accentDefault}
      selectionColor={color.primary200}
      selectionHandleColor={color.accentDefault}
      {...rest}
      style={[
        style,
        typedFrom(ltr ? 'left' : 'right'),
        {
          flex: 1,
          minWidth: 0,
          alignSelf: 'stretch',
          paddingHorizontal: 0,
          paddingVertical: space[2],
          color: color.textPrimary,
          fontFamily: fonts.regular,
          fontSize: fontSize.md,
          textAlign: ltr && rest.value ? 'left' : 'right',
          textAlignVertical: rest.multiline ? 'top' : 'center',
          outlineStyle: 'solid',
          outlineWidth: 0,
        },
      ]}
    />
  );
}
