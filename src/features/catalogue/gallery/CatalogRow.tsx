/*
 * Renders one gallery item as a full-width row in two parts. The upper part has the picture, the
 * texts and a column with the favourite and add buttons; the lower part has the basket badge and
 * the price. Like the grid's card it holds no state and hands the whole item to onInfo and onAdd.
 * It takes no picture size, because its picture doesn't depend on the window.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatCode, MISSING } from '@/core/format/money';
import { Marquee, useTheme } from '@/design';
import { Icon, ServerThumbnail } from '@/patterns';

import { FavoriteButton } from '../FavoriteButton';
import { ItemChip } from '../ItemChip';
import { codeOf, pictureOf } from '../rules';
import { AddedBadge } from './AddedBadge';
import type { CatalogItemProps } from './catalogItem';
import { CategoryLine } from './CategoryLine';
import { RowPrice } from './RowPrice';

/**
 * Side of the square thumbnail; the text column takes the width that the picture and the controls
 * leave.
 */
const PICTURE = 72;
/**
 * Used for both width and height, so the add button is a square.
 */
const ADD_BUTTON = 44;

/** An item in the one-column layout. Like the card, it is only rendered again if it changes. */
export const CatalogRow = memo(function CatalogRow({
  item,
  ownerNetworkId,
  addedQty = 0,
  canOrder = true,
  onInfo,
  onAdd,
}: CatalogItemProps) {
  // The memo compares props one by one, so it only helps while the parent passes the same handlers
  // on each render. SellerCatalog passes its state setters directly, and React keeps those stable.
  // An inline arrow function there would make all rows render again.
  const { color, component, space } = useTheme();
  const { itemId, marketSourceBaseItemId, producer, categories } = item;
  // An empty title counts as missing, so the title line, the labels and the favourite button share
  // the same fallback.
  const title = item.title || MISSING;
  const code = codeOf(item);
  // Adding needs both a seller who takes orders and an item with a marketSourceBaseItemId. The one
  // flag drives the disabled press, the accessibility state and the faded style, so they can't
  // disagree.
  const cannotAdd = !canOrder || !marketSourceBaseItemId;

  // Only the picture opens the information; the title and the categories are Marquee texts outside
  // its Pressable. The double negations turn an empty string into false, so that no bare string
  // ends up as a child of a View. The chips' container is rendered even when the item has neither
  // code nor producer.
  return (
    <View
      testID={`catalog-row-${itemId}`}
      style={[
        styles.block,
        {
          gap: space[2],
          padding: space[3],
          borderColor: color.borderSubtle,
          borderRadius: component.cardRadius,
          backgroundColor: color.bgSurface,
        },
      ]}
    >
      <View style={[styles.columns, { gap: space[3] }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`اطلاعات ${title}`}
          onPress={() => onInfo(item)}
          testID={`btn-catalog-row-${itemId}`}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <ServerThumbnail path={pictureOf(item)} size={PICTURE} radius="md" />
        </Pressable>

        <View style={[styles.texts, { gap: space[1] }]}>
          <Marquee
            plain
            autoPlay={false}
            items={[{ id: 'title', label: title }]}
            testID={`catalog-title-${itemId}`}
          />
          {!!categories && <CategoryLine text={categories} testID={`catalog-categories-${itemId}`} />}
          <View style={[styles.chips, { gap: space[1] }]}>
            {!!code && <ItemChip text={formatCode(code)} tone="secondary" />}
            {!!producer && <ItemChip text={producer} tone="primary" />}
          </View>
        </View>

        <View style={[styles.controls, { gap: space[2] }]}>
          <FavoriteButton
            marketSourceBaseItemId={marketSourceBaseItemId}
            ownerNetworkId={ownerNetworkId}
            title={title}
            testID={`btn-catalog-row-favorite-${itemId}`}
          />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`افزودن ${title} به سبد خرید`}
            aria-disabled={cannotAdd}
            disabled={cannotAdd}
            onPress={() => onAdd(item)}
            testID={`btn-catalog-row-add-${itemId}`}
            style={({ pressed }) => [
              styles.add,
              {
                borderRadius: component.buttonRadius,
                backgroundColor: pressed ? color.primary200 : color.accentSubtle,
              },
              cannotAdd && styles.disabled,
            ]}
          >
            <Icon name="cart-plus" size={22} color={color.accentDefault} />
          </Pressable>
        </View>
      </View>

      <View
        style={[styles.foot, { gap: space[2], paddingTop: space[2], borderTopColor: color.borderSubtle }]}
      >
        <View style={styles.added}>
          <AddedBadge qty={addedQty} testID={`catalog-row-added-${itemId}`} />
        </View>
        <RowPrice item={item} />
      </View>
    </View>
  );
});

/**
 * The flex of the texts lets a long title be limited to the space between picture and controls
 * instead of pushing the buttons out of the row. The badge's slot keeps a height of at least 20
 * whatever the badge renders, which holds the foot's height steady.
 */
const styles = StyleSheet.create({
  block: { borderWidth: 1 },
  columns: { flexDirection: 'row' },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, justifyContent: 'space-between' },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  controls: { alignItems: 'center', justifyContent: 'center' },
  add: { width: ADD_BUTTON, height: ADD_BUTTON, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', borderTopWidth: 1 },
  added: { minHeight: 20, justifyContent: 'center' },
});
