/*
 * Runs the requests that turn a valid form into an invoice, one after the other. A walk-in number
 * is checked first and a new buyer is registered first, while an existing buyer goes straight to
 * the invoice. A step that fails or finds matches yields null, which ends the run before an
 * invoice is created. The steps share one busy state and one message for the form.
 */
import { hashKey } from '@tanstack/react-query';
import { useState } from 'react';

import { showToast } from '@/design';
import { useMoves } from '@/patterns';

import {
  type BuyerRegistration,
  invoiceForExistingBuyer,
  invoiceForNewBuyer,
  invoiceForWalkIn,
  type NewBuyerBody,
  newBuyerBody,
  type NewInvoiceBody,
} from '../buyers/rules';
import type { BuyerLovEntry } from '../records';
import { useSaleKind } from '../SaleKindProvider';
import { useCreateBuyer, useCreateInvoice, useWalkInCheck } from './changes';
import type { NewSaleForm } from './form';

/** Creates the invoice of a valid form, and opens it. Calls `onMatches` if fixed buyers have the walk-in number. */
export function useOpenSale(onMatches: (matches: BuyerLovEntry[]) => void) {
  const { kind: saleKind, path } = useSaleKind();
  const { replace, returnTo } = useMoves();
  const check = useWalkInCheck({ onDone: onMatches });
  const createBuyer = useCreateBuyer();
  const createInvoice = useCreateInvoice(saleKind, { onDone: openInvoice });
  // In the order they run, as the message shown is that of the first step that has one.
  const steps = [check, createBuyer, createInvoice];
  // If the buyer was registered but the invoice failed, the next try must not register the buyer again.
  const [registered, setRegistered] = useState<{ form: string; registration: BuyerRegistration }>();

  // An invoice can be created without its id being known. There is no page to open then, so the
  // user is sent to the list with a note.
  function openInvoice(id: string) {
    if (id) return replace(path(id));
    showToast('فاکتور ثبت شد؛ آن را از همین فهرست باز کنید.');
    returnTo(path());
  }

  async function register(body: NewBuyerBody): Promise<BuyerRegistration | null> {
    // Equal bodies give equal hashes whatever the order of their keys. A retry with the same data
    // reuses the registration, and a change to one field registers again.
    const form = hashKey([body]);
    if (registered?.form === form) return registered.registration;
    const outcome = await createBuyer.run(body);
    if (!outcome.isDone) return null;
    setRegistered({ form, registration: outcome.result });
    return outcome.result;
  }

  async function invoiceOf({
    saleType,
    kind,
    values,
    buyer,
    delivery,
  }: NewSaleForm): Promise<NewInvoiceBody | null> {
    // With matches there is no invoice: `onMatches` has already passed them on, and the user
    // decides what comes next.
    if (saleType === 'walkIn') {
      const outcome = await check.run(values.mobileNumber);
      return outcome.isDone && outcome.result.length === 0 ? invoiceForWalkIn(values, saleKind) : null;
    }
    // Having no buyer here means a new one, because validation has already refused an
    // existing-buyer form without a buyer.
    if (buyer) return invoiceForExistingBuyer(kind, buyer, delivery, saleKind);
    const registration = await register(newBuyerBody(kind, values));
    return registration && invoiceForNewBuyer(kind, values, registration, delivery, saleKind);
  }

  async function open(form: NewSaleForm) {
    // Clears the messages of the last try. Otherwise an old failure of a step that doesn't run
    // this time would stay on the screen.
    steps.forEach(step => step.forgetFailure());
    const body = await invoiceOf(form);
    if (body) await createInvoice.run(body);
  }

  return {
    open,
    isBusy: steps.some(({ isBusy }) => isBusy),
    message: steps.find(({ message }) => message)?.message ?? '',
  };
}
