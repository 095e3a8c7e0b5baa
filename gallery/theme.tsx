/*
 * Displays the theme's text variants, text tones and colour tones as samples. Variants and most
 * colour tones are read from the theme modules, so additions there appear by themselves, whereas
 * the text tones are written out one by one and must be extended by hand.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';
import { AppText } from '@/design/theme/AppText';
import type { TextVariant } from '@/design/theme/theme';
import { useTheme } from '@/design/theme/ThemeProvider';
import { toneColors, TONE_CYCLE } from '@/design/theme/tones';

/**
 * Mixes letters, digits and separators, so each variant shows all three.
 */
const SAMPLE = 'فروش امروز ۱٬۲۵۰٬۰۰۰ ریال';

export default function ThemePage() {
  const theme = useTheme();
  // Object.keys is typed as string[], hence the cast to TextVariant. The onAccent sample sets the
  // accent colour behind itself, since that tone is meant for text on it. 'neutral' is appended to
  // TONE_CYCLE, and because the tone is the key, the cycle must not contain it as well.
  return (
    <Screen>
      <Card title="سبک‌های متن">
        {(Object.keys(theme.text) as TextVariant[]).map(variant => (
          <View key={variant}>
            <AppText variant="caption" tone="muted">
              {variant}
            </AppText>
            <AppText variant={variant}>{SAMPLE}</AppText>
          </View>
        ))}
      </Card>
      <Card title="لحن متن">
        <AppText>primary</AppText>
        <AppText tone="secondary">secondary</AppText>
        <AppText tone="muted">muted</AppText>
        <AppText tone="accent">accent</AppText>
        <AppText tone="danger">danger</AppText>
        <AppText tone="onAccent" style={{ backgroundColor: theme.color.accentDefault }}>
          onAccent
        </AppText>
      </Card>
      <Card title="لحن رنگ">
        {[...TONE_CYCLE, 'neutral' as const].map(tone => {
          // All three colours come from one call, so text, fill and border of a swatch belong to
          // the same tone.
          const { fg, bg, border } = toneColors(theme, tone);
          return (
            <View
              key={tone}
              style={[styles.swatch, { borderColor: border, backgroundColor: bg, padding: theme.space[2] }]}
            >
              <AppText variant="label" style={{ color: fg }}>
                {tone}
              </AppText>
            </View>
          );
        })}
      </Card>
    </Screen>
  );
}

/**
 * Holds only what does not depend on the theme; colours and padding are added during rendering.
 */
const styles = StyleSheet.create({ swatch: { borderWidth: 1 } });
