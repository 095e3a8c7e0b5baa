/*
 * Shows one credit with its type, state, amount, dates and guarantee receipt, and the buttons for
 * what can be done with it. The buttons change nothing themselves: they pass a kind to onChoose,
 * and the parent decides what to open. Deleting and ending need both the permission and the
 * consent of creditRowActions, while editing needs only the permission.
 */
import { StyleSheet, View } from 'react-native';

import { formatJalaliDate, parseServerDay } from '@/core/format/dates';
import { formatCode } from '@/core/format/money';
import { AppText, Badge, Money, useTheme } from '@/design';
import { Caption, FactRow, HeaderButton, Icon, ItemBox, Row } from '@/patterns';

import { type CreditPermissions, type CreditRecord, creditRowActions } from '../rules';
import type { CreditTask } from './creditTask';

interface CreditItemProps {
  record: CreditRecord;
  permissions: CreditPermissions;
  onChoose: (kind: CreditTask['kind']) => void;
}

/**
 * The type name can be missing, for instance right after an edit changed the type, as the
 * correction in useSaveCredit sets it to null. A general title stands in until the next read.
 */
export function CreditItem({ record, permissions, onChoose }: CreditItemProps) {
  const { color, iconSize, radius, space } = useTheme();
  // A missing amount is passed on as null below, because Number(null) would turn it into 0.
  // Fractions are cut off, not rounded, so "1500.75" is shown as 1500.
  const { creditId, amount, isActive } = record;
  // These flags depend on the record alone. hasReceipt only changes the label of the end button,
  // because ending such a credit also returns the cheque.
  const { hasReceipt, canDelete, canEnd } = creditRowActions(record);
  return (
    <ItemBox testID={`credit-row-${creditId}`}>
      <Row>
        <Icon name="database-outline" size={iconSize.md} color={color.accentDefault} />
        <AppText variant="heading5" numberOfLines={2} style={styles.title}>
          {record.creditTypeDesc || 'اعتبار'}
        </AppText>
        <Badge label={isActive ? 'فعال' : 'غیرفعال'} tone={isActive ? 'success' : 'neutral'} />
      </Row>
      <FactRow
        label="مقدار اعتبار"
        value={
          <Money
            testID={`credit-item-amount-${creditId}`}
            amount={amount == null ? null : Math.trunc(Number(amount))}
            unit="ریال"
            variant="heading5"
          />
        }
      />
      <Caption text={record.creditDesc} tone="secondary" />
      <View
        style={{ gap: space[1], padding: space[2], borderRadius: radius.md, backgroundColor: color.bgCanvas }}
      >
        <AppText variant="heading6" tone="secondary">
          بازه تاریخ
        </AppText>
        <FactRow label="تاریخ شروع" value={formatJalaliDate(parseServerDay(record.fromDate))} />
        <FactRow label="تاریخ پایان" value={formatJalaliDate(parseServerDay(record.toDate))} />
      </View>
      {record.receiptNo != null && (
        <AppText variant="caption" tone="muted">
          رسید تضمین: {formatCode(record.receiptNo)}
        </AppText>
      )}
      <Row canWrap style={styles.actions}>
        {permissions.canDelete && canDelete && (
          <HeaderButton
            testID={`btn-credit-delete-${creditId}`}
            icon="trash-can-outline"
            label="حذف"
            isDanger
            onPress={() => onChoose('delete')}
          />
        )}
        {permissions.canEnd && canEnd && (
          <HeaderButton
            testID={`btn-credit-end-${creditId}`}
            icon="calendar-remove-outline"
            label={hasReceipt ? 'پایان اعتبار و عودت چک' : 'پایان اعتبار'}
            onPress={() => onChoose('end')}
          />
        )}
        {permissions.canEdit && (
          <HeaderButton
            testID={`btn-credit-edit-${creditId}`}
            icon="pencil-outline"
            label="ویرایش"
            onPress={() => onChoose('form')}
          />
        )}
      </Row>
    </ItemBox>
  );
}

/**
 * The title takes the width that the icon and the badge leave, so a long name wraps instead of
 * pushing the badge out.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  actions: { justifyContent: 'flex-end' },
});
