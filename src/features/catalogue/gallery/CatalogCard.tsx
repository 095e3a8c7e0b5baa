/*
 * Renders one gallery item as a card: a picture that opens the item's information, a favourite
 * button and a basket badge laid over it, and below them the title, chips, categories, price and
 * add button. The card keeps no state. Presses go up through onInfo and onAdd with the whole item,
 * and the parent decides what opens. AddButton holds the look of the add control, while the card
 * decides when it is disabled.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { MISSING, rialText } from '@/core/format/money';
import { AppText, TwoLineTitle, useTheme } from '@/design';
import { cardSurface, Icon, ServerThumbnail, UnbrokenText } from '@/patterns';

import { FavoriteButton } from '../FavoriteButton';
import { ItemChip } from '../ItemChip';
import { codeOf, pictureOf } from '../rules';
import { AddedBadge } from './AddedBadge';
import type { CatalogItemProps } from './catalogItem';
import { CategoryLine } from './CategoryLine';

/**
 * The size must already leave room for the padding of space[3] around the picture. CatalogList
 * subtracts that padding when it works out imageSize, so the two have to change together.
 */
interface CatalogCardProps extends CatalogItemProps {
  /** The picture's width and height. */
  imageSize: number;
}

/** An item in the two-column layout. A new page or a changed basket renders only the cards that it changes. */
export const CatalogCard = memo(function CatalogCard({
  item,
  ownerNetworkId,
  imageSize,
  addedQty = 0,
  canOrder = true,
  onInfo,
  onAdd,
}: CatalogCardProps) {
  // The whole theme is kept, not just its parts, because cardSurface takes it as an argument.
  const theme = useTheme();
  const { color, space } = theme;
  // The two ids have different jobs: itemId only builds the test ids here, while
  // marketSourceBaseItemId is what the favourite button gets and what an item needs before it can
  // be added.
  const { itemId, marketSourceBaseItemId, producer, categories, isSalePolicy, price } = item;
  // An empty title is replaced too, not only a missing one, so the accessibility label and the
  // favourite button get the same text as the card shows.
  const title = item.title || MISSING;
  const code = codeOf(item);

  // The favourite button and badge are siblings of the picture's Pressable, not children, so a
  // press on the heart doesn't also call onInfo. In the foot, an item under a sale policy shows
  // that label in place of its price, even if it has one; otherwise a missing price is shown as 0.
  return (
    <View testID={`catalog-item-${itemId}`} style={[cardSurface(theme), styles.card]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`اطلاعات ${title}`}
        onPress={() => onInfo(item)}
        testID={`btn-catalog-image-${itemId}`}
        style={[styles.picture, { padding: space[3], backgroundColor: color.bgSurfaceSunken }]}
      >
        <ServerThumbnail path={pictureOf(item)} size={imageSize} radius="md" />
      </Pressable>
      <View style={[styles.marks, { top: space[2], start: space[2], end: space[2], gap: space[1] }]}>
        <FavoriteButton
          marketSourceBaseItemId={marketSourceBaseItemId}
          ownerNetworkId={ownerNetworkId}
          title={title}
          testID={`btn-catalog-favorite-${itemId}`}
        />
        <View style={styles.added}>
          <AddedBadge qty={addedQty} testID={`catalog-added-${itemId}`} />
        </View>
      </View>

      <View style={[styles.body, { gap: space[1], padding: space[3] }]}>
        <TwoLineTitle text={title} testID={`catalog-card-title-${itemId}`} />
        {(code || producer) && (
          <View style={[styles.chips, { gap: space[1] }]}>
            {!!code && (
              <ItemChip text={isolateCode(code)} tone="secondary" testID={`catalog-code-${itemId}`} />
            )}
            {!!producer && <ItemChip text={producer} tone="accent" testID={`catalog-brand-${itemId}`} />}
          </View>
        )}
        {!!categories && <CategoryLine text={categories} testID={`catalog-card-categories-${itemId}`} />}
        <View style={[styles.foot, { gap: space[1] }]}>
          <UnbrokenText variant="label" tone={isSalePolicy ? 'danger' : 'primary'} style={styles.price}>
            {isSalePolicy ? 'سیاست فروش' : rialText(price ?? 0)}
          </UnbrokenText>
          <AddButton
            disabled={!canOrder || !marketSourceBaseItemId}
            onPress={() => onAdd(item)}
            testID={`btn-catalog-add-${itemId}`}
          />
        </View>
      </View>
    </View>
  );
});

interface AddButtonProps {
  /**
   * The card sets this when the seller can't take orders or the item has no
   * marketSourceBaseItemId. Either one is enough, and onPress is then not called.
   */
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * The disabled style comes last in the list and only adds opacity, so the button keeps its colours
 * and size when it fades.
 */
function AddButton({ disabled, onPress, testID }: AddButtonProps) {
  const { color, component, iconSize, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="افزودن به سبد خرید"
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.add,
        {
          gap: space[1],
          paddingHorizontal: space[1],
          borderRadius: component.buttonRadius,
          backgroundColor: pressed ? color.primary200 : color.accentSubtle,
        },
        disabled && styles.disabled,
      ]}
    >
      <Icon name="cart-plus" size={iconSize.sm} color={color.accentDefault} />
      <AppText variant="label" numberOfLines={1} style={{ color: color.accentDefault }}>
        افزودن به سبد
      </AppText>
    </Pressable>
  );
}

/**
 * In the overlay, box-none lets the empty part of the row pass touches to the picture while the
 * favourite button still takes its own. The badge has none, so a tap on it reaches the picture as
 * well. The foot's automatic top margin needs the body's flexGrow, which gives it free height to
 * take up.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden' },
  picture: { alignItems: 'center' },
  marks: { position: 'absolute', flexDirection: 'row', pointerEvents: 'box-none' },
  added: { flexShrink: 1, marginStart: 'auto', pointerEvents: 'none' },
  body: { flexGrow: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  // Aligns the prices and buttons of a row, however long the texts above them are.
  foot: { marginTop: 'auto' },
  price: { alignSelf: 'flex-end', maxWidth: '100%' },
  add: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
