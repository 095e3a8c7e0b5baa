/*
 * Adds an item to an invoice in two steps within one sheet. The choice state picks the step: null
 * shows the search, a chosen item shows the quantity form. Submitting sends the item and its
 * quantity through useAddLine, and the id that comes back is made into a provisional line for
 * onAdded. The search state lives here and not in ItemSearch, so going back from the quantity step
 * finds the same search again.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { AppButton, BottomSheet, InlineMessage, TextField } from '@/design';
import { SheetButtons, useSearch, useTakesPress } from '@/patterns';

import type { ItemSearchRow, OrderLine } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import { decimalsOnly, parseNumberText } from '../amounts';
import type { ItemHistoryTarget } from '../history/rules';
import { ItemTitle } from '../parts/ItemTitle';
import { ItemSearch } from './ItemSearch';
import { itemTerms, orderQtyError, provisionalLine } from './rules';
import { useAddLine } from './useAddLine';

interface AddLineSheetProps {
  visible: boolean;
  orderHeaderId: string;
  onAdded: (line: OrderLine) => void;
  onHistory: (target: ItemHistoryTarget) => void;
  onClose: () => void;
}

/**
 * qtyText keeps the entry as text; it is parsed at each render and turned into Persian digits only
 * for display. isTried withholds the error until the first submit, so an untouched field shows
 * none.
 */
interface Choice {
  item: ItemSearchRow;
  qtyText: string;
  isTried: boolean;
}

/** The user first searches for an item, then enters its quantity. */
export function AddLineSheet({ visible, orderHeaderId, onAdded, onHistory, onClose }: AddLineSheetProps) {
  const { noun, service } = useSaleKind();
  const search = useSearch({ waitsWhenCleared: true, inLatinDigits: true });
  const [choice, setChoice] = useState<Choice | null>(null);
  const [wasVisible, setWasVisible] = useState(visible);
  // Clears the choice at the opening, so that the closing sheet slides out unchanged.
  if (visible !== wasVisible) {
    // React allows a component to set its own state while rendering, and renders again at once
    // with the new values. Storing visible here makes the comparison false the next time; without
    // it the render would repeat without end.
    setWasVisible(visible);
    if (visible) setChoice(null);
  }
  const adding = useAddLine(orderHeaderId, {
    // Without an id there is no line to open, so onAdded isn't called and the sheet stays where it
    // is. The provisional line is built from what was sent, not from what the form holds by then.
    onDone: (orderDetailId, sent) => orderDetailId && onAdded(provisionalLine(orderDetailId, sent)),
    isShown: visible,
  });

  // The buttons appear where the user has just pressed an item.
  const takesPress = useTakesPress(!!choice);

  // The same change object serves every item, so an earlier failure is forgotten first. Otherwise
  // its message would stand under the newly chosen item.
  function choose(item: ItemSearchRow) {
    adding.forgetFailure();
    setChoice({ item, qtyText: '', isTried: false });
  }

  // Hooks must stay above this early return, because React needs them to run in the same order at
  // each render.
  if (!choice) {
    return (
      <BottomSheet testID="sheet-add-line" visible={visible} title={`افزودن ${noun}`} onClose={onClose}>
        <ItemSearch search={search} onChoose={choose} />
      </BottomSheet>
    );
  }

  const { item, qtyText, isTried } = choice;
  // The error is worked out from the text at each render, so once it is showing, it disappears as
  // soon as the quantity is corrected.
  const orderQty = parseNumberText(qtyText);
  const error = orderQtyError(orderQty, item, noun);
  const isUnderPolicy = !service && !!item.hasDisplayColor;
  const historyTarget = {
    partId: item.ownerMarketSourceBaseItemId ?? '',
    partNumber: item.partNumber,
    productName: item.baseItemName,
  };

  // Called by the button and by the keyboard's submit key. It marks the form as tried first, so
  // that an error becomes visible, and sends only a valid quantity. With a minimum of 5, an entry
  // of 3 shows the error and sends nothing, while 5 is sent.
  function submit() {
    setChoice({ item, qtyText, isTried: true });
    if (orderQty && !error) void adding.run({ item, orderQty });
  }

  return (
    <BottomSheet
      testID="sheet-add-line"
      visible={visible}
      title="تعداد درخواست"
      onClose={onClose}
      busy={adding.isBusy}
      footer={
        <SheetButtons
          message={adding.message}
          messageTestID="add-line-failure"
          above={
            <AppButton
              testID="btn-add-line-submit"
              title="ثبت درخواست"
              loading={adding.isBusy}
              onPress={submit}
            />
          }
        >
          <AppButton
            testID="btn-add-line-history"
            title="تاریخچه فروش"
            variant="secondary"
            disabled={adding.isBusy || !takesPress}
            onPress={() => onHistory(historyTarget)}
          />
          <AppButton
            testID="btn-add-line-back"
            title={`${noun} دیگر`}
            variant="secondary"
            disabled={adding.isBusy || !takesPress}
            onPress={() => setChoice(null)}
          />
        </SheetButtons>
      }
    >
      <ItemTitle
        partNumber={item.partNumber}
        name={item.baseItemName || item.itemDesc}
        note={`${itemTerms(item)} ریال`}
        isUnderPolicy={isUnderPolicy}
      />
      {isUnderPolicy && <InlineMessage tone="danger" text="این کالا دارای سیاست فروش است." />}
      <TextField
        testID="input-add-line-qty"
        label="درخواست *"
        value={toPersianDigits(qtyText)}
        onChangeText={text => setChoice({ item, isTried, qtyText: decimalsOnly(text) })}
        onSubmitEditing={submit}
        error={isTried ? error : undefined}
        keyboardType="number-pad"
        autoFocus
        ltr
      />
    </BottomSheet>
  );
}
