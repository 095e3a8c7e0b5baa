/*
 * Lets the user move an invoice to another buyer, with a warehouse of that buyer if goods are
 * shipped. The state holds only what the user picked; the buyer and warehouse in effect are worked
 * out on each render from these picks and the loaded lists. The buyer in effect decides which
 * warehouses are read, and both decide whether saving is possible. The sheet's onClose also runs
 * when the change is done.
 */
import { useState } from 'react';

import { AppText, CheckRow, SelectField } from '@/design';
import { choicesState, FormSheet } from '@/patterns';

import { useAllBuyers, useBuyerWarehouses } from '../../buyers/queries';
import { changeCustomerLabel } from '../../buyers/rules';
import { chosenOrOnly, warehouseChoices } from '../../choices';
import { changeBuyerBody } from '../../rules';
import { useSaleKind } from '../../SaleKindProvider';
import { useChangeBuyer } from '../changes';

interface ChangeCustomerSheetProps {
  visible: boolean;
  orderHeaderId: string;
  currentOwnerNetworkId: string | null | undefined;
  onClose: () => void;
}

/**
 * The user's own picks, which may be null while a value is in effect. Picking a buyer or switching
 * the delivery clears the warehouse, so a warehouse of one buyer is never kept for the next.
 */
interface Picks {
  buyerId: string | null;
  isInPerson: boolean;
  warehouseId: string | null;
}

export function ChangeCustomerSheet({
  visible,
  orderHeaderId,
  currentOwnerNetworkId,
  onClose,
}: ChangeCustomerSheetProps) {
  const { service } = useSaleKind();
  const [picks, setPicks] = useState<Picks>({ buyerId: null, isInPerson: false, warehouseId: null });
  // The invoice is renewed before the sheet closes. Its new buyer has to stay in the list until then.
  const [formerBuyerId] = useState(currentOwnerNetworkId);
  const change = useChangeBuyer(orderHeaderId, { onDone: onClose });

  const buyers = useAllBuyers();
  // Buyers without a shopNetworkId can't be chosen and are left out, as is the former buyer. Each
  // option carries its whole record, which the request body needs later.
  const candidates = (buyers.data ?? []).flatMap(buyer => {
    const value = buyer.shopNetworkId;
    return value && value !== formerBuyerId ? { value, label: changeCustomerLabel(buyer), buyer } : [];
  });
  const buyerId = chosenOrOnly(picks.buyerId, candidates);
  // Undefined until the id in effect matches a candidate, which keeps saving off.
  const buyer = candidates.find(({ value }) => value === buyerId)?.buyer;

  // A hook has to run on each render, so the call stays even when no warehouse is needed. A
  // service passes no buyer id, whatever buyer is chosen.
  const warehousesRead = useBuyerWarehouses(service ? '' : (buyerId ?? ''));
  const warehouses = warehouseChoices(warehousesRead.data);
  const isShipped = !service && !picks.isInPerson;
  // Null for a service or an in-person delivery. The save check asks for a warehouse only if the
  // order is shipped.
  const warehouseId = isShipped ? chosenOrOnly(picks.warehouseId, warehouses) : null;

  return (
    <FormSheet
      testID="sheet-change-customer"
      visible={visible}
      title="تغییر مشتری"
      saveLabel="ثبت"
      canSave={!!buyer && (!isShipped || !!warehouseId)}
      change={change}
      onSave={() => buyer && void change.run(changeBuyerBody(orderHeaderId, buyer, warehouseId))}
      onClose={onClose}
      saveTestID="btn-change-customer-submit"
      cancelTestID="btn-change-customer-cancel"
      failureTestID="change-customer-error"
    >
      {buyers.data && candidates.length === 0 ? (
        <AppText tone="muted">گزینه دیگری برای انتخاب وجود ندارد.</AppText>
      ) : (
        <SelectField
          testID="select-change-customer"
          label="مشتری جدید"
          placeholder="انتخاب کنید…"
          options={candidates}
          value={buyerId}
          onChange={picked => setPicks({ ...picks, buyerId: picked, warehouseId: null })}
          required
          {...choicesState(buyers)}
        />
      )}
      {!service && (
        <CheckRow
          testID="check-change-customer-in-person"
          label="تحویل حضوری (سفارش بدون انبار ثبت می‌شود)"
          checked={picks.isInPerson}
          onChange={isInPerson => setPicks({ ...picks, isInPerson, warehouseId: null })}
        />
      )}
      {isShipped && (
        <SelectField
          testID="select-change-customer-warehouse"
          label="انبار مشتری"
          placeholder={buyer ? 'انتخاب انبار' : 'ابتدا مشتری را انتخاب کنید'}
          options={warehouses}
          value={warehouseId}
          onChange={picked => setPicks({ ...picks, warehouseId: picked })}
          disabled={!buyer}
          required
          {...choicesState(warehousesRead)}
        />
      )}
    </FormSheet>
  );
}
