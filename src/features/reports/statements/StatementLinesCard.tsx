/*
 * Draws one slice of a card, so that a list can render a long card line by line. The slices look
 * like one card only if they follow each other without gaps and the caller marks the first and the
 * last correctly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

interface StatementLinesCardProps {
  title: string;
  subtitle: string;
  /**
   * A list with a single line sets both flags, and its slice then has the title and all the
   * borders.
   */
  isFirst: boolean;
  isLast: boolean;
  children: ReactNode;
}

/** One line's part of a card that is too long to be rendered at once. The first part has the title. */
export function StatementLinesCard({ title, subtitle, isFirst, isLast, children }: StatementLinesCardProps) {
  const { color, component, space } = useTheme();
  const radius = component.cardRadius;
  // Only the outer slices get a horizontal border and rounded corners. On a middle slice they
  // would cut the card apart.
  return (
    <View
      style={[
        styles.slice,
        { paddingHorizontal: space[2], backgroundColor: color.bgSurface, borderColor: color.borderSubtle },
        isFirst && { borderTopWidth: 1, borderTopStartRadius: radius, borderTopEndRadius: radius },
        isLast && { borderBottomWidth: 1, borderBottomStartRadius: radius, borderBottomEndRadius: radius },
        isLast && { paddingBottom: space[3] },
      ]}
    >
      {isFirst && (
        <View style={{ paddingHorizontal: space[2], paddingVertical: space[3] }}>
          <AppText variant="heading5" accessibilityRole="header">
            {title}
          </AppText>
          <AppText variant="caption" tone="muted">
            {subtitle}
          </AppText>
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The side borders are on each slice, so they run down the whole card.
 */
const styles = StyleSheet.create({ slice: { borderStartWidth: 1, borderEndWidth: 1 } });
