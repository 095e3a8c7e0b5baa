import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { EmptyState, InlineMessage, Screen, ScreenHeader, SearchField } from '@/design';
import { AccessGate, backToMore, HeaderButton, RowList, SheetSlot } from '@/patterns';

import { ReminderCard } from './ReminderCard';
import { ReminderFilterSheet } from './ReminderFilterSheet';
import { ReminderSummary } from './ReminderSummary';
import {
  EMPTY_REMINDER_FILTERS,
  filterReminders,
  reminderEmptyText,
  reminderFilterCount,
  SMS_DISABLED_TEXT,
} from './rules';
import { RunReminderSheet } from './RunReminderSheet';
import { ListCaption } from '../ListCaption';
import { useReceivableSmsSetting, useReminderList } from '../queries';

const PAGE = { path: '/accounting/due-reminders', title: 'یادآورهای سررسید' };

/** What the server's daily job has reminded of, and the way to run it now. */
export function DueRemindersScreen() {
  return (
    <AccessGate
      pages={[PAGE]}
      screenTestID="screen-due-reminders"
      header={<ScreenHeader title={PAGE.title} belowAppHeader onBack={backToMore} />}
    >
      <DueReminders />
    </AccessGate>
  );
}

function DueReminders() {
  const [filters, setFilters] = useState(EMPTY_REMINDER_FILTERS);
  const [search, setSearch] = useState('');
  const [sheet, setSheet] = useState<'filters' | 'run' | null>(null);
  const reminders = useReminderList(filters);
  const sms = useReceivableSmsSetting();

  const loaded = reminders.data?.rows ?? [];
  const shown = filterReminders(loaded, search);
  const count = shown.length === loaded.length ? shown.length : `${shown.length} از ${loaded.length}`;
  const isSmsOff = sms.isKnown && !sms.isEnabled;
  const close = () => setSheet(null);

  return (
    <>
      <ScreenHeader
        testID="header-due-reminders"
        title={PAGE.title}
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
        <ListCaption
          subject="reminder"
          countText={`${toPersianDigits(count)} یادآور`}
          filterCount={reminderFilterCount(filters)}
          searchText={search}
          onFilter={() => setSheet('filters')}
          onClear={() => {
            setSearch('');
            setFilters(EMPTY_REMINDER_FILTERS);
          }}
        />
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
      <ReminderFilterSheet
        visible={sheet === 'filters'}
        value={filters}
        onApply={next => {
          setFilters(next);
          close();
        }}
        onClose={close}
      />
      <SheetSlot sheet={sheet === 'run'}>
        {(_, visible) => <RunReminderSheet visible={visible} isSmsOff={isSmsOff} onClose={close} />}
      </SheetSlot>
    </>
  );
}
