/*
 * Holds the state of the cash flow report and joins its filter, status line and figures. Applying
 * a number of months in the sheet changes the argument of useCashFlow, which brings the matching
 * report; that one read feeds the status line, the pull to refresh and the figures. Hiding the
 * past only changes what the chart draws and isn't part of the read.
 */
import { useState } from 'react';

import { Screen } from '@/design';
import { Answer, BeingRenewed, FilterRow, FilterSlot, usePullToRefresh } from '@/patterns';

import { refusalOf } from '../guidance';
import { GuidanceCard } from '../parts/GuidanceCard';
import { StatusLine } from '../parts/StatusLine';
import { useCashFlow } from '../queries';
import { CashFlowFigures } from './CashFlowFigures';
import { CashFlowFilterSheet } from './CashFlowFilterSheet';
import { cashFlowGuidanceOf, DEFAULT_MONTHS, statusTextOf } from './rules';

export function CashFlowBody() {
  // The filter row counts one active filter whenever this differs from the default.
  const [months, setMonths] = useState(DEFAULT_MONTHS);
  // Kept here rather than in the chart card, so the choice outlasts the figures, which are mounted
  // only while there is a report to show.
  const [hidePast, setHidePast] = useState(false);
  const [isFiltering, setIsFiltering] = useState(false);
  // While isPlaceholderData is true, the figures on screen aren't yet the answer for the chosen
  // months, so both the status line and the figures are marked as being renewed.
  const cashFlow = useCashFlow(months);
  const pull = usePullToRefresh(cashFlow);
  const close = () => setIsFiltering(false);

  return (
    <Screen testID="screen-cash-flow" insetTop={false} {...pull}>
      <FilterRow
        testID="btn-cash-flow-filters"
        count={months === DEFAULT_MONTHS ? 0 : 1}
        onPress={() => setIsFiltering(true)}
      >
        <StatusLine
          testID="cash-flow-status"
          isRenewing={cashFlow.isPlaceholderData}
          text={statusTextOf(cashFlow.data?.header, months)}
        />
      </FilterRow>
      <FilterSlot isOpen={isFiltering} value={months} onApply={setMonths} onClose={close}>
        {sheet => <CashFlowFilterSheet {...sheet} />}
      </FilterSlot>
      <Answer
        read={cashFlow}
        heights={[180, 260, 80]}
        failureText={cashFlowGuidanceOf({}).message}
        renderFailure={error => (
          <GuidanceCard testID="cash-flow-error" read={cashFlow} {...cashFlowGuidanceOf(refusalOf(error))} />
        )}
      >
        {report => (
          <BeingRenewed isRenewing={cashFlow.isPlaceholderData}>
            <CashFlowFigures report={report} hidePast={hidePast} onHidePastChange={setHidePast} />
          </BeingRenewed>
        )}
      </Answer>
    </Screen>
  );
}
