/*
 * Draws one reminder as a card: severity and amount on top, then the due date, the kind, the
 * sending time and who was notified. The row gives the values, and isSmsEnabled comes from outside
 * because it is a setting of the system, not of the reminder. It chooses both the icon and,
 * through smsTextOf, the text of the SMS line.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { Card, Money, useTheme } from '@/design';
import { IconLine } from '@/patterns';

import { type ReminderRow, smsTextOf } from './rules';
import { SeverityPill } from './SeverityPill';

interface ReminderCardProps {
  row: ReminderRow;
  isSmsEnabled: boolean;
  testID: string;
}

export function ReminderCard({ row, isSmsEnabled, testID }: ReminderCardProps) {
  const { space } = useTheme();
  // The gaps come from the theme, so they are added here, while the fixed part of the style stays
  // outside the component. All three wrapping lines share this array.
  const line = [styles.line, { columnGap: space[3], rowGap: space[1] }];
  // With no description from the server the label is empty, and the pill is left out rather than
  // drawn blank.
  const label = row.severityDesc ?? '';
  // Used twice: as visible text and in the accessibility label of the whole card, which is a
  // single element for a screen reader.
  const due = `سررسید ${formatCode(row.dueDateStr)}`;
  return (
    <View testID={testID} accessible role="group" accessibilityLabel={`یادآور ${label}، ${due}`}>
      <Card>
        <View style={line}>
          {!!label && <SeverityPill severity={row.severity} label={label} testID={`${testID}-severity`} />}
          <View testID={`${testID}-amount`}>
            <Money amount={row.amount} unit="ریال" kind="review" variant="heading4" />
          </View>
        </View>
        <View style={{ gap: space[1] }}>
          <IconLine icon="calendar-outline" text={due} />
          <View style={line}>
            <IconLine icon="file-document-outline" text={row.kindDesc} />
            <IconLine icon="send-clock-outline" text={`ارسال ${formatCode(row.sentAtStr)}`} />
          </View>
          <View style={line}>
            <IconLine
              icon="account-multiple-outline"
              text={`${toPersianDigits(row.notifiedUsers ?? 0)} کاربر مطلع شد`}
            />
            <IconLine
              icon={isSmsEnabled ? 'message-text-outline' : 'message-off-outline'}
              text={smsTextOf(row, isSmsEnabled)}
            />
          </View>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
