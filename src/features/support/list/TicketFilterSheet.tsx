/*
 * Lets the user edit the ticket filters as a draft and hands them over only on apply. The draft
 * starts from the filters in use, each field edits its own part of it, and closing without
 * applying leaves the list as it was.
 */
import { parseServerDay, toServerDate } from '@/core/format/dates';
import { DateRangeField, FormSection } from '@/design';
import { type FilterOpening, FilterSheet, useFilterDraft } from '@/patterns';

import { SUPPORT_CONSTANT_DOMAINS } from '../rules';
import { ConstantChecks } from './ConstantChecks';
import { EMPTY_FILTERS, type TicketFilters } from './filters';

/**
 * The value is taken out of the opening because it only seeds the draft. The rest goes on to the
 * sheet.
 */
export function TicketFilterSheet({ value, ...sheet }: FilterOpening<TicketFilters>) {
  const { filters, edit } = useFilterDraft(value);
  const { statuses, priorities, fromDate, toDate } = filters;

  // The spread has to come first, so that the onApply after it wins and passes the draft on.
  // Clearing edits all four fields of the draft at once. An open end of the date range stays null,
  // as only a set day is converted to a server date.
  return (
    <FilterSheet
      {...sheet}
      testID="tickets-filter-sheet"
      title="فیلتر درخواست‌ها"
      applyLabel="اعمال"
      onApply={() => sheet.onApply(filters)}
      onClear={() => edit(EMPTY_FILTERS)}
    >
      <FormSection title="تاریخ ثبت">
        <DateRangeField
          testID="filter-dates"
          value={{ from: parseServerDay(fromDate), to: parseServerDay(toDate) }}
          onChange={({ from, to }) =>
            edit({ fromDate: from && toServerDate(from), toDate: to && toServerDate(to) })
          }
        />
      </FormSection>
      <ConstantChecks
        testID="filter-status"
        title="وضعیت"
        domain={SUPPORT_CONSTANT_DOMAINS.status}
        checkedIds={statuses}
        onChange={ids => edit({ statuses: ids })}
      />
      <ConstantChecks
        testID="filter-priority"
        title="اولویت"
        domain={SUPPORT_CONSTANT_DOMAINS.priority}
        checkedIds={priorities}
        onChange={ids => edit({ priorities: ids })}
      />
    </FilterSheet>
  );
}
