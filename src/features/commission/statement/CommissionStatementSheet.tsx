/*
 * Lets the user choose a Jalali month and year in a bottom sheet and request the statement for it.
 * The choice and the requested range are separate states: the fields change only chosen, and the
 * button turns it into range, which sets off the query. StatementAnswer then draws whatever state
 * that query is in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SHAMSI_MONTHS } from '@/core/format/dates';
import { formatCode } from '@/core/format/money';
import { AppButton, AppText, BottomSheet, SelectField, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { MetricLookup } from '../metrics';
import {
  currentShamsiYearMonth,
  type MonthRange,
  previousShamsiYearMonth,
  shamsiMonthRange,
  statementYears,
} from '../months';
import { useMyCommissionStatement } from '../queries';
import { StatementAnswer } from './StatementAnswer';

/**
 * Months count from 1 but the index from 0, so the first label gets the value 1.
 */
const MONTH_OPTIONS = SHAMSI_MONTHS.map((label, index) => ({ value: index + 1, label }));

interface CommissionStatementSheetProps {
  visible: boolean;
  lookup: MetricLookup;
  onClose: () => void;
}

/** Stays mounted while closed, so that it opens again with the same month and statement. */
export function CommissionStatementSheet({ visible, lookup, onClose }: CommissionStatementSheetProps) {
  const { iconSize, space } = useTheme();
  // Worked out once, when the sheet mounts; later renders keep the same list of years.
  const [years] = useState(() => statementYears(currentShamsiYearMonth().year));
  // Starts at the month before the current one, which is the latest that is already over.
  const [chosen, setChosen] = useState(() => previousShamsiYearMonth());
  // Null until the button is first pressed, so opening the sheet requests nothing. If another
  // month is chosen without a press, the statement below still belongs to the earlier range.
  const [range, setRange] = useState<MonthRange | null>(null);
  const statement = useMyCommissionStatement(range);

  // The change handlers keep the former value if a field hands over none, so chosen has both a
  // month and a year whenever the button reads it.
  return (
    <BottomSheet
      testID="sheet-commission-statement"
      visible={visible}
      title="صورتحساب پورسانت من"
      onClose={onClose}
      footer={
        <AppButton
          testID="btn-commission-statement-show"
          title="نمایش صورتحساب"
          icon={color => <Icon name="file-document-outline" size={iconSize.md} color={color} />}
          loading={statement.isFetching}
          onPress={() => setRange(shamsiMonthRange(chosen))}
        />
      }
    >
      <AppText variant="caption" tone="muted">
        برنامه‌های بسته‌شده‌ای که پایانشان در ماه انتخابی است
      </AppText>
      <View style={[styles.row, { gap: space[2] }]}>
        <View style={styles.month}>
          <SelectField
            required
            testID="select-commission-month"
            label="ماه"
            options={MONTH_OPTIONS}
            value={chosen.month}
            onChange={month => setChosen({ ...chosen, month: month ?? chosen.month })}
          />
        </View>
        <View style={styles.year}>
          <SelectField
            required
            testID="select-commission-year"
            label="سال"
            options={years.map(value => ({ value, label: formatCode(value) }))}
            value={chosen.year}
            onChange={year => setChosen({ ...chosen, year: year ?? chosen.year })}
          />
        </View>
      </View>
      {range && <StatementAnswer read={statement} lookup={lookup} />}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  month: { flex: 3 },
  year: { flex: 2 },
});
