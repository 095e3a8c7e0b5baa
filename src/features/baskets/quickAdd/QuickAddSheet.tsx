/*
 * Runs the quick add sheet, which switches between searching and setting a quantity. Picking an
 * item stores it with a starting quantity and brings up the add button; a successful add clears
 * the item and the search, which leads back to an empty field. State for both steps is kept here,
 * since only one of the two child views is mounted at a time.
 */
import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';
import { AppButton, AppText, BottomSheet, useTheme } from '@/design';
import { useSearch, useTakesPress } from '@/patterns';

import type { ItemSearchRow } from '../rules';
import { belowMinText } from '../texts';
import { ItemSearch } from './ItemSearch';
import { PickedItem } from './PickedItem';
import { orderMinOf, startQtyOf } from './rules';
import { useQuickAdd } from './useQuickAdd';

/**
 * The typed text shows at once, while the applied text that drives the query waits for this pause.
 */
const SEARCH_PAUSE_MS = 500;

interface QuickAddSheetProps {
  visible: boolean;
  orderHeaderId: string;
  /** The seller's id. */
  ownerNetworkId: string;
  kind: ItemKind;
  onClose: () => void;
}

/** Adds items one after the other, by code or name. It stays open until the buyer closes it. */
export function QuickAddSheet({ visible, orderHeaderId, ownerNetworkId, kind, onClose }: QuickAddSheetProps) {
  const { color } = useTheme();
  // Kept in the sheet because ItemSearch unmounts while an item is picked. Dropping the item
  // therefore brings back the same search text.
  const search = useSearch({ delayMs: SEARCH_PAUSE_MS });
  // Null means the search is showing. Any item switches to the quantity step and adds the footer
  // button.
  const [item, setItem] = useState<ItemSearchRow | null>(null);
  const [qty, setQty] = useState(0);
  // Holds only the complaint about the minimum. While it is empty, the message of the add change
  // is shown in its place.
  const [message, setMessage] = useState('');
  // Null hides the success note. An empty string still shows it, which happens when the added item
  // has no display name.
  const [lastAdded, setLastAdded] = useState<string | null>(null);
  // The button appears where the pressed item was, so a double tap must not press it.
  const takesPress = useTakesPress(item !== null);
  // The id is empty while nothing is picked, but run is called only from the footer button, which
  // needs an item.
  const quickAdd = useQuickAdd(orderHeaderId, item?.marketSourceBaseItemId ?? '', {
    onDone() {
      setLastAdded(item?.display ?? '');
      setItem(null);
      search.change('');
    },
  });

  // Also clears what belonged to the previous item, its message and its success note.
  function pick(picked: ItemSearchRow) {
    setItem(picked);
    setQty(startQtyOf(picked));
    setMessage('');
    setLastAdded(null);
  }

  // With a minimum of 5, a quantity of 3 sets the message and sends nothing; a quantity of 5
  // clears the message and runs the change. The item is passed in because the footer has already
  // ruled out null.
  function add({ ownerMarketSourceBaseItemId, marketSourceBaseItemId }: ItemSearchRow, min: number) {
    setMessage(qty < min ? belowMinText(min) : '');
    if (qty >= min) void quickAdd.run({ orderQty: qty, ownerMarketSourceBaseItemId, marketSourceBaseItemId });
  }

  return (
    <BottomSheet
      visible={visible}
      title="افزودن سریع"
      onClose={onClose}
      busy={quickAdd.isBusy}
      testID="sheet-basket-quick-add"
      footer={
        item && (
          <AppButton
            title="افزودن به سبد"
            loading={quickAdd.isBusy}
            disabled={!takesPress}
            onPress={() => add(item, orderMinOf(item))}
            testID="btn-quick-add"
          />
        )
      }
    >
      {lastAdded !== null && (
        <AppText
          variant="label"
          accessibilityLiveRegion="polite"
          testID="quick-add-done"
          style={{ color: color.statusSuccessText }}
        >
          {`«${lastAdded}» به سبد اضافه شد.`}
        </AppText>
      )}
      {item ? (
        <PickedItem
          item={item}
          qty={qty}
          onChangeQty={setQty}
          onDrop={() => setItem(null)}
          message={message || quickAdd.message}
        />
      ) : (
        <ItemSearch
          kind={kind}
          ownerNetworkId={ownerNetworkId}
          text={search.text}
          searchText={search.applied}
          onChangeText={search.change}
          onPick={pick}
        />
      )}
    </BottomSheet>
  );
}
