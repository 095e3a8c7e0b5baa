/*
 * Chooses between two bodies for the financial card, depending on whether a counterparty is there.
 * The collapsed summary makes the same choice, so its balance agrees with the large one inside.
 */
import { CollapsibleCard } from '@/design';

import { BalanceFigure } from '../parts/BalanceFigure';
import type { CustomerCardSummary } from '../records';
import { AccountFigures } from './AccountFigures';
import { OverallFigures } from './OverallFigures';

/**
 * Takes the parts of the card summary other than the header, so a field added to that type becomes
 * a prop here too.
 */
interface CustomerCardFinancialCardProps extends Omit<CustomerCardSummary, 'header'> {
  isPending: boolean;
}

/** Shows the figures of all roles; if the summary is missing, only those of the customer's account. */
export function CustomerCardFinancialCard({
  counterparty,
  financial,
  credit,
  isPending,
}: CustomerCardFinancialCardProps) {
  // isPending matters just to the fallback body; OverallFigures isn't given it.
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
