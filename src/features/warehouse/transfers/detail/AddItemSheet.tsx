/*
 * Lets the user add products from the sender's stock to a transfer, one at a time. The form keeps
 * the choice, the typed quantity and an error for each field, while the options and the chosen
 * stock row are derived from the query on each render. `submit` checks the product first, then the
 * quantity, and only then runs the change.
 */
import { useState } from 'react';

import { digitsOnly, toPersianDigits } from '@/core/format/digits';
import { AppButton, BottomSheet, InlineMessage, SelectField, TextField } from '@/design';
import { SheetButtons } from '@/patterns';

import { CardFigures } from '../../kit';
import { useWarehouseProducts } from '../queries';
import type { TransferItem, TransferRow } from '../records';
import { isItemAdded, parseQty, productOptionsOf, validateTransferQty } from '../rules';
import { countText } from '../texts';
import { useAddTransferItem } from './lineChanges';

const EMPTY_WAREHOUSE = 'کالای قابل انتقالی در این انبار موجود نیست.';

interface Form {
  productId: string | null;
  /** Kept here, because the options no longer include a product without free stock. */
  productLabel?: string;
  /**
   * Holds the output of `digitsOnly`. Persian digits are put in only for the value that the field
   * shows.
   */
  qtyText: string;
  productError?: string;
  qtyError?: string;
}

const EMPTY_FORM: Form = { productId: null, qtyText: '' };

interface AddItemSheetProps {
  visible: boolean;
  transfer: TransferRow;
  items: readonly TransferItem[];
  onClose: () => void;
}

/** Stays open after adding an item, so that the user can add the next one. */
export function AddItemSheet({ visible, transfer, items, onClose }: AddItemSheetProps) {
  const stock = useWarehouseProducts(transfer.senderWarehouseId ?? '');
  const [form, setForm] = useState(EMPTY_FORM);
  const add = useAddTransferItem(transfer.transferBetweenWarehouseId, {
    // If `addedQty` is null, the form keeps its product and quantity; otherwise it is emptied for
    // the next item.
    onDone: ({ addedQty }) => addedQty !== null && setForm(EMPTY_FORM),
  });
  const { productId, qtyText } = form;
  const options = productOptionsOf(stock.data ?? [], items);
  // Searched in the whole stock and not in `options`, so the figures and the part number remain
  // for a product that is no longer offered. Without a match the figures show dashes.
  const chosen = stock.data?.find(row => row.ownerMarketSourceBaseItemId === productId);

  function submit() {
    // Without a product the quantity isn't checked, so the user sees one error at a time.
    if (!productId) return setForm({ ...form, productError: 'کالا را انتخاب کنید.' });
    // Say 5 are free and the user adds 5, but the answer is lost after the item was stored. The
    // renewed stock then has 0 free, and a check against it would refuse the same 5 again. So null
    // is passed instead of the free stock once the product is among the items.
    const qty = parseQty(qtyText);
    // After a lost answer, the item may already be in the transfer. The free stock then lacks its quantity.
    const verdict = validateTransferQty(qty, isItemAdded(items, productId) ? null : chosen?.onHandOty);
    // The verdict is either `true` or the error text for the field. The null check narrows `qty`
    // to a number for `run`.
    if (verdict !== true) setForm({ ...form, qtyError: verdict });
    else if (qty !== null) void add.run({ productId, partNumber: chosen?.partNumber, qty });
  }

  // Dismissing the sheet has no effect while the request is being sent. Choosing another product
  // builds a new form, which drops both errors but keeps the typed quantity.
  return (
    <BottomSheet
      visible={visible}
      title="افزودن کالا"
      onClose={() => add.isSending || onClose()}
      busy={add.isBusy}
      testID="sheet-transfer-add-item"
      footer={
        <SheetButtons message={add.message} messageTestID="sheet-transfer-add-item-error">
          <AppButton
            title="افزودن"
            loading={add.isBusy}
            onPress={submit}
            testID="btn-transfer-add-item-submit"
          />
          <AppButton
            title="بستن"
            variant="secondary"
            disabled={add.isSending}
            onPress={onClose}
            testID="btn-transfer-add-item-close"
          />
        </SheetButtons>
      }
    >
      {stock.noFiscalYear && (
        <InlineMessage tone="danger" text="سال مالی پیش‌فرض تعریف نشده است؛ موجودی انبار خوانده نمی‌شود." />
      )}
      {stock.data && options.length === 0 && <InlineMessage tone="warning" text={EMPTY_WAREHOUSE} />}
      <SelectField
        label={`کالاهای موجود در ${transfer.senderWarehouseName || 'انبار مبدا'}`}
        placeholder="انتخاب کالا"
        required
        value={productId}
        valueLabel={form.productLabel}
        options={options}
        onChange={next =>
          setForm({
            productId: next,
            productLabel: options.find(({ value }) => value === next)?.label,
            qtyText,
          })
        }
        loading={stock.isPending}
        failed={stock.isError}
        onRetry={() => void stock.refetch()}
        error={form.productError}
        testID="select-transfer-item"
      />
      <CardFigures
        figures={[
          { label: 'موجودی انبار', value: chosen ? countText(chosen.invQty) : '--' },
          { label: 'موجودی در دست', value: chosen ? countText(chosen.onHandOty) : '--' },
        ]}
      />
      <TextField
        label="تعداد انتقال *"
        value={toPersianDigits(qtyText)}
        onChangeText={text => setForm({ ...form, qtyText: digitsOnly(text), qtyError: undefined })}
        onSubmitEditing={submit}
        inputMode="numeric"
        returnKeyType="done"
        error={form.qtyError}
        ltr
        testID="input-transfer-item-qty"
      />
    </BottomSheet>
  );
}
