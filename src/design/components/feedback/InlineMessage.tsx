/*
 * Shows a line of text with a glyph in a bordered box. The tone decides the glyph, the colours and
 * whether a screen reader treats the box as an alert, which only `danger` does.
 */
import { StyleSheet, View } from 'react-native';

import { withIsolatedCodes } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import type { GlyphName } from '../../theme/glyphs';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';

/**
 * The `Record` type makes a new tone fail to compile until it has a glyph. Three tones share the
 * information glyph, so only their colours tell them apart.
 */
const GLYPHS: Record<Tone, GlyphName> = {
  info: 'information-outline',
  success: 'check-circle-outline',
  warning: 'alert-outline',
  danger: 'alert-circle-outline',
  accent: 'information-outline',
  neutral: 'information-outline',
};

interface InlineMessageProps {
  text: string;
  tone?: Tone;
  testID?: string;
}

export function InlineMessage({ text, tone = 'info', testID }: InlineMessageProps) {
  const theme = useTheme();
  const colors = toneColors(theme, tone);
  return (
    <View
      testID={testID}
      accessibilityLiveRegion="polite"
      accessibilityRole={tone === 'danger' ? 'alert' : undefined}
      style={[
        styles.row,
        {
          gap: theme.space[2],
          padding: theme.space[3],
          borderRadius: theme.radius.md,
          borderColor: colors.border,
          backgroundColor: colors.bg,
        },
      ]}
    >
      <Icon name={GLYPHS[tone]} size={theme.iconSize.md} color={colors.fg} />
      <AppText variant="label" style={[styles.text, { color: colors.fg }]}>
        {withIsolatedCodes(text)}
      </AppText>
    </View>
  );
}

/**
 * The row breaks by the text's basis of 120, not by its real length. With an icon of 20 and a gap
 * of 8, 148 of inner width keeps both on one line, and the text grows over the rest. `maxWidth`
 * matters where the row is narrower than 120.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', borderWidth: 1 },
  // In a narrow card, the text wraps below the icon. If it could shrink, a phone would squeeze it in beside the icon.
  text: { flexGrow: 1, flexShrink: 0, flexBasis: 120, maxWidth: '100%' },
});
