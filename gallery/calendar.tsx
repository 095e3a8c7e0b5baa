/*
 * Shows the Jalali date fields and the calendar with empty, filled and faulty values. Each field
 * is controlled: the page keeps the value and the field reports changes.
 */
import { useState } from 'react';

import { parseJalaliInput } from '@/core/format/dates';
import { DateField } from '@/design/components/calendar/DateField';
import { DateRangeField } from '@/design/components/calendar/DateRangeField';
import { JalaliCalendar } from '@/design/components/calendar/JalaliCalendar';
import { type DateRange, nextRange } from '@/design/components/calendar/ranges';
import { Card } from '@/design/components/frame/Card';
import { Screen } from '@/design/components/frame/Screen';

export default function CalendarPage() {
  const [day, setDay] = useState<Date | null>(null);
  // The error beside this date is fixed text, so it stays whichever day is picked.
  const [dueDate, setDueDate] = useState(parseJalaliInput('1403/12/10'));
  const [range, setRange] = useState<DateRange>({ from: null, to: null });
  // Shared by the long-labelled range field and the open calendar, so a change in one shows in the
  // other. The calendar reports a single day, which `nextRange` combines with the current range;
  // the field hands over a whole range.
  const [shown, setShown] = useState<DateRange>({
    from: parseJalaliInput('1405/08/05'),
    to: parseJalaliInput('1405/08/20'),
  });

  return (
    <Screen>
      <DateField label="تاریخ سند" value={day} onChange={setDay} testID="date" />
      <DateField
        label="سررسید"
        value={dueDate}
        onChange={setDueDate}
        error="سررسید از تاریخ سند زودتر است."
        testID="due-date"
      />
      <DateRangeField value={range} onChange={setRange} testID="range" />
      <DateRangeField
        value={shown}
        onChange={setShown}
        fromLabel="از تاریخ سررسید چک"
        toLabel="تا تاریخ سررسید چک"
        error="بازه بیش از یک سال است."
        testID="long-range"
      />
      <Card title="بازه">
        <JalaliCalendar
          mode="range"
          {...shown}
          onPick={picked => setShown(nextRange(shown, picked))}
          testID="calendar"
        />
      </Card>
    </Screen>
  );
}
