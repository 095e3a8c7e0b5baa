/*
 * Lays out a full-screen window about one item: a header with the heart, the scrolling details
 * and, at times, a basket bar at the bottom. `item` already brings enough for the identity and the
 * price, while `useItemInfo` adds pictures, features and descriptions, which have separate loading
 * flags. The quantity in the seller's baskets and `onAdd` together decide whether the bar is there
 * and what it offers.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ItemKind } from '@/core/server/itemKinds';
import { Skeleton, useTheme } from '@/design';
import { useQtyInSellerBaskets } from '@/features/baskets/queries';
import { keyboardScrolling, ModalWindow } from '@/patterns';

import { FavoriteButton } from './FavoriteButton';
import { BasketBar } from './productInfo/BasketBar';
import { Descriptions } from './productInfo/Descriptions';
import { FittingCars } from './productInfo/FittingCars';
import { InfoHeader } from './productInfo/InfoHeader';
import { ItemIdentity } from './productInfo/ItemIdentity';
import { ItemPictures } from './productInfo/ItemPictures';
import { PricePanel } from './productInfo/PricePanel';
import { fittingCars, ownPictures } from './productInfo/rules';
import { Specifications } from './productInfo/Specifications';
import { useItemInfo } from './productInfo/useItemInfo';
import type { GalleryItem } from './rules';

interface ProductInfoSheetProps {
  /** If false, the sheet slides out. */
  visible?: boolean;
  item: GalleryItem;
  /**
   * Together with the seller, it selects the baskets in which the item's quantity is looked up.
   */
  kind: ItemKind;
  /** The seller's id; "" if there is none to buy from. */
  ownerNetworkId: string;
  onClose: () => void;
  /** Without this, the sheet has no button to add the item. */
  onAdd?: () => void;
}

/** Shows everything that is known about an item, on the whole screen. */
export function ProductInfoSheet({
  visible = true,
  item,
  kind,
  ownerNetworkId,
  onClose,
  onAdd,
}: ProductInfoSheetProps) {
  const { color, space } = useTheme();
  // Since the parts load separately, a slow one holds up only its own section. The picture
  // skeleton needs two things, loading images and no picture of the item's own, so an item that
  // has one shows it at once.
  const info = useItemInfo(item);
  const qty = useQtyInSellerBaskets(kind, ownerNetworkId, item.marketSourceBaseItemId);
  // The callback alone isn't enough: a basket takes an item by its market id, so without that id
  // no add button is offered.
  const canAdd = onAdd !== undefined && !!item.marketSourceBaseItemId;
  const title = item.title ?? '';
  // The bar also shows when nothing can be added but the baskets already hold some of the item; it
  // then gets no `onAdd`. A quantity of 0 or undefined doesn't bring it up by itself.
  const hasBasketBar = canAdd || !!qty;
  // The basket bar leaves room for the system's bar itself.
  const { bottom } = useSafeAreaInsets();
  // With an inset of 34 and no basket bar, the scrolled content ends with 34 more than its usual
  // padding, which keeps the last lines clear of the system's bar. With the basket bar it adds 0,
  // or the room would be counted twice.
  const systemBar = hasBasketBar ? 0 : bottom;
  // The item's own pictures are shown until better ones have loaded.
  const pictures = info.images.length > 0 ? info.images : ownPictures(item);

  return (
    <ModalWindow aria-label="اطلاعات کالا" visible={visible} animationType="slide" onRequestClose={onClose}>
      <View testID="sheet-product-info" style={[styles.fill, { backgroundColor: color.bgCanvas }]}>
        <InfoHeader
          onBack={onClose}
          action={
            <FavoriteButton
              marketSourceBaseItemId={item.marketSourceBaseItemId}
              ownerNetworkId={ownerNetworkId}
              title={title}
              testID="btn-product-info-favorite"
            />
          }
        />
        <ScrollView
          {...keyboardScrolling}
          style={styles.fill}
          contentContainerStyle={{ gap: space[4], padding: space[4], paddingBottom: space[4] + systemBar }}
        >
          {info.imagesLoading && pictures.length === 0 ? (
            <Skeleton height={260} />
          ) : (
            <ItemPictures paths={pictures} title={title} />
          )}
          <ItemIdentity item={item} />
          <PricePanel item={item} />
          <FittingCars cars={fittingCars(info.features)} />
          <Specifications item={item} features={info.features} isLoading={info.featuresLoading} />
          <Descriptions descriptions={info.descriptions} isLoading={info.descriptionsLoading} />
        </ScrollView>
        {hasBasketBar && <BasketBar qty={qty} itemTitle={title} onAdd={canAdd ? onAdd : undefined} />}
      </View>
    </ModalWindow>
  );
}

/**
 * Given to the window's content and to the scroll area: the latter takes the height left over, so
 * the header and the basket bar stay in place while the details scroll.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
