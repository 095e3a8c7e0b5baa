/*
 * Lists the cheques of a cash share or of a credit month and offers a draft for a new one. The
 * list itself, adding and deleting are left to PaymentList; this code supplies the facts of each
 * row and the draft's fields.
 */
import { isolateCode } from '@/core/format/digits';
import { formatCode, MISSING } from '@/core/format/money';

import { useBanks } from '../queries';
import { ChequeDraftFields } from './ChequeDraftFields';
import { type ListSectionProps, PaymentList } from './PaymentList';

interface ChequeSectionProps extends ListSectionProps {
  /** True in the cash share. A credit month's cheques are due on the month's due day. */
  withDate: boolean;
}

export function ChequeSection({ withDate, ...section }: ChequeSectionProps) {
  // Read once for both uses: the bank names in the saved rows and the options of the draft.
  const banks = useBanks();
  const { target, remain } = section;
  // The order payment id keeps the test ids of several credit months apart: id 7 gives
  // btn-credit-cheque-7-add, while the cash share gives btn-cheque-add.
  const stem = withDate ? 'cheque' : `credit-cheque-${target.orderPaymentId}`;
  return (
    <PaymentList
      {...section}
      type="cheque"
      addTestID={`btn-${stem}-add`}
      factsOf={cheque => [
        withDate && { label: 'تاریخ سررسید', value: formatCode(cheque.paymentDate || cheque.chequeDateTime) },
        {
          label: 'سری / سریال',
          value: `${isolateCode(cheque.chequeSeries) || MISSING} / ${isolateCode(cheque.chequeSerial) || MISSING}`,
        },
        { label: 'شماره صیادی', value: formatCode(cheque.chequeSayadi) },
        { label: 'بانک', value: banks.data?.find(({ value }) => value === cheque.bankNameId)?.label },
        { label: 'شعبه', value: `${cheque.branchName ?? ''} (${formatCode(cheque.branchCode)})` },
      ]}
      renderDraft={ends => (
        <ChequeDraftFields
          {...ends}
          target={target}
          remain={remain}
          withDate={withDate}
          banks={banks}
          stem={stem}
        />
      )}
    />
  );
}
