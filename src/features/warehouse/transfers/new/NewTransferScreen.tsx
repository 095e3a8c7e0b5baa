/*
 * Creates a transfer from a source and a destination warehouse and then opens it. The user's
 * choice is kept as state, but the fields and the submission use the route derived from it and the
 * two loaded lists. Submitting first marks the fields that are empty and sends only when both are
 * filled.
 */
import { useState } from 'react';

import { AppButton, InlineMessage, SelectField } from '@/design';
import { choicesState, useMoves } from '@/patterns';

import { ButtonBlock, WarehouseScreen } from '../../kit';
import { useCreateTransfer } from '../changes';
import { useSourceWarehouses, useWarehouses } from '../queries';
import { receiverOptionsOf, warehouseOptionsOf } from '../rules';
import { currentRoute, type Route } from './route';

const NO_SOURCE_PERMISSION = 'شما مجوز ثبت درخواست انتقال از هیچ انباری را ندارید.';

export function NewTransferScreen() {
  const { goBack, replace } = useMoves();
  const sources = useSourceWarehouses();
  const warehouses = useWarehouses();
  // What the user has picked so far. Read it through currentRoute below, not directly, since the
  // lists can change after the choice was made.
  const [chosen, setChosen] = useState<Route>({ sender: null, receiver: null });
  const [errors, setErrors] = useState({ sender: '', receiver: '' });
  const create = useCreateTransfer({
    // Replaces the form in the navigation, so that going back from the new transfer doesn't lead
    // to the form again. Without an id in the answer there is nowhere to go, and the form stays.
    onDone: ({ transferBetweenWarehouseId: id }) => id && replace(`/warehouse/transfer/${id}`),
  });
  // Worked out on each render, with empty lists until the warehouses have loaded. The receiver's
  // options and the hint depend on this sender as well.
  const { sender, receiver } = currentRoute(chosen, sources.data ?? [], warehouses.data ?? []);
  // True only for a loaded list with no entries. While loading or after a failed first read the
  // length is undefined, so the message about permission isn't shown too early.
  const hasNoPermission = sources.data?.length === 0;
  const leave = () => goBack('/warehouse/transfer');

  // Clears the error of the changed side only, so the other field keeps its own until it is filled
  // or the form is submitted again.
  function choose(side: keyof Route, warehouseId: string | null) {
    setChosen({ ...chosen, [side]: warehouseId });
    setErrors({ ...errors, [side]: '' });
  }

  // Sets both errors in one go, so that two empty fields are marked together. A filled side gets
  // an empty string, which removes its earlier error.
  function submit() {
    setErrors({
      sender: sender ? '' : 'انبار مبدا را انتخاب کنید.',
      receiver: receiver ? '' : 'انبار مقصد را انتخاب کنید.',
    });
    // Tests the ids again and not `errors`, because the state set above still has its old value
    // within this call. The test also rules out null for the ids that are sent.
    if (sender && receiver && !hasNoPermission)
      void create.run({ senderWarehouseId: sender, receiverWarehouseId: receiver });
  }

  return (
    <WarehouseScreen
      title="ثبت درخواست حواله"
      onBack={leave}
      scroll
      testID="screen-transfer-new"
      headerTestID="transfer-new-header"
    >
      {hasNoPermission && (
        <InlineMessage tone="danger" text={NO_SOURCE_PERMISSION} testID="transfer-new-no-permission" />
      )}
      <SelectField
        label="انبار مبدا"
        required
        value={sender}
        options={warehouseOptionsOf(sources.data ?? [])}
        onChange={warehouseId => choose('sender', warehouseId)}
        {...choicesState(sources)}
        disabled={create.isBusy}
        error={errors.sender}
        testID="select-transfer-sender"
      />
      <SelectField
        label="انبار مقصد"
        required
        value={receiver}
        options={receiverOptionsOf(warehouses.data ?? [], sender)}
        onChange={warehouseId => choose('receiver', warehouseId)}
        {...choicesState(warehouses)}
        disabled={create.isBusy}
        error={errors.receiver}
        hint={sender ? undefined : 'ابتدا انبار مبدا را انتخاب کنید.'}
        testID="select-transfer-receiver"
      />
      {!!create.message && <InlineMessage tone="danger" text={create.message} testID="transfer-new-error" />}
      <ButtonBlock>
        <AppButton
          title="ثبت درخواست"
          loading={create.isBusy}
          onPress={submit}
          testID="btn-transfer-new-submit"
        />
        <AppButton
          title="انصراف"
          variant="secondary"
          disabled={create.isSending}
          onPress={leave}
          testID="btn-transfer-new-cancel"
        />
      </ButtonBlock>
    </WarehouseScreen>
  );
}
