/*
 * Draws the full amount as a centred, coloured line, either in place below a figure or floating in
 * a `RevealArea`. The area calculates with the fixed height below instead of measuring the line,
 * so a change to the padding, border or text variant has to be matched there.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';

/** The height of one line of text with its padding and border. */
export const FULL_AMOUNT_HEIGHT = 39;

interface FullAmountLineProps {
  full: string;
  /**
   * Comes last, so the area can position the line and hide it until its place is known.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function FullAmountLine({ full, style, testID }: FullAmountLineProps) {
  const theme = useTheme();
  const { fg, bg, border } = toneColors(theme, 'info');
  return (
    <View
      testID={testID}
      accessibilityLiveRegion="polite"
      style={[
        {
          padding: theme.space[2],
          borderWidth: 1,
          borderRadius: theme.radius.md,
          borderColor: border,
          backgroundColor: bg,
        },
        style,
      ]}
    >
      <AppText variant="label" style={{ color: fg, textAlign: 'center' }}>
        {`مبلغ کامل: ${full}`}
      </AppText>
    </View>
  );
}
