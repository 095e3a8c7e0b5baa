import { type QueryClient, useQuery } from '@tanstack/react-query';

import { fetchBanks } from '@/core/server/lookups';
import { lasting } from '@/core/server/queryClient';
import { beforeSending } from '@/patterns';

import { saleKeys } from '../keys';
import type { InvoiceToPay, PaymentHeader } from './records';
import {
  createPaymentHeader,
  fetchBankAccounts,
  fetchCashBoxes,
  fetchCustomerCredit,
  fetchPaymentTerms,
  fetchPosList,
} from './service';

export function heldHeader(queryClient: QueryClient, { orderHeaderId }: InvoiceToPay) {
  return queryClient.getQueryData<PaymentHeader | null>(saleKeys.payment(orderHeaderId));
}

/** Sends no payment term: the server would apply it, and so overwrite a colleague's choice. */
export function readHeader(invoice: InvoiceToPay, signal?: AbortSignal) {
  return createPaymentHeader(invoice, null, signal);
}

/** The cached header, or a new one if something may have changed since it was read. */
export async function currentHeader(queryClient: QueryClient, invoice: InvoiceToPay) {
  const isStale = queryClient.getQueryState(saleKeys.payment(invoice.orderHeaderId))?.isInvalidated ?? true;
  return isStale ? beforeSending(readHeader(invoice)) : heldHeader(queryClient, invoice);
}

export function usePaymentHeader(invoice: InvoiceToPay) {
  return useQuery({
    queryKey: saleKeys.payment(invoice.orderHeaderId),
    queryFn: ({ signal }) => readHeader(invoice, signal),
    enabled: invoice.orderHeaderId !== '',
    // The sections decide at their first render which drafts are open, so they must not get old data.
    gcTime: 0,
  });
}

export function usePaymentTerms(invoice: InvoiceToPay) {
  return useQuery({
    queryKey: saleKeys.paymentTerms(invoice.orderHeaderId),
    queryFn: ({ signal }) => fetchPaymentTerms(invoice, signal),
    enabled: invoice.orderHeaderId !== '',
    // The terms depend on the invoice's customer, who may have changed by the next visit.
    gcTime: 0,
    ...lasting(Infinity),
  });
}

export function useCustomerCredit(ownerNetworkId: string) {
  return useQuery({
    queryKey: saleKeys.credit(ownerNetworkId),
    queryFn: ({ signal }) => fetchCustomerCredit(ownerNetworkId, signal),
    enabled: ownerNetworkId !== '',
  });
}

export function usePosList() {
  return useQuery({
    queryKey: saleKeys.posList,
    queryFn: ({ signal }) => fetchPosList(signal),
    ...lasting(Infinity),
  });
}

export function useCashBoxes() {
  return useQuery({ queryKey: saleKeys.cashBoxes, queryFn: ({ signal }) => fetchCashBoxes(signal) });
}

export function useBanks() {
  return useQuery({
    queryKey: saleKeys.banks,
    queryFn: ({ signal }) => fetchBanks(signal),
    ...lasting(Infinity),
  });
}

export function useBankAccounts() {
  return useQuery({
    queryKey: saleKeys.bankAccounts,
    queryFn: ({ signal }) => fetchBankAccounts(signal),
    ...lasting(Infinity),
  });
}
