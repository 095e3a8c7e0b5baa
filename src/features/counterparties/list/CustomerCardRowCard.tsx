/*
 * Draws one row of the customer card list as a card: name with city, code, a view button and a
 * grid of values. The row supplies the data, while the columns decide which of its fields appear
 * in the grid and in what order. A ValueCell draws each of those fields. The card keeps no state;
 * a press hands the whole row back to the parent through onView.
 */
import { StyleSheet, View } from 'react-native';

import { formatCode, MISSING } from '@/core/format/money';
import type { LeafColumn } from '@/core/server/columns';
import { AppButton, AppText, Card, FaIcon, useTheme } from '@/design';
import { Row } from '@/patterns';

import { RoundIcon } from '../RoundIcon';
import type { CustomerCardRow } from './page';
import { nameWithCity } from './rowTexts';
import { ValueCell } from './ValueCell';

interface CustomerCardRowCardProps {
  row: CustomerCardRow;
  columns: readonly LeafColumn[];
  /**
   * Receives the same row object that was passed in, so the parent can read its detailId, which
   * may be null.
   */
  onView: (row: CustomerCardRow) => void;
  testID: string;
}

export function CustomerCardRowCard({ row, columns, onView, testID }: CustomerCardRowCardProps) {
  const { iconSize, space } = useTheme();
  // nameWithCity gives an empty string, not null, when both parts are absent, so the fallback
  // needs || and would never apply with ??. The button's accessibility label uses this text, too.
  const name = nameWithCity(row.detailName, row.city) || MISSING;

  return (
    <Card testID={testID}>
      <Row>
        <RoundIcon icon="store" tone="accent" size={36} />
        <View style={styles.names}>
          <AppText variant="label" numberOfLines={2}>
            {name}
          </AppText>
          {row.detailCode != null && row.detailCode !== '' && (
            <AppText variant="caption" tone="muted" style={styles.code}>
              {formatCode(row.detailCode)}
            </AppText>
          )}
        </View>
        <AppButton
          testID={`${testID}-view`}
          title="مشاهده"
          variant="secondary"
          accessibilityLabel={`مشاهدهٔ کارت ${name}`}
          icon={color => <FaIcon name="eye" size={iconSize.xs} color={color} />}
          onPress={() => onView(row)}
        />
      </Row>
      {columns.length > 0 && (
        <View style={[styles.values, { rowGap: space[3] }]}>
          {columns.map(column => (
            <ValueCell
              key={column.field}
              testID={`${testID}-amount-${column.field}`}
              row={row}
              column={column}
            />
          ))}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  names: { flex: 1 },
  code: { alignSelf: 'flex-start' },
  values: { flexDirection: 'row', flexWrap: 'wrap' },
});
