/*
 * Lets the user pick the payment term and starts the change at once, without a save button. While
 * the change runs, the field shows the term being sent, then the one in the payment header.
 */
import type { Read } from '@/core/server/read';
import { SelectField } from '@/design';
import { type Change, choicesState } from '@/patterns';

import { usePaymentTerms } from '../queries';
import type { InvoiceToPay, PaymentHeader } from '../records';

interface TermSelectProps {
  invoice: InvoiceToPay;
  payment: Read<PaymentHeader | null>;
  change: Change<string>;
}

/**
 * The field is also disabled while the header is being fetched. An empty choice starts nothing.
 */
export function TermSelect({ invoice, payment, change }: TermSelectProps) {
  const terms = usePaymentTerms(invoice);
  return (
    <SelectField
      testID="select-payment-term"
      label="روش پرداخت"
      placeholder="انتخاب روش پرداخت"
      options={terms.data ?? []}
      value={(change.isBusy ? change.input : payment.data?.paymentTermId) ?? null}
      error={change.message}
      disabled={payment.isFetching || change.isBusy}
      onChange={term => term && void change.run(term)}
      {...choicesState(terms)}
    />
  );
}
