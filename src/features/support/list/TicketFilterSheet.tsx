import { parseServerDay, toServerDate } from '@/core/format/dates';
import { DateRangeField, FormSection } from '@/design';
import { FilterSheet, useFilterDraft } from '@/patterns';

import { SUPPORT_CONSTANT_DOMAINS } from '../rules';
import { ConstantChecks } from './ConstantChecks';
import { EMPTY_FILTERS, type TicketFilters } from './filters';

interface TicketFilterSheetProps {
  visible: boolean;
  value: TicketFilters;
  onApply: (filters: TicketFilters) => void;
  onClose: () => void;
}

export function TicketFilterSheet({ visible, value, onApply, onClose }: TicketFilterSheetProps) {
  const draft = useFilterDraft(visible, value);
  const { statuses, priorities, fromDate, toDate } = draft.filters;

  return (
    <FilterSheet
      testID="tickets-filter-sheet"
      visible={visible}
      title="فیلتر درخواست‌ها"
      applyLabel="اعمال"
      draft={draft}
      onApply={onApply}
      onClear={() => draft.edit(EMPTY_FILTERS)}
      onClose={onClose}
    >
      <FormSection title="تاریخ ثبت">
        <DateRangeField
          testID="filter-dates"
          value={{ from: parseServerDay(fromDate), to: parseServerDay(toDate) }}
          onChange={({ from, to }) =>
            draft.edit({ fromDate: from && toServerDate(from), toDate: to && toServerDate(to) })
          }
        />
      </FormSection>
      <ConstantChecks
        testID="filter-status"
        title="وضعیت"
        domain={SUPPORT_CONSTANT_DOMAINS.status}
        checkedIds={statuses}
        onChange={ids => draft.edit({ statuses: ids })}
      />
      <ConstantChecks
        testID="filter-priority"
        title="اولویت"
        domain={SUPPORT_CONSTANT_DOMAINS.priority}
        checkedIds={priorities}
        onChange={ids => draft.edit({ priorities: ids })}
      />
    </FilterSheet>
  );
}
