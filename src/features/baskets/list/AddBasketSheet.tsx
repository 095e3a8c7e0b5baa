/*
 * Renders the form that creates a basket from an optional title, a seller and, where the seller
 * offers them, a default list and a supply source. The seller drives the rest of the form: its id
 * feeds the list and source queries, and their sections appear only when those return rows. Saving
 * passes the choices to the add change, which receives onClose as its onDone callback, and the
 * same change object goes to the form sheet. Without a seller nothing is sent, and a message asks
 * for one.
 */
import { useState } from 'react';

import type { ItemKind } from '@/core/server/itemKinds';
import { AppText, FormSection, TextField } from '@/design';
import { choiceOf, FormSheet, NoAnswer, SingleChoice } from '@/patterns';

import { useAddBasket } from '../changes';
import { useDefaultLists, useOwnerSources, useStores } from '../queries';
import { BASKET_TITLE_MAX } from '../rules';
import { SELLERS_FAILED } from '../texts';

interface AddBasketSheetProps {
  visible: boolean;
  kind: ItemKind;
  onClose: () => void;
}

/** The choices for the new basket. Lists and sources belong to a seller, so another seller resets them. */
interface Start {
  /**
   * Null until the user picks. The component may still work with a seller in that case, because a
   * lone store counts as chosen.
   */
  sellerId: string | null;
  listId: string | null;
  /**
   * Null is a valid choice: as the caption in the form says, the goods then come from the seller's
   * own stock.
   */
  sourceId: string | null;
}

export function AddBasketSheet({ visible, kind, onClose }: AddBasketSheetProps) {
  const [title, setTitle] = useState('');
  // The three ids share one state object, so picking a seller replaces all of them in a single
  // update and no list or source of the previous seller stays behind.
  const [start, setStart] = useState<Start>({ sellerId: null, listId: null, sourceId: null });
  // Holds back the message about the missing seller until the first press on save.
  const [isTried, setIsTried] = useState(false);
  const stores = useStores(true);
  const sellers = stores.data ?? [];
  // With exactly one store, its id is used without a tap; with two, this stays null until one is
  // picked. The value is derived and not written to the state, so read sellerId and not
  // start.sellerId when you need the current seller.
  const sellerId = start.sellerId ?? (sellers.length === 1 ? sellers[0].ownerNetworkId : null);
  // A null seller disables this query and the next one. Both then fall back to empty arrays, which
  // hides their sections.
  const { data: lists = [] } = useDefaultLists(sellerId);
  const { data: sources = [] } = useOwnerSources(sellerId);
  const add = useAddBasket(kind, 'سبد ساخته نشد؛ دوباره تلاش کنید.', { onDone: onClose });

  function save() {
    setIsTried(true);
    // The flag is set before this return, so the press still brings up the message. After it,
    // sellerId is known to be a string.
    if (!sellerId) return;
    void add.run({
      kind,
      ownerNetworkId: sellerId,
      defaultListHeaderId: start.listId,
      requestedOwnerSourceId: start.sourceId,
      title,
    });
  }

  return (
    <FormSheet
      visible={visible}
      title="افزودن سبد خرید"
      onClose={onClose}
      testID="sheet-basket-add"
      saveLabel="ساخت سبد"
      change={add}
      problem={isTried && !sellerId && 'انتخاب فروشنده الزامی است.'}
      onSave={save}
      saveTestID="btn-basket-add-save"
      failureTestID="basket-add-error"
    >
      <TextField
        label="عنوان سبد (اختیاری)"
        accessibilityLabel="عنوان سبد"
        placeholder="مثلاً خرید ماهانهٔ مغازه"
        value={title}
        onChangeText={setTitle}
        maxLength={BASKET_TITLE_MAX}
        returnKeyType="done"
        testID="input-basket-add-title"
      />
      <FormSection title="فروشنده">
        {!stores.data ? (
          <NoAnswer read={stores} heights={[120]} failureText={SELLERS_FAILED} />
        ) : sellers.length === 0 ? (
          <AppText tone="muted">فروشنده‌ای برای خرید در دسترس نیست.</AppText>
        ) : (
          <SingleChoice
            options={sellers.map(seller => choiceOf(seller.ownerNetworkId, seller.masterOwnerBusinessName))}
            value={sellerId}
            onChange={chosen => chosen && setStart({ sellerId: chosen, listId: null, sourceId: null })}
            searchPlaceholder="جستجوی فروشنده"
            listTitle="فروشنده‌ها"
            emptyText="فروشنده‌ای پیدا نشد."
            testID="basket-add-store"
          />
        )}
      </FormSection>
      {lists.length > 0 && (
        <FormSection title="افزودن از لیست (اختیاری)">
          <SingleChoice
            options={lists.map(({ id, listName }) => choiceOf(id, listName))}
            value={start.listId}
            onChange={listId => setStart({ ...start, listId })}
            searchPlaceholder="جستجوی لیست"
            listTitle="لیست‌های فروشنده"
            emptyText="لیستی پیدا نشد."
            testID="basket-add-list"
          />
        </FormSection>
      )}
      {sources.length > 0 && (
        <FormSection title="تأمین از منبع">
          <AppText variant="caption" tone="muted">
            بدون انتخاب، از موجودی انبار فروشنده تأمین می‌شود.
          </AppText>
          <SingleChoice
            options={sources.map(source => choiceOf(source.ownerSourceId, source.ownerSourceName))}
            value={start.sourceId}
            onChange={sourceId => setStart({ ...start, sourceId })}
            searchPlaceholder="جستجوی منبع"
            listTitle="منبع‌های تأمین"
            emptyText="منبعی پیدا نشد."
            testID="basket-add-source"
          />
        </FormSection>
      )}
    </FormSheet>
  );
}
