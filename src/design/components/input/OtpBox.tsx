/*
 * Draws one digit of a code in a square box. It holds no state and takes no keys: the parent
 * passes the digit, in Latin form, and says which box is active.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';

interface OtpBoxProps {
  digit: string;
  active: boolean;
  invalid: boolean;
}

export function OtpBox({ digit, active, invalid }: OtpBoxProps) {
  const { color, component, controlHeight } = useTheme();
  // An error colour replaces this one below, so in an invalid code only the width of 2 marks the
  // active box.
  const border = active ? color.accentDefault : component.fieldBorder;
  return (
    <View
      style={{
        width: controlHeight.lg,
        // On a narrow phone, a long code makes all boxes smaller.
        flexShrink: 1,
        aspectRatio: 1,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: active ? 2 : 1,
        borderColor: invalid ? component.fieldErrorBorder : border,
        borderRadius: component.fieldRadius,
        backgroundColor: component.fieldBg,
      }}
    >
      <AppText variant="heading4">{toPersianDigits(digit)}</AppText>
    </View>
  );
}
