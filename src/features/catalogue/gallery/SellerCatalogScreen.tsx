/*
 * Runs the gallery screen: the buyer picks a seller, and that seller's catalogue fills the screen.
 * OpenCatalog holds what outlives a change of seller, namely kind and sort, and reads the basket
 * quantities for the current seller. Choosing a seller in the sheet updates useSellers, and the
 * new seller then flows down to the header button, the catalogue and the sheet.
 */
import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';
import { EmptyState, Screen, ScreenHeader } from '@/design';
import { useSellerBasketQtys } from '@/features/baskets/queries';
import { BASKET_PAGE } from '@/features/baskets/rules';
import { SELLERS_FAILED } from '@/features/baskets/texts';
import { AccessGate, backToMore, NoAnswer } from '@/patterns';

import type { GallerySort } from '../rules';
import { SellerButton } from './SellerButton';
import { SellerCatalog } from './SellerCatalog';
import { SellerSheet } from './SellerSheet';
import { useSellers } from './useSellers';

/**
 * While the tab isn't focused this renders false, which unmounts OpenCatalog and drops its state,
 * including kind and sort.
 */
export function SellerCatalogScreen() {
  // Tabs stay mounted when they are left, but this one has to start anew at each visit.
  return (
    useIsFocused() && (
      <AccessGate pages={[BASKET_PAGE]} screenTestID="screen-seller-catalog">
        <OpenCatalog />
      </AccessGate>
    )
  );
}

/**
 * A known seller is shown even if the stores haven't been read. Without one, missing data gives
 * the waiting or failure view, and loaded data gives the request to pick a seller.
 */
function OpenCatalog() {
  const { stores, options, seller, choose } = useSellers();
  const [isChoosing, setIsChoosing] = useState(false);
  // These two stay when the buyer changes the seller.
  const [kind, setKind] = useState<ItemKind>('goods');
  const [sort, setSort] = useState<GallerySort>('popular');
  // Hooks can't be skipped, so this one also runs without a seller and gets an empty id then.
  const addedQtys = useSellerBasketQtys(kind, seller?.ownerNetworkId ?? '');
  // One element serves two places: the screen's body and the sheet, whose sellers stay undefined
  // until the stores are read.
  const noAnswer = <NoAnswer read={stores} heights={[120]} failureText={SELLERS_FAILED} />;

  return (
    <>
      <ScreenHeader
        belowAppHeader
        title="گالری"
        onBack={backToMore}
        action={<SellerButton storeName={seller?.storeName ?? ''} onPress={() => setIsChoosing(true)} />}
        testID="header-seller-catalog"
      />
      <Screen testID="screen-seller-catalog" scroll={false} insetTop={false}>
        {seller ? (
          <SellerCatalog
            key={seller.ownerNetworkId}
            seller={seller}
            kind={kind}
            onChangeKind={setKind}
            sort={sort}
            onChangeSort={setSort}
            addedQtys={addedQtys}
          />
        ) : !stores.data ? (
          noAnswer
        ) : (
          <EmptyState
            icon="storefront-outline"
            title="ابتدا یک فروشنده را انتخاب کنید"
            description="کالاها و خدمات فروشنده‌ای که از او خرید می‌کنید اینجا نمایش داده می‌شوند."
            testID="catalog-pick-seller"
          />
        )}
      </Screen>
      <SellerSheet
        visible={isChoosing}
        sellers={stores.data && options}
        noAnswer={noAnswer}
        sellerId={seller?.ownerNetworkId ?? null}
        onChoose={ownerNetworkId => {
          // Choosing also closes the sheet, whereas onClose leaves the seller as it was.
          choose(ownerNetworkId);
          setIsChoosing(false);
        }}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
