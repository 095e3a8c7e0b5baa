/*
 * Draws a card with a header that opens and closes its body. One boolean in local state decides
 * everything: the chevron, the spoken expanded state, and whether the summary or the children are
 * rendered. The parent sets the starting state but is not told about later toggles.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { cardSurface } from '../frame/cardSurface';

interface CollapsibleCardProps {
  title: string;
  subtitle?: string;
  /**
   * Read on the first render alone, as the initial value of the state. Changing it later neither
   * opens nor closes a mounted card.
   */
  defaultExpanded?: boolean;
  /** Shown while the card is closed: a total, a count, a badge. */
  summary?: ReactNode;
  children?: ReactNode;
  /**
   * Required, because the id of the header is built from it: "card-cheques" gives
   * "card-cheques-toggle".
   */
  testID: string;
}

export function CollapsibleCard({
  title,
  subtitle,
  defaultExpanded = false,
  summary,
  children,
  testID,
}: CollapsibleCardProps) {
  const theme = useTheme();
  // Closing removes the children from the tree, so state kept inside them is lost and starts
  // afresh at the next opening.
  const [expanded, setExpanded] = useState(defaultExpanded);

  // The double negation on subtitle turns an empty string into false, since React Native does not
  // accept a bare string outside a Text. The toggle computes from the previous state, so two quick
  // presses cancel out even if they are handled before a render.
  return (
    <View testID={testID} style={cardSurface(theme)}>
      <Pressable
        testID={`${testID}-toggle`}
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={expanded}
        onPress={() => setExpanded(open => !open)}
        style={({ pressed }) => [
          styles.header,
          {
            gap: theme.space[2],
            padding: theme.space[4],
            paddingBottom: expanded ? theme.space[3] : theme.space[4],
            borderRadius: theme.component.cardRadius,
            backgroundColor: pressed ? theme.color.bgSurfaceSunken : undefined,
          },
        ]}
      >
        <View style={[styles.texts, { columnGap: theme.space[2] }]}>
          <View style={styles.titles}>
            <AppText variant="heading5" numberOfLines={1}>
              {title}
            </AppText>
            {!!subtitle && (
              <AppText variant="caption" tone="muted">
                {subtitle}
              </AppText>
            )}
          </View>
          {!expanded && summary && <View style={styles.summary}>{summary}</View>}
        </View>
        <Icon
          name={expanded ? 'chevron-up' : 'chevron-down'}
          size={theme.iconSize.lg}
          color={theme.color.textSecondary}
        />
      </Pressable>
      {expanded && (
        <View
          style={{ gap: theme.space[3], paddingHorizontal: theme.space[4], paddingBottom: theme.space[4] }}
        >
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // If the title had less room than this, the summary wraps below it. On a phone, that fails if the title can shrink.
  titles: { flexGrow: 1, flexBasis: 96 },
  summary: { flexShrink: 0, marginStart: 'auto', alignItems: 'flex-end' },
});
