import type { DomainLookupItem } from '@/core/server/lookups';
import type { Read } from '@/core/server/read';
import { CheckRow, FormSection } from '@/design';
import { Answer, FilterSheet, useFilterDraft } from '@/patterns';

interface ChequeFilterSheetProps {
  visible: boolean;
  /** The ids of the states in force. */
  value: string[];
  states: Read<DomainLookupItem[]>;
  onApply: (stateIds: string[]) => void;
  onClose: () => void;
}

export function ChequeFilterSheet({ visible, value, states, onApply, onClose }: ChequeFilterSheetProps) {
  const draft = useFilterDraft(visible, { stateIds: value });
  const { stateIds } = draft.filters;

  function mark(id: string, isChosen: boolean) {
    draft.edit({ stateIds: isChosen ? [...stateIds, id] : stateIds.filter(other => other !== id) });
  }

  return (
    <FilterSheet
      visible={visible}
      title="فیلتر چک‌ها"
      draft={draft}
      onApply={filters => onApply(filters.stateIds)}
      onClear={() => onApply([])}
      onClose={onClose}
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
