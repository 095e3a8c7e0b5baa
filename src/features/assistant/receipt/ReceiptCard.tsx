/*
 * Shows what was read from a receipt or a terminal's report. The raw reading is first turned into
 * display values by `receiptViewOf`; the card then draws the amount, the receipt's own rows and
 * one group of rows for each transaction. Notes follow about an unreadable photo, missing fields
 * and the meaning of the pencil, and last comes whatever the parent passes as footer.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, Badge } from '@/design';
import { Caption, Divider } from '@/patterns';

import { AnswerCard } from '../parts/AnswerCard';
import { CardHeading } from '../parts/CardHeading';
import type { VoucherReading } from '../payloads';
import { FieldRow } from './FieldRow';
import { receiptViewOf, type ReceiptViewRow } from './receiptView';

interface ReceiptCardProps {
  receipt: VoucherReading;
  /** The card's footer. */
  children: ReactNode;
  testID: string;
}

/**
 * Keys have to be unique within one list only, so the transactions can repeat the same field keys.
 */
const drawRow = (row: ReceiptViewRow) => <FieldRow key={row.key} row={row} />;

/** The values that were read from a photo of a receipt. */
export function ReceiptCard({ receipt, children, testID }: ReceiptCardProps) {
  const { title, kindLabel, amount, rows, transactions, skipped, missing } = receiptViewOf(receipt);
  // The pencil is explained only if a drawn row has one, and that can be a row of a transaction.
  const hasPencil = [...rows, ...transactions.flatMap(each => each.rows)].some(({ review }) => review);

  return (
    <AnswerCard testID={testID}>
      <CardHeading icon="receipt-text-outline" title={title}>
        <Badge label={kindLabel} />
      </CardHeading>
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
        <Fragment key={each.title}>
          <Divider />
          <View>
            <AppText variant="label">{each.title}</AppText>
            {each.rows.map(drawRow)}
          </View>
        </Fragment>
      ))}
      <Caption text={skipped && 'وضوح این رسید کم بود و خوانده نشد؛ نزدیک‌تر عکس بگیرید.'} tone="secondary" />
      <Caption text={missing.length > 0 && `خوانده نشد: ${missing.join('، ')}`} />
      <Caption text={hasPencil && '✏️ یعنی مدل در آن مورد مطمئن نبود، نه اینکه حتماً غلط است.'} />
      {children}
    </AnswerCard>
  );
}
