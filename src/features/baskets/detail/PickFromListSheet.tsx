/*
 * Lets the buyer pick one of a seller's lists and has a new basket made from it. The lists come
 * from `useDefaultLists`, the choice is kept in `listId`, and `create` sends it through
 * `useAddBasket`. `FormSheet` gets that change as well as the form's own problem text.
 */
import { useState } from 'react';

import { MISSING } from '@/core/format/money';
import type { ItemKind } from '@/core/server/itemKinds';
import { AppText, InlineMessage } from '@/design';
import { choiceOf, FormSheet, NoAnswer, SingleChoice } from '@/patterns';

import { useAddBasket } from '../changes';
import { useDefaultLists } from '../queries';

interface PickFromListSheetProps {
  visible: boolean;
  /** The seller's id. */
  ownerNetworkId: string;
  storeName: string;
  kind: ItemKind;
  onClose: () => void;
  onCreated: () => void;
}

/** Makes another basket for the same seller from one of the seller's ready-made lists. */
export function PickFromListSheet({
  visible,
  ownerNetworkId,
  storeName,
  kind,
  onClose,
  onCreated,
}: PickFromListSheetProps) {
  const [listId, setListId] = useState<string | null>(null);
  // Keeps the "choose a list" problem hidden until the first press on save. Choosing a list then
  // clears it, because the text also depends on `listId`.
  const [isTried, setIsTried] = useState(false);
  // Without data there are two cases: with a seller id `NoAnswer` stands in for the lists, and
  // without one the sheet says that the seller has none. An empty answer gives that same text.
  const lists = useDefaultLists(ownerNetworkId);
  const add = useAddBasket(kind, 'سبد از لیست ساخته نشد.', {
    // Runs when the basket has been made: the sheet closes first, then the parent hears of it.
    onDone() {
      onClose();
      onCreated();
    },
  });

  // Without a chosen list this sends nothing and only makes the problem text appear.
  function create() {
    setIsTried(true);
    if (listId) void add.run({ kind, ownerNetworkId, defaultListHeaderId: listId });
  }

  return (
    <FormSheet
      visible={visible}
      title={`از لیست — ${storeName || MISSING}`}
      onClose={onClose}
      testID="sheet-basket-from-list"
      saveLabel="ساخت سبد از لیست"
      change={add}
      problem={isTried && !listId && 'یک لیست انتخاب کنید.'}
      onSave={create}
      saveTestID="btn-basket-from-list"
      failureTestID="basket-from-list-error"
    >
      <InlineMessage text="از لیست انتخاب‌شده یک سبد تازه برای همین فروشنده ساخته می‌شود." />
      {!lists.data && ownerNetworkId ? (
        <NoAnswer read={lists} heights={[100]} failureText="دریافت لیست‌ها انجام نشد." />
      ) : !lists.data?.length ? (
        <AppText tone="muted">این فروشنده لیست آماده‌ای ندارد.</AppText>
      ) : (
        <SingleChoice
          options={lists.data.map(({ id, listName }) => choiceOf(id, listName))}
          value={listId}
          onChange={setListId}
          searchPlaceholder="جستجوی لیست"
          listTitle="لیست‌ها"
          emptyText="لیستی پیدا نشد."
          testID="basket-from-list-choice"
        />
      )}
    </FormSheet>
  );
}
