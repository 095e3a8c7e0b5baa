/*
 * Shows the reminders that were sent, with a search, filters, a summary and a sheet that runs the
 * job. The filters are part of the query, so changing them asks the server again, while the search
 * only narrows the rows already loaded. Both the count line and the empty text compare the loaded
 * rows with the shown ones. One state holds the open sheet, so the filter sheet and the run sheet
 * can't be open together.
 */
import { useState } from 'react';

import { EmptyState, FilterButton, InlineMessage, Screen, ScreenHeader, SearchField } from '@/design';
import { backToMore, CountLine, FilterSlot, HeaderButton, RowList, SheetSlot, shownOf } from '@/patterns';

import { useReceivableSmsSetting, useReminderList } from '../queries';
import { ReminderCard } from './ReminderCard';
import { ReminderFilterSheet } from './ReminderFilterSheet';
import { ReminderSummary } from './ReminderSummary';
import {
  DUE_REMINDERS_PAGE,
  EMPTY_REMINDER_FILTERS,
  filterReminders,
  reminderEmptyText,
  reminderFilterCount,
  SMS_DISABLED_TEXT,
} from './rules';
import { RunReminderSheet } from './RunReminderSheet';

export function DueReminders() {
  const [filters, setFilters] = useState(EMPTY_REMINDER_FILTERS);
  const [search, setSearch] = useState('');
  // Null when both sheets are closed.
  const [sheet, setSheet] = useState<'filters' | 'run' | null>(null);
  // A new filters object with the same values hits the same cache entry, since the key is compared
  // by content.
  const reminders = useReminderList(filters);
  const sms = useReceivableSmsSetting();

  // Empty until the first answer. The count line and the header test reminders.data themselves, so
  // they don't show a zero count or an empty summary during loading.
  const loaded = reminders.data?.rows ?? [];
  // Runs on each render over the loaded rows. A blank search keeps them all.
  const shown = filterReminders(loaded, search);
  // Counts the filters but not the search, so the clear action also has to test the search text.
  const filterCount = reminderFilterCount(filters);
  // Stays false until the setting has loaded, so that the warning doesn't flash up when SMS is in
  // fact on.
  const isSmsOff = sms.isKnown && !sms.isEnabled;
  const close = () => setSheet(null);

  // Resets the search as well as the filters, because either one can be the reason that rows are
  // hidden.
  function clear() {
    setSearch('');
    setFilters(EMPTY_REMINDER_FILTERS);
  }

  return (
    <>
      <ScreenHeader
        testID="header-due-reminders"
        title={DUE_REMINDERS_PAGE.title}
        belowAppHeader
        onBack={backToMore}
        action={
          <HeaderButton
            testID="btn-run-reminders"
            icon="play"
            label="اجرای یادآور"
            accessibilityLabel="اجرای یادآور سررسید"
            onPress={() => setSheet('run')}
          />
        }
      />
      <Screen testID="screen-due-reminders" insetTop={false} scroll={false}>
        <SearchField
          testID="input-reminder-search"
          placeholder="نوع، شدت، تاریخ یا مبلغ"
          accessibilityLabel="جستجوی یادآور"
          value={search}
          onChangeText={setSearch}
          busy={reminders.isLoading || reminders.isPlaceholderData}
        />
        <CountLine
          testID="reminder-count"
          clearTestID="btn-reminder-clear-filters"
          text={reminders.data && shownOf(shown.length, loaded.length, 'یادآور')}
          onClear={filterCount > 0 || search.trim() ? clear : undefined}
        >
          <FilterButton
            testID="btn-reminder-filter"
            count={filterCount}
            onPress={() => setSheet('filters')}
          />
        </CountLine>
        <RowList
          testID="reminders-list"
          read={reminders}
          rows={shown}
          keyOf={({ reminderId }) => reminderId}
          renderRow={row => (
            <ReminderCard row={row} isSmsEnabled={sms.isEnabled} testID={`reminder-${row.reminderId}`} />
          )}
          heights={[140, 140, 140]}
          failureText="تاریخچه یادآورهای سررسید در دسترس نیست."
          errorTestID="reminders-error"
          header={
            reminders.data && (
              <>
                <ReminderSummary header={reminders.data.header} />
                {isSmsOff && (
                  <InlineMessage tone="warning" text={SMS_DISABLED_TEXT} testID="reminders-sms-off" />
                )}
              </>
            )
          }
          empty={
            <EmptyState
              testID="reminders-empty"
              icon="bell-outline"
              title={reminderEmptyText(loaded.length, filters)}
            />
          }
        />
      </Screen>
      <FilterSlot isOpen={sheet === 'filters'} value={filters} onApply={setFilters} onClose={close}>
        {opening => <ReminderFilterSheet {...opening} />}
      </FilterSlot>
      <SheetSlot sheet={sheet === 'run'}>
        {(_, visible) => <RunReminderSheet visible={visible} isSmsOff={isSmsOff} onClose={close} />}
      </SheetSlot>
    </>
  );
}
