/*
 * Lets the user pick a first and a last day in one sheet. Two boxes show the confirmed range, and
 * pressing either opens the same calendar. Each pressed day turns the draft into a new range
 * through nextRange, and confirming hands the draft to onChange.
 */
import { StyleSheet, View } from 'react-native';

import { jalaliInputOf } from '@/core/format/dates';
import { MISSING } from '@/core/format/money';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { FieldError } from '../input/FieldError';
import { DateBox } from './DateBox';
import { DateSheet } from './DateSheet';
import { JalaliCalendar } from './JalaliCalendar';
import { type DateRange, nextRange, NO_RANGE } from './ranges';
import { useDraft } from './useDraft';

interface DateRangeFieldProps {
  value: DateRange;
  onChange: (range: DateRange) => void;
  fromLabel?: string;
  toLabel?: string;
  error?: string;
  testID: string;
}

export function DateRangeField({
  value,
  onChange,
  fromLabel = 'از تاریخ',
  toLabel = 'تا تاریخ',
  error,
  testID,
}: DateRangeFieldProps) {
  const { space } = useTheme();
  const { draft, editing, begin, change, cancel, submit } = useDraft(value, onChange);
  // The key also ends the test id of its box, as in "range-from" and "range-to".
  const ends = [
    { key: 'from', label: fromLabel, date: value.from },
    { key: 'to', label: toLabel, date: value.to },
  ];
  // Which box was pressed is not remembered: the draft alone decides whether a day starts or ends
  // the range. Confirming is possible at any point, so a range with a start and no end can be
  // submitted. Spreading the draft passes its two dates to the calendar as from and to. An error
  // marks both boxes, but its message appears once below them.
  return (
    <View style={{ gap: space[1] }}>
      <View style={[styles.row, { gap: space[2] }]}>
        {ends.map(({ key, label, date }) => (
          <View key={key} style={styles.half}>
            <DateBox
              date={date}
              placeholder="انتخاب"
              spoken={date ? `${label}: ${jalaliInputOf(date)}` : label}
              invalid={!!error}
              onPress={begin}
              testID={`${testID}-${key}`}
              caption={
                <AppText variant="caption" tone="muted">
                  {label}
                </AppText>
              }
            />
          </View>
        ))}
      </View>
      {!!error && <FieldError text={error} />}
      <DateSheet
        visible={editing}
        title="بازهٔ زمانی"
        onConfirm={() => submit(draft)}
        onClear={() => submit(NO_RANGE)}
        onClose={cancel}
        testID={testID}
      >
        <AppText variant="caption" tone="secondary">
          {`${fromLabel}: ${dateOrDash(draft.from)}  ·  ${toLabel}: ${dateOrDash(draft.to)}`}
        </AppText>
        <JalaliCalendar
          mode="range"
          {...draft}
          onPick={day => change(nextRange(draft, day))}
          testID={`${testID}-calendar`}
        />
      </DateSheet>
    </View>
  );
}

/**
 * Relies on jalaliInputOf giving an empty result for null, which the fallback then replaces. It
 * has to be || and not ??, because an empty string would pass through ??.
 */
function dateOrDash(date: Date | null): string {
  return jalaliInputOf(date) || MISSING;
}

/**
 * Equal shares keep both boxes the same width, whether they hold a date or the shorter
 * placeholder.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
