import { useState } from 'react';

import { errorText } from '@/core/apiError';
import { AppButton, AppText, BottomSheet, InlineMessage, Skeleton } from '@/design';

import { useAddBasket } from '../changes';
import { useDefaultLists } from '../queries';
import type { ItemKind } from '../rules';
import { choiceOf, SingleChoice } from '../SingleChoice';

interface PickFromListSheetProps {
  /** The seller. */
  ownerNetworkId: string;
  storeName: string;
  kind: ItemKind;
  onClose: () => void;
  onCreated: () => void;
}

/** Starts another basket for the same seller, from one of the lists that the seller keeps ready. */
export function PickFromListSheet({
  ownerNetworkId,
  storeName,
  kind,
  onClose,
  onCreated,
}: PickFromListSheetProps) {
  const [listId, setListId] = useState<string | null>(null);
  const [message, setMessage] = useState('');
  const lists = useDefaultLists(ownerNetworkId);
  const add = useAddBasket();

  function create() {
    if (!listId) return setMessage('یک لیست انتخاب کنید.');
    add.mutate(
      { kind, ownerNetworkId, defaultListHeaderId: listId },
      {
        onSuccess() {
          onClose();
          onCreated();
        },
        onError: failure => setMessage(errorText(failure, 'سبد از لیست ساخته نشد.')),
      },
    );
  }

  return (
    <BottomSheet
      visible
      title={`از لیست — ${storeName || '—'}`}
      onClose={onClose}
      testID="sheet-basket-from-list"
      footer={
        <AppButton
          title="ساخت سبد از لیست"
          loading={add.isPending}
          onPress={create}
          testID="btn-basket-from-list"
        />
      }
    >
      <InlineMessage text="از لیست انتخاب‌شده یک سبد تازه برای همین فروشنده ساخته می‌شود." />
      {lists.isPending && ownerNetworkId ? (
        <Skeleton height={100} />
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
      {!!message && <InlineMessage tone="danger" text={message} />}
    </BottomSheet>
  );
}
