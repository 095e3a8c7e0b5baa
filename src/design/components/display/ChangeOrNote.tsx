/*
 * Shows a figure's change as a coloured pill and, below it, a muted note; either can be missing.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';
import type { KpiItem } from './kpiRows';

/** The figure's change since the previous period, and its note. */
export function ChangeOrNote({ item: { change, note } }: { item: KpiItem }) {
  // The hook runs before the early return, as React needs the same hooks on every render.
  const theme = useTheme();
  // Without a change or note there is no element at all, so the card's layout gets no empty box.
  if (!change && !note) return null;
  const colors = toneColors(theme, pillTone(change?.tone));
  return (
    <View style={[styles.lines, { gap: theme.space[1] }]}>
      {!!change && (
        <View
          style={{
            paddingHorizontal: theme.space[2],
            borderRadius: theme.radius.full,
            backgroundColor: colors.bg,
          }}
        >
          <AppText variant="caption" style={{ color: colors.fg }}>
            {change.text}
          </AppText>
        </View>
      )}
      {!!note && (
        <AppText variant="caption" tone="muted">
          {note}
        </AppText>
      )}
    </View>
  );
}

/**
 * Only success and danger keep their colour. Any other tone, or none, becomes neutral.
 */
function pillTone(tone: string | undefined): Tone {
  return tone === 'success' || tone === 'danger' ? tone : 'neutral';
}

const styles = StyleSheet.create({
  lines: { alignItems: 'flex-end', flexShrink: 1 },
});
