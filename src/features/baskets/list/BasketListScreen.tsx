/*
 * Builds the screen that lists baskets by kind and view, with a search field and a button to add
 * one. The state for kind, view, search text and open sheet lives in one component, which passes
 * it down to the list and the sheets. Cards report back through callbacks: opening pushes the
 * detail route, and any other action stores its name and basket as the open sheet.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { ChipGroup, Screen, ScreenHeader, SearchField, SegmentedControl } from '@/design';
import { AccessGate, backToMore, HeaderButton, SheetSlot, useMoves, useRouteParams } from '@/patterns';

import { useBaskets } from '../queries';
import { BASKET_PAGE, type BasketRow, type BasketView } from '../rules';
import { BasketList } from './BasketList';
import { BasketSheet, type OpenSheet } from './BasketSheet';
import { basketsOfView } from './rules';

/**
 * The order here is the order of the segments on the screen.
 */
const KINDS: ItemKind[] = ['goods', 'service'];
/**
 * The Record type makes a view without a label a compile error.
 */
const VIEW_LABELS: Record<BasketView, string> = { draft: 'پیش درخواست', rejected: 'برگشت خورده' };

/** Where the back button leads, by the screen that opened this one. From the bottom bar, there is no back button. */
const WAYS_BACK = new Map([
  ['more', backToMore],
  ['assistant', () => router.navigate('/assistant')],
]);

/** The buyer's baskets: the drafts, and those that sellers have returned. */
export function BasketListScreen() {
  return (
    <AccessGate pages={[BASKET_PAGE]} screenTestID="screen-basket">
      <Baskets />
    </AccessGate>
  );
}

/**
 * A component of its own, so that its hooks, including both basket queries, run only once the
 * access gate renders it.
 */
function Baskets() {
  const { push } = useMoves();
  // A value that isn't in WAYS_BACK gives undefined as onBack.
  const { from } = useRouteParams('from');
  const [kind, setKind] = useState<ItemKind>('goods');
  const [view, setView] = useState<BasketView>('draft');
  const [search, setSearch] = useState('');
  // Null means that no sheet is open. The add button stores a name only; card actions store the
  // basket as well.
  const [sheet, setSheet] = useState<OpenSheet | null>(null);
  // Both views are queried whichever one is selected, because each chip shows a count. Switching
  // the kind changes both queries.
  const lists = { draft: useBaskets(kind, 'draft'), rejected: useBaskets(kind, 'rejected') };

  // Names that may be missing go out as empty strings, so the route gets a string for each of
  // them.
  function open({ orderHeaderId: id, storeId, storeName, title }: BasketRow) {
    push({
      pathname: '/basket/[id]',
      params: { id, storeId, storeName: storeName ?? '', title: title ?? '', kind },
    });
  }

  // The count passes through the same view filter as the list: if 5 rows arrive for the returned
  // view and 3 carry the flag, the chip shows 3. It ignores the search text, and stays undefined
  // until data is there.
  const viewChip = (value: BasketView) => {
    const { data } = lists[value];
    return { value, label: VIEW_LABELS[value], count: data && basketsOfView(value, data).length };
  };

  // The key on BasketList remounts it when kind or view changes, so no local state of one list
  // carries over to another. The search text is held above it and survives the switch.
  return (
    <>
      <ScreenHeader
        testID="header-basket-list"
        title="سبد خرید"
        onBack={WAYS_BACK.get(from)}
        belowAppHeader
        action={
          <HeaderButton
            label="ایجاد سبد"
            icon="cart-plus"
            onPress={() => setSheet({ name: 'add' })}
            testID="btn-basket-add"
          />
        }
      />
      <Screen testID="screen-basket" insetTop={false} scroll={false}>
        <SegmentedControl
          testID="basket-kind"
          accessibilityLabel="نوع سبد"
          options={KINDS.map(value => ({ value, label: ITEM_KINDS[value].noun }))}
          value={kind}
          onChange={setKind}
        />
        <ChipGroup
          testID="basket-view"
          accessibilityLabel="وضعیت سبد"
          options={[viewChip('draft'), viewChip('rejected')]}
          value={view}
          onChange={setView}
        />
        <SearchField
          testID="input-basket-search"
          placeholder="جستجوی فروشنده یا عنوان سبد"
          accessibilityLabel="جستجوی فروشنده یا عنوان سبد"
          value={search}
          onChangeText={setSearch}
        />
        <BasketList
          key={`${kind}-${view}`}
          baskets={lists[view]}
          view={view}
          search={search}
          onOpen={open}
          onAct={(name, basket) => setSheet({ name, basket })}
        />
      </Screen>
      <SheetSlot sheet={sheet}>
        {(shown, visible) => (
          <BasketSheet sheet={shown} visible={visible} kind={kind} onClose={() => setSheet(null)} />
        )}
      </SheetSlot>
    </>
  );
}
