import { useState } from 'react';

import type { DomainLookupItem } from '@/core/server/lookups';
import type { Read } from '@/core/server/read';
import { CheckRow, FormSection } from '@/design';
import { Answer, type FilterOpening, FilterSheet } from '@/patterns';

/** The filters are the ids of the chosen states. */
interface ChequeFilterSheetProps extends FilterOpening<string[]> {
  states: Read<DomainLookupItem[]>;
}

export function ChequeFilterSheet({ value, states, ...sheet }: ChequeFilterSheetProps) {
  const [stateIds, setStateIds] = useState(value);

  function mark(id: string, isChosen: boolean) {
    setStateIds(isChosen ? [...stateIds, id] : stateIds.filter(other => other !== id));
  }

  return (
    <FilterSheet
      {...sheet}
      title="فیلتر چک‌ها"
      onApply={() => sheet.onApply(stateIds)}
      onClear={() => sheet.onApply([])}
      testID="sheet-cheque-filters"
      applyTestID="btn-cheque-filters-apply"
      clearTestID="btn-cheque-filters-clear"
    >
      <FormSection title="وضعیت چک">
        <Answer read={states} heights={[120]} failureText="دریافت وضعیت‌های چک انجام نشد.">
          {lookup =>
            lookup.map(({ id, meaning }) => (
              <CheckRow
                key={id}
                testID={`check-cheque-state-${id}`}
                label={meaning}
                checked={stateIds.includes(id)}
                onChange={isChosen => mark(id, isChosen)}
              />
            ))
          }
        </Answer>
      </FormSection>
    </FilterSheet>
  );
}
