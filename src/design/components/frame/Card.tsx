/*
 * Frames content in the shared card surface, with an optional title row above it. The body is
 * either the children or a centred message, as `isEmpty` says; the title row stays in both cases.
 * `RevealArea` is the outer element, so the card's style and `testID` go to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { Badge } from '../display/Badge';
import { RevealArea } from '../money/RevealArea';
import { cardSurface } from './cardSurface';

/**
 * Keeps an empty card from collapsing to one line of text; a longer message can still make it
 * taller.
 */
const EMPTY_LINE_HEIGHT = 96;

interface CardProps {
  title?: string;
  subtitle?: string;
  /** The figures are current: they don't depend on the period that the screen shows. */
  live?: boolean;
  /**
   * Shown in the title row, so without a title they don't appear. The same goes for `subtitle` and
   * `live`.
   */
  actions?: ReactNode;
  /**
   * The caller decides this; the card doesn't look at its children. If true, they are not mounted
   * at all.
   */
  isEmpty?: boolean;
  emptyMessage?: string;
  children?: ReactNode;
  testID?: string;
}

export function Card({
  title,
  subtitle,
  live = false,
  actions,
  isEmpty = false,
  emptyMessage = 'در این بازه داده‌ای نیست',
  children,
  testID,
}: CardProps) {
  const theme = useTheme();
  return (
    <RevealArea
      testID={testID}
      inset={theme.space[2]}
      style={[cardSurface(theme), { padding: theme.space[4], gap: theme.space[3] }]}
    >
      {!!title && <CardTitle title={title} subtitle={subtitle} live={live} actions={actions} />}
      {isEmpty ? (
        <View style={styles.empty}>
          <AppText tone="muted" style={styles.emptyText}>
            {emptyMessage}
          </AppText>
        </View>
      ) : (
        children
      )}
    </RevealArea>
  );
}

interface CardTitleProps {
  title: string;
  subtitle?: string;
  live: boolean;
  actions?: ReactNode;
}

/**
 * The titles take all the width that `actions` leave, which pushes those to the end of the row.
 */
function CardTitle({ title, subtitle, live, actions }: CardTitleProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      <View style={styles.titles}>
        <View style={[styles.row, { gap: space[2] }]}>
          <AppText variant="heading5" accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          {live && <Badge label="اکنون" tone="info" />}
        </View>
        {!!subtitle && (
          <AppText variant="caption" tone="muted">
            {subtitle}
          </AppText>
        )}
      </View>
      {actions}
    </View>
  );
}

/**
 * `title` may shrink, so a long one is cut off with an ellipsis and the badge beside it stays
 * visible. It doesn't grow, so the badge follows right after a short one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1 },
  title: { flexShrink: 1 },
  empty: { minHeight: EMPTY_LINE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  emptyText: { textAlign: 'center' },
});
