/*
 * Shows a centred card with a glyph in a circle, a title and, if there is one, a description. The
 * card and circle come from `StateCard.tsx`, so this look stays in step with the error card. It
 * keeps no state, and an empty description leaves no blank line or extra gap.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../theme/AppText';
import type { GlyphName } from '../../theme/glyphs';
import { useTheme } from '../../theme/ThemeProvider';
import { GlyphCircle, StateCard } from './StateCard';

/**
 * `GlyphCircle` draws the glyph at half this size, so 28.
 */
const CIRCLE = 56;

interface EmptyStateProps {
  title: string;
  description?: string;
  icon?: GlyphName;
  testID?: string;
}

/** Shown if there is nothing, nothing was found, or the user may not see it. */
export function EmptyState({ title, description, icon = 'tray-remove', testID }: EmptyStateProps) {
  const { color, space } = useTheme();
  return (
    <StateCard gap={space[2]} testID={testID}>
      <GlyphCircle name={icon} size={CIRCLE} color={color.textMuted} background={color.bgSurfaceSunken} />
      <AppText variant="heading5" style={styles.text}>
        {title}
      </AppText>
      {!!description && (
        <AppText variant="label" tone="muted" style={styles.text}>
          {description}
        </AppText>
      )}
    </StateCard>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
});
