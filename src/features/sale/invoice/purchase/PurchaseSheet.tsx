/*
 * Shows the form that registers a purchase invoice for a sale, and sends it once it has no errors.
 * What was entered is kept apart from what is shown: each render lays the source and the warehouse
 * that follow from the loaded choices over `entered` and calls the result `form`. The fields, the
 * checks and the sent body read `form`, while `edit` writes to `entered`.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, DateField, SelectField, TextField } from '@/design';
import { choicesState, FormSheet } from '@/patterns';

import { useBuyerWarehouses } from '../../buyers/queries';
import { chosenOrOnly, warehouseChoices } from '../../choices';
import { useSaleKind } from '../../SaleKindProvider';
import { useRegisterPurchase } from '../changes';
import { usePurchaseSources, useSellerWarehouses } from '../queries';
import {
  defaultPurchaseValues,
  DESCRIPTION_MAX_LENGTH,
  purchaseErrors,
  type PurchaseForm,
  purchaseOrderBody,
  type PurchasePreset,
  sourceChoices,
} from './rules';

interface PurchaseSheetProps {
  visible: boolean;
  orderHeaderId: string;
  /**
   * Null where the sale has fixed nothing, so that the user chooses the source and the warehouse.
   */
  preset: PurchasePreset | null;
  /** The buyer whose warehouse gets the goods of a pull order. */
  buyerId: string;
  onClose: () => void;
}

/** Registers the supplier's invoice for the items of a sale. */
export function PurchaseSheet({ visible, orderHeaderId, preset, buyerId, onClose }: PurchaseSheetProps) {
  const { kind, service } = useSaleKind();
  // The function runs only on mounting, so a preset that changes later doesn't reach `entered`.
  const [entered, setEntered] = useState(() => defaultPurchaseValues(preset, new Date()));
  // Null until the first try to save, so an untouched form shows no errors. It holds the time and
  // not a mere flag, because the issue date is checked against that day.
  const [triedAt, setTriedAt] = useState<Date | null>(null);
  const sourcesRead = usePurchaseSources();
  // A warehouse in the preset belongs to the buyer. It decides which list is offered, and it locks
  // the field.
  const isDeliveredToBuyer = !!preset?.warehouseId;
  // Hooks must run at each render, so both are called and their arguments tell which list is
  // wanted; a service wants neither.
  const ownWarehouses = useSellerWarehouses(!service && !isDeliveredToBuyer);
  const buyersWarehouses = useBuyerWarehouses(!service && isDeliveredToBuyer ? buyerId : '');
  const warehousesRead = isDeliveredToBuyer ? buyersWarehouses : ownWarehouses;
  const registration = useRegisterPurchase(orderHeaderId, { onDone: onClose });

  const sources = sourceChoices(sourcesRead.data, preset);
  const warehouses = warehouseChoices(warehousesRead.data);
  // The choices can arrive after the first render, so these two values are worked out anew each
  // time and not stored.
  const form = {
    ...entered,
    ownerSourceId: chosenOrOnly(entered.ownerSourceId, sources),
    warehouseId: chosenOrOnly(entered.warehouseId, warehouses),
  };
  // Follows the current form, so a message disappears as soon as its field is put right, without
  // another try.
  const errors = triedAt ? purchaseErrors(form, service, triedAt) : {};
  // Builds on the last state and not on the rendered one, so two edits in a row don't undo each
  // other.
  const edit = (change: Partial<PurchaseForm>) => setEntered(last => ({ ...last, ...change }));

  function submit() {
    const now = new Date();
    setTriedAt(now);
    // `errors` still belongs to the render before this try and may be empty, so the form is
    // checked again here.
    if (Object.keys(purchaseErrors(form, service, now)).length > 0) return;
    void registration.run(purchaseOrderBody(orderHeaderId, form, kind));
  }

  return (
    <FormSheet
      testID="sheet-purchase"
      visible={visible}
      title="افزودن فاکتور خرید"
      saveLabel="افزودن فاکتور خرید"
      change={registration}
      onSave={submit}
      onClose={onClose}
      saveTestID="btn-purchase-submit"
      cancelTestID="btn-purchase-cancel"
      failureTestID="purchase-error"
    >
      <SelectField
        testID="select-purchase-source"
        label="نام منبع"
        placeholder="نام منبع خود را انتخاب نمایید"
        options={sources}
        value={form.ownerSourceId}
        onChange={ownerSourceId => edit({ ownerSourceId })}
        disabled={!!preset?.ownerSourceId}
        error={errors.ownerSourceId}
        required
        {...choicesState(sourcesRead)}
      />
      <TextField
        testID="input-purchase-ref-no"
        label="شماره فاکتور *"
        placeholder="شماره فاکتور را وارد نمایید"
        value={form.refNo}
        onChangeText={refNo => edit({ refNo })}
        error={errors.refNo}
        autoCapitalize="none"
        ltr
      />
      {!service && (
        <SelectField
          testID="select-purchase-warehouse"
          label="نام انبار"
          placeholder="انبار خود را انتخاب نمایید"
          options={warehouses}
          value={form.warehouseId}
          onChange={warehouseId => edit({ warehouseId })}
          disabled={isDeliveredToBuyer}
          error={errors.warehouseId}
          required
          {...choicesState(warehousesRead)}
        />
      )}
      <DateField
        testID="input-purchase-issue-date"
        label="تاریخ صدور"
        value={form.issueDate}
        onChange={issueDate => edit({ issueDate })}
        error={errors.issueDate}
      />
      <TextField
        testID="input-purchase-description"
        label="توضیحات فاکتور"
        placeholder="توضیحات فاکتور"
        value={form.factorDescription}
        onChangeText={factorDescription => edit({ factorDescription })}
        error={errors.factorDescription}
        maxLength={DESCRIPTION_MAX_LENGTH}
        numberOfLines={4}
        multiline
      />
      <AppText variant="caption" tone="muted">
        {toPersianDigits(`${form.factorDescription.length} از ${DESCRIPTION_MAX_LENGTH} نویسه`)}
      </AppText>
    </FormSheet>
  );
}
