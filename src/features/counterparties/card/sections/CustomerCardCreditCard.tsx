/*
 * Shows the credit limit, its use and the payment terms in a collapsible card. The available
 * credit and the status badge are built once and used twice, in the card's summary and in the
 * rows, so the two places can't differ.
 */
import { View } from 'react-native';

import { AppText, Badge, CollapsibleCard, Skeleton } from '@/design';

import { countOf, creditStatusTone, rialOf, textOf } from '../display';
import { InfoRow } from '../parts/InfoRow';
import type { CardCredit } from '../records';

interface CustomerCardCreditCardProps {
  credit: CardCredit;
  isPending: boolean;
}

export function CustomerCardCreditCard({ credit, isPending }: CustomerCardCreditCardProps) {
  // The amounts don't wait for isPending; the status, payment term and settlement terms do.
  const available = rialOf(credit.availableCredit, credit.availableCreditVal);
  const status = (
    <Badge label={textOf(credit.creditStatusDesc)} tone={creditStatusTone(credit.creditStatus)} />
  );
  // A term of 3 gives countOf(3) followed by the word for months. If it is null or 0, the row
  // falls back to the text in paymentTermDesc.
  const months = credit.paymentTermMaxPeriodMonths;

  return (
    <CollapsibleCard
      testID="customer-card-credit"
      title="اطلاعات اعتباری"
      summary={
        <>
          <AppText variant="label">{available}</AppText>
          <View>{isPending ? <Skeleton height={14} width={56} /> : status}</View>
        </>
      }
    >
      <InfoRow label="سقف اعتبار" value={rialOf(credit.creditLimit, credit.creditLimitVal)} />
      <InfoRow label="اعتبار مصرف‌شده" value={rialOf(credit.usedCredit, credit.usedCreditVal)} />
      <InfoRow label="اعتبار قابل استفاده" value={available} />
      <InfoRow label="وضعیت اعتبار" value={status} isPending={isPending} />
      <InfoRow
        label="مدت اعتبار / شرایط پرداخت"
        value={months ? `${countOf(months)} ماهه` : textOf(credit.paymentTermDesc)}
        isPending={isPending}
      />
      <InfoRow label="شرایط تسویه" value={textOf(credit.settlementTerms)} isPending={isPending} />
    </CollapsibleCard>
  );
}
