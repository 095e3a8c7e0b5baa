import { useState } from 'react';

import { errorText } from '@/core/apiError';
import { AppButton, AppText, BottomSheet, useTheme } from '@/design';

import type { ItemKind, ItemSearchRow } from '../rules';
import { belowMinText } from '../texts';
import { useSettledText } from '../useSettledText';
import { ItemSearch } from './ItemSearch';
import { PickedItem } from './PickedItem';
import { orderMinOf, startQtyOf } from './rules';
import { useQuickAdd } from './useQuickAdd';

const SEARCH_PAUSE_MS = 500;

interface QuickAddSheetProps {
  orderHeaderId: string;
  /** The seller. */
  ownerNetworkId: string;
  kind: ItemKind;
  onClose: () => void;
}

/** Adds item after item by code or name; it stays open until the buyer closes it. */
export function QuickAddSheet({ orderHeaderId, ownerNetworkId, kind, onClose }: QuickAddSheetProps) {
  const { color } = useTheme();
  const [text, setText] = useState('');
  const searchText = useSettledText(text, SEARCH_PAUSE_MS);
  const [item, setItem] = useState<ItemSearchRow | null>(null);
  const [qty, setQty] = useState(0);
  const [message, setMessage] = useState('');
  const [lastAdded, setLastAdded] = useState<string | null>(null);
  const quickAdd = useQuickAdd(orderHeaderId);

  function pick(picked: ItemSearchRow) {
    setItem(picked);
    setQty(startQtyOf(picked));
    setMessage('');
    setLastAdded(null);
  }

  function add({ ownerMarketSourceBaseItemId, marketSourceBaseItemId, display }: ItemSearchRow, min: number) {
    if (qty < min) return setMessage(belowMinText(min));
    setMessage('');
    quickAdd.mutate(
      { orderQty: qty, ownerMarketSourceBaseItemId, marketSourceBaseItemId },
      {
        onSuccess() {
          setLastAdded(display ?? '');
          setItem(null);
          setText('');
        },
        onError: failure => setMessage(errorText(failure, 'افزودن انجام نشد؛ دوباره تلاش کنید.')),
      },
    );
  }

  return (
    <BottomSheet
      visible
      title="افزودن سریع"
      onClose={onClose}
      testID="sheet-basket-quick-add"
      footer={
        item && (
          <AppButton
            title="افزودن به سبد"
            loading={quickAdd.isPending}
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
          isAdding={quickAdd.isPending}
          onDrop={() => setItem(null)}
          message={message}
        />
      ) : (
        <ItemSearch
          kind={kind}
          ownerNetworkId={ownerNetworkId}
          text={text}
          searchText={searchText}
          onChangeText={setText}
          onPick={pick}
        />
      )}
    </BottomSheet>
  );
}
