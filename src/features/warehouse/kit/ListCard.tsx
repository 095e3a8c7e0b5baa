import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { cardSurface, Icon } from '@/patterns';

interface ListCardProps {
  /** What a screen reader says for the card. */
  label: string;
  onPress?: () => void;
  /** What a screen reader says for the button that opens the row's actions. */
  moreLabel?: string;
  onMore?: () => void;
  /** Set while the user selects rows. A press on a faded card still works, and tells why it can't be selected. */
  selection?: { selected: boolean; faded: boolean };
  /** The row needs a decision from the user. */
  hasWarning?: boolean;
  children: ReactNode;
  testID: string;
}

/** The frame of a row in a warehouse list. A button as high as the card opens the row's actions. */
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
  // A shadow makes the border thicker, so that the content doesn't move when the card is selected.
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
