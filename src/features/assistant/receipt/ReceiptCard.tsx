import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';
import { Row } from '@/patterns';

import { FieldRow } from './FieldRow';
import { receiptViewOf, type ReceiptViewRow } from './receiptView';
import { AnswerCard } from '../parts/AnswerCard';
import { Caption } from '../parts/Caption';
import type { VoucherReading } from '../payloads';

interface ReceiptCardProps {
  receipt: VoucherReading;
  /** The card's footer. */
  children: ReactNode;
  testID: string;
}

const drawRow = (row: ReceiptViewRow) => <FieldRow key={row.key} row={row} />;

/** What was read on the photo of a receipt. */
export function ReceiptCard({ receipt, children, testID }: ReceiptCardProps) {
  const { color, iconSize, space } = useTheme();
  const { title, kindLabel, amount, rows, transactions, skipped, missing } = receiptViewOf(receipt);
  const hasPencil = [...rows, ...transactions.flatMap(each => each.rows)].some(({ review }) => review);

  return (
    <AnswerCard testID={testID}>
      <Row>
        <Icon name="receipt-text-outline" size={iconSize.md} color={color.accentDefault} />
        <AppText variant="heading5" style={styles.title}>
          {title}
        </AppText>
        <Badge label={kindLabel} />
      </Row>
      {amount !== null && (
        <View>
          <Caption text="مبلغ" />
          <AppText variant="heading2" testID={`${testID}-amount`}>
            {amount}
          </AppText>
        </View>
      )}
      {rows.length > 0 && <View>{rows.map(drawRow)}</View>}
      {transactions.map(each => (
        <View
          key={each.title}
          style={[styles.ruled, { paddingTop: space[2], borderColor: color.borderSubtle }]}
        >
          <AppText variant="label">{each.title}</AppText>
          {each.rows.map(drawRow)}
        </View>
      ))}
      <Caption text={skipped && 'وضوح این رسید کم بود و خوانده نشد؛ نزدیک‌تر عکس بگیرید.'} tone="secondary" />
      <Caption text={missing.length > 0 && `خوانده نشد: ${missing.join('، ')}`} />
      <Caption text={hasPencil && '✏️ یعنی مدل در آن مورد مطمئن نبود، نه اینکه حتماً غلط است.'} />
      {children}
    </AnswerCard>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1 },
  ruled: { borderTopWidth: 1 },
});
