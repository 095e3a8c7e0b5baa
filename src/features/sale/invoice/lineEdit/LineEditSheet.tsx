/*
 * Lets the user change the quantity, price and discount of one order line and save them with one
 * button. What is typed is kept apart from the line, so an untouched field shows the stored value.
 * Each render compares the texts with the line: the differences enable the save button, and are
 * what `useEditLine` sends. Going back to the base price takes another path: it is saved at once,
 * by itself, through the line's price value.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoneyInput, rialText } from '@/core/format/money';
import { AppButton, AppText, BottomSheet, TextField } from '@/design';
import { SheetButtons } from '@/patterns';

import type { OrderLine } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import {
  canResetToBasePrice,
  decimalsOnly,
  discountCaption,
  isPriceLocked,
  lineDiscountHint,
} from '../amounts';
import { useLineValue } from '../lines/changes';
import { restoreLabel, storedValue } from '../lines/rules';
import type { LineField } from '../lines/service';
import { ItemTitle } from '../parts/ItemTitle';
import { TonedButton } from '../parts/TonedButton';
import type { LineAction } from '../sheets';
import { lineChanges, type LineTexts, qtyError } from './rules';
import { useEditLine } from './useEditLine';

interface LineEditSheetProps {
  visible: boolean;
  orderHeaderId: string;
  line: OrderLine;
  basePrice: number | undefined;
  /**
   * Gets 'allocate' or 'history' from here. Neither button calls `onClose` first, so the parent
   * decides what becomes of this sheet.
   */
  onAction: (action: LineAction) => void;
  onClose: () => void;
}

export function LineEditSheet({
  visible,
  orderHeaderId,
  line,
  basePrice,
  onAction,
  onClose,
}: LineEditSheetProps) {
  const { service } = useSaleKind();
  // A missing text means an untouched field, so a renewed line shows through. An empty string is a
  // field that the user has cleared: it stays empty on the screen, but counts as unchanged.
  const [texts, setTexts] = useState<LineTexts>({});
  const edit = useEditLine(orderHeaderId, line, { onDone: onClose });
  // Has the same key as the price field on the line's card, so both work on one saved value.
  const price = useLineValue(orderHeaderId, line, 'price');

  const base = line.assignmentAmt ?? 0;
  const hasNoBasePrice = isPriceLocked(service, basePrice);
  // Worked out again on each render. If a renewed line already has the typed value, that change
  // drops out of the list.
  const changes = lineChanges(line, texts, hasNoBasePrice);
  // Covers both ways of saving, the whole edit and the base price alone.
  const isBusy = edit.isBusy || price.isSaving;
  const allocation = toPersianDigits(`تخصیص: ${line.assignmentQty ?? 0} از ${line.qty ?? 0}`);

  const textOf = (field: LineField) => texts[field] ?? String(storedValue(line, field));
  // Merges into the latest texts, so two calls before the next render don't lose each other's
  // change. Passing undefined for a field makes it untouched again.
  const type = (change: LineTexts) => setTexts(last => ({ ...last, ...change }));
  // A field that can't be edited any more shows the stored value.
  if (hasNoBasePrice && texts.price !== undefined) type({ price: undefined });
  // React allows setting state during a render of the same component, and renders again at once.
  // The check for undefined is what ends this: without it, each render would start another. With
  // '10' typed and the allocated amount gone from 1000 to 0, the text is dropped and the stored
  // discount is shown.
  if (base <= 0 && texts.discount !== undefined) type({ discount: undefined });

  // The typed price is dropped only after the save has succeeded, since it would otherwise hide
  // the restored one. After a failure it stays as the user left it.
  async function restore(to: number) {
    price.change(to);
    if (await price.flush()) type({ price: undefined });
  }

  // The button for the base price is judged by the stored price, so typing another price neither
  // shows nor hides it.
  return (
    <BottomSheet
      testID="sheet-line-edit"
      visible={visible}
      title="ویرایش ردیف"
      onClose={onClose}
      busy={isBusy}
      footer={
        <SheetButtons
          message={edit.message}
          messageTestID="line-edit-error"
          above={
            <AppButton
              testID="btn-line-save"
              title="ثبت تغییرات"
              loading={isBusy}
              disabled={changes.length === 0 || !!qtyError(texts)}
              onPress={() => void edit.run(changes)}
            />
          }
        >
          {!service && (
            <AppButton
              testID="btn-line-allocate"
              title="تخصیص از انبار"
              variant="secondary"
              disabled={isBusy}
              onPress={() => onAction('allocate')}
            />
          )}
          <AppButton
            testID="btn-line-history"
            title="تاریخچه فروش"
            variant="secondary"
            disabled={isBusy}
            onPress={() => onAction('history')}
          />
        </SheetButtons>
      }
    >
      <ItemTitle
        partNumber={line.partNumber}
        name={line.itemDesc}
        note={service ? '' : `${allocation} · ارزش تخصیص: ${rialText(base)}`}
      />
      <TextField
        testID="input-line-qty"
        label="تعداد درخواست"
        value={toPersianDigits(textOf('orderQty'))}
        onChangeText={text => type({ orderQty: decimalsOnly(text) })}
        error={qtyError(texts)}
        keyboardType="number-pad"
        ltr
      />
      <TextField
        testID="input-line-price"
        label="قیمت (ریال)"
        value={formatMoneyInput(textOf('price'))}
        onChangeText={text => type({ price: decimalsOnly(text) })}
        editable={!hasNoBasePrice}
        error={hasNoBasePrice ? 'قیمت پایه این کالا ثبت نشده است؛ قیمت قابل تغییر نیست.' : undefined}
        keyboardType="number-pad"
        ltr
      />
      {basePrice !== undefined && canResetToBasePrice(basePrice, line.price ?? 0) && (
        <TonedButton
          testID="btn-line-base-price"
          icon="restore"
          text={`قیمت پایه: ${rialText(basePrice)} · بازگشت به قیمت پایه`}
          label={restoreLabel(basePrice)}
          tone="danger"
          onPress={() => void restore(basePrice)}
        />
      )}
      <TextField
        testID="input-line-discount"
        label="تخفیف"
        value={formatMoneyInput(textOf('discount'))}
        onChangeText={text => type({ discount: decimalsOnly(text) })}
        editable={base > 0}
        error={base > 0 ? undefined : 'پیش از تخصیص، تخفیف قابل ثبت نیست.'}
        keyboardType="decimal-pad"
        ltr
      />
      <AppText variant="caption" tone="muted">
        {discountCaption(lineDiscountHint(texts.discount ?? null, storedValue(line, 'discount'), base))}
      </AppText>
    </BottomSheet>
  );
}
