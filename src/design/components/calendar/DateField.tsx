/*
 * Lets the user pick one date in a sheet with a calendar. The box shows the confirmed value, while
 * the calendar works on a draft from useDraft. The draft reaches onChange when it is confirmed,
 * and leaving the sheet drops it.
 */
import { View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { FieldError } from '../input/FieldError';
import { DateBox } from './DateBox';
import { DateSheet } from './DateSheet';
import { JalaliCalendar } from './JalaliCalendar';
import { useDraft } from './useDraft';

interface DateFieldProps {
  label: string;
  value: Date | null;
  onChange: (date: Date | null) => void;
  /**
   * An empty string counts as no error: neither the red border nor the message appears.
   */
  error?: string;
  accessibilityLabel?: string;
  testID: string;
}

export function DateField({
  label,
  value,
  onChange,
  error,
  accessibilityLabel = label,
  testID,
}: DateFieldProps) {
  const { space } = useTheme();
  const { draft, editing, begin, change, cancel, submit } = useDraft(value, onChange);
  // Confirming needs a draft that is not null, so emptying the field goes through the clear
  // button, which submits null whatever the draft holds.
  return (
    <View style={{ gap: space[1] }}>
      <AppText variant="label">{label}</AppText>
      <DateBox
        date={value}
        placeholder="انتخاب تاریخ"
        spoken={accessibilityLabel}
        invalid={!!error}
        onPress={begin}
        testID={testID}
      />
      {!!error && <FieldError text={error} />}
      <DateSheet
        visible={editing}
        title={label}
        confirmable={draft !== null}
        onConfirm={() => submit(draft)}
        onClear={() => submit(null)}
        onClose={cancel}
        testID={testID}
      >
        <JalaliCalendar mode="single" from={draft} to={null} onPick={change} testID={`${testID}-calendar`} />
      </DateSheet>
    </View>
  );
}
