/*
 * Draws one employee of the staff list as a card with the name, the job status and those
 * identifying numbers that are filled in. The whole card is one button, labelled with the same
 * name that it shows.
 */
import { StyleSheet, View } from 'react-native';

import { formatCode } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';
import { Icon, PressableCard, Row } from '@/patterns';

import { fullNameOf, type StaffRow } from '../rules';

/**
 * The order here is the order on the card. `as const` keeps the field names as exact types, so a
 * name that a row doesn't have fails to compile.
 */
const NUMBERS = [
  ['personnelNumber', 'شماره پرسنلی'],
  ['nationalCode', 'کدملی'],
  ['phoneNumber', 'موبایل'],
] as const;

interface PersonnelCardProps {
  row: StaffRow;
  onPress: () => void;
}

export function PersonnelCard({ row, onPress }: PersonnelCardProps) {
  const { color, iconSize, space } = useTheme();
  const name = fullNameOf(row) || 'بدون نام';
  return (
    <PressableCard testID={`personnel-${row.employeeId}`} label={name} onPress={onPress}>
      <Row>
        <View style={[styles.texts, { gap: space[1] }]}>
          <Row>
            <AppText variant="heading5" numberOfLines={2} style={styles.name}>
              {name}
            </AppText>
            {!!row.jobStatusDesc && <Badge label={row.jobStatusDesc} />}
          </Row>
          {NUMBERS.filter(([field]) => row[field]).map(([field, label]) => (
            <AppText key={field} variant="caption" tone="muted">
              {`${label}: ${formatCode(row[field])}`}
            </AppText>
          ))}
        </View>
        <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
      </Row>
    </PressableCard>
  );
}

/**
 * The texts fill the row and push the icon to its end, and a long name shrinks to leave room for
 * the badge.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
  name: { flexShrink: 1 },
});
