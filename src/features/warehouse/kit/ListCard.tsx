import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface, Icon } from '@/patterns';

interface ListCardProps {
  /** Spoken. */
  label: string;
  onPress?: () => void;
  /** Spoken for the button that opens the row's actions. */
  moreLabel?: string;
  onMore?: () => void;
  /** While rows are being chosen. A faded card still takes a press, so that the screen can say why it can't join. */
  selection?: { selected: boolean; faded: boolean };
  /** The row waits for something of the user's. */
  hasWarning?: boolean;
  children: ReactNode;
  testID: string;
}

/** The frame of a row in a warehouse list. Its actions lie behind a strip of the card's whole height. */
export function ListCard({
  label,
  onPress,
  moreLabel,
  onMore,
  selection,
  hasWarning,
  children,
  testID,
}: ListCardProps) {
  const theme = useTheme();
  const { color, iconSize, space } = theme;
  const tint = { backgroundColor: color.accentSubtle };
  // The second unit of the border is a shadow, so that nothing shifts when a card is chosen.
  const chosen = {
    ...tint,
    borderColor: color.accentDefault,
    boxShadow: `inset 0px 0px 0px 1px ${color.accentDefault}`,
  };

  return (
    <View
      style={[
        cardSurface(theme),
        styles.card,
        hasWarning && { borderColor: color.statusWarningBorder },
        selection?.selected && chosen,
        selection?.faded && styles.faded,
      ]}
    >
      <Pressable
        accessibilityRole={selection ? 'checkbox' : 'button'}
        accessibilityLabel={label}
        aria-checked={selection?.selected}
        disabled={!onPress}
        onPress={onPress}
        testID={testID}
        style={({ pressed }) => [styles.body, { padding: space[3], gap: space[2] }, pressed && tint]}
      >
        {children}
      </Pressable>
      {onMore && !selection && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={moreLabel}
          hitSlop={space[2]}
          onPress={onMore}
          testID={`${testID}-more`}
          style={({ pressed }) => [styles.more, { borderStartColor: color.borderSubtle }, pressed && tint]}
        >
          <Icon name="dots-vertical" size={iconSize.lg} color={color.textSecondary} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', overflow: 'hidden' },
  faded: { opacity: 0.45 },
  body: { flex: 1 },
  more: { width: 44, alignItems: 'center', justifyContent: 'center', borderStartWidth: 1 },
});
