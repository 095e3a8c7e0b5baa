/*
 * Lists the voucher payments of one sale through PaymentList, giving it the facts of a row and
 * VoucherDraft as the form. The tracking number is the payment's `voucherDesc`, the same field
 * that the draft fills in.
 */
import { isolateCode } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';

import { type ListSectionProps, PaymentList } from './PaymentList';
import { VoucherDraft } from './VoucherDraft';

export function VoucherSection(section: ListSectionProps) {
  return (
    <PaymentList
      {...section}
      type="voucher"
      addTestID="btn-voucher-add"
      factsOf={({ voucherDesc, sheba, cardNo, accountNo }) => [
        { label: 'شماره پیگیری', value: formatCode(voucherDesc) },
        { label: 'شبا', value: isolateCode(sheba) },
        { label: 'شماره کارت', value: formatCode(cardNo) },
        { label: 'شماره حساب', value: formatCode(accountNo) },
      ]}
      renderDraft={ends => <VoucherDraft {...ends} target={section.target} remain={section.remain} />}
    />
  );
}
