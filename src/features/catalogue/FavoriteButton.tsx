/*
 * Draws the heart of an item and switches it on and off in the shop's favourites. `FavoriteButton`
 * only checks the market id, and `Heart` does the work: it looks the id up in the set from
 * `useFavorites` and passes the opposite state to `useToggleFavorite`. The heart keeps no state of
 * its own, so its look follows that set.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/design';
import { Icon, selectedButton } from '@/patterns';

import { useToggleFavorite } from './changes';
import { useFavorites } from './queries';

/**
 * Used for the icon and for the box around it, so the button keeps its size when the spinner takes
 * the icon's place. `hitSlop` widens the touch area beyond it.
 */
const HEART = 22;

interface FavoriteButtonProps {
  marketSourceBaseItemId: string | null | undefined;
  ownerNetworkId: string;
  /** The item's name, for screen readers. */
  title: string;
  testID: string;
}

/** The heart that adds a seller's item to the shop's favourites. Hidden if the item has no market id. */
export function FavoriteButton({ marketSourceBaseItemId, ...rest }: FavoriteButtonProps) {
  // The check sits outside `Heart` because hooks can't be called conditionally; inside, the id is
  // sure to be a non-empty string.
  return marketSourceBaseItemId ? <Heart marketSourceBaseItemId={marketSourceBaseItemId} {...rest} /> : null;
}

interface HeartProps extends FavoriteButtonProps {
  marketSourceBaseItemId: string;
}

function Heart({ marketSourceBaseItemId, ownerNetworkId, title, testID }: HeartProps) {
  const { color, space } = useTheme();
  // The button stays disabled until the favourites have been fetched: before that each item looks
  // unmarked, and a press would ask to add one that may already be there.
  const { data: favorites, isFetched } = useFavorites();
  const { run, isBusy } = useToggleFavorite(marketSourceBaseItemId, ownerNetworkId);
  const isFavorite = favorites?.has(marketSourceBaseItemId) ?? false;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isFavorite ? `حذف ${title} از منتخب‌ها` : `افزودن ${title} به منتخب‌ها`}
      {...selectedButton(isFavorite)}
      aria-busy={isBusy}
      disabled={!isFetched || isBusy}
      hitSlop={space[2]}
      onPress={() => void run(!isFavorite)}
      testID={testID}
      style={styles.heart}
    >
      {isBusy ? (
        <ActivityIndicator aria-hidden size="small" color={color.statusDangerText} />
      ) : (
        <Icon
          name={isFavorite ? 'heart' : 'heart-outline'}
          size={HEART}
          color={isFavorite ? color.statusDangerText : color.textMuted}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  heart: { width: HEART, height: HEART, alignItems: 'center', justifyContent: 'center' },
});
