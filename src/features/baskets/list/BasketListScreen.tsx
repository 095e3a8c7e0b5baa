import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { useState } from 'react';

import { useAccess } from '@/core/useAccess';
import {
  AppButton,
  ChipGroup,
  EmptyState,
  Screen,
  ScreenHeader,
  SearchField,
  SegmentedControl,
  useTheme,
} from '@/design';
import { backToMore } from '@/features/shell/more/backToMore';

import { useBaskets } from '../queries';
import { BASKET_MENU_PATH, type BasketView, type ItemKind, kindLabel } from '../rules';
import { BasketList } from './BasketList';
import { BasketSheet, type OpenSheet } from './BasketSheet';
import { openBasket } from './openBasket';
import { basketsOfView } from './rules';

const KINDS: ItemKind[] = ['goods', 'service'];
const VIEW_LABELS: Record<BasketView, string> = { draft: 'پیش درخواست', rejected: 'برگشت خورده' };

/** Where the back button leads, by the place that opened the screen; from the bar there is none. */
const WAYS_BACK: Partial<Record<string, () => void>> = {
  more: backToMore,
  assistant: () => router.navigate('/assistant'),
};

/** The buyer's baskets: the drafts, and those that sellers have returned. */
export function BasketListScreen() {
  const { iconSize } = useTheme();
  const navigation = useNavigation();
  const { from = '' } = useLocalSearchParams<{ from?: string }>();
  const { ready, can } = useAccess();
  const [kind, setKind] = useState<ItemKind>('goods');
  const [view, setView] = useState<BasketView>('draft');
  const [search, setSearch] = useState('');
  const [sheet, setSheet] = useState<OpenSheet | null>(null);
  const lists = { draft: useBaskets(kind, 'draft'), rejected: useBaskets(kind, 'rejected') };

  if (ready && !can({ anyMenuPath: [BASKET_MENU_PATH] })) {
    return (
      <Screen testID="screen-basket" insetTop={false}>
        <EmptyState title="دسترسی ندارید" description="منوی «سبد خرید» برای حساب شما فعال نیست." />
      </Screen>
    );
  }

  const viewChip = (value: BasketView) => {
    const { data } = lists[value];
    return { value, label: VIEW_LABELS[value], count: data && basketsOfView(value, data).length };
  };

  return (
    <>
      <ScreenHeader
        testID="header-basket-list"
        title="سبد خرید"
        onBack={WAYS_BACK[from]}
        belowAppHeader
        action={
          <AppButton
            title="ایجاد سبد"
            variant="secondary"
            icon={tint => <Icon name="cart-plus" size={iconSize.sm} color={tint} />}
            onPress={() => setSheet({ name: 'add' })}
            testID="btn-basket-add"
          />
        }
      />
      <Screen testID="screen-basket" insetTop={false} scroll={false}>
        <SegmentedControl
          testID="basket-kind"
          accessibilityLabel="نوع سبد"
          options={KINDS.map(value => ({ value, label: kindLabel(value) }))}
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
          // The second tap of a double tap comes when the basket is open already.
          onOpen={basket => navigation.isFocused() && openBasket(basket, kind)}
          onAct={(name, basket) => setSheet({ name, basket })}
        />
      </Screen>
      <BasketSheet sheet={sheet} kind={kind} onClose={() => setSheet(null)} />
    </>
  );
}
