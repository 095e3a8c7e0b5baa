import { CollapsibleCard } from '@/design';

import { BalanceFigure } from '../parts/BalanceFigure';
import type { CustomerCardSummary } from '../records';
import { AccountFigures } from './AccountFigures';
import { OverallFigures } from './OverallFigures';

interface CustomerCardFinancialCardProps extends Omit<CustomerCardSummary, 'header'> {
  isPending: boolean;
}

/** Over all roles where the summary has told them; otherwise the customer's account alone. */
export function CustomerCardFinancialCard({
  counterparty,
  financial,
  credit,
  isPending,
}: CustomerCardFinancialCardProps) {
  return (
    <CollapsibleCard
      testID="customer-card-financial"
      title="وضعیت مالی"
      summary={<BalanceFigure of={counterparty?.overall ?? financial} isStacked />}
    >
      {counterparty ? (
        <OverallFigures counterparty={counterparty} financial={financial} credit={credit} />
      ) : (
        <AccountFigures financial={financial} isPending={isPending} />
      )}
    </CollapsibleCard>
  );
}
