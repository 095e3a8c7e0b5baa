/*
 * Draws one ledger entry: date and row number, document, description, then debit, credit and the
 * balance after them. The row is passed whole to the helpers that build its texts, and to
 * BalanceFigure, since a statement row is itself a balance.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/design';
import { FactRow, ItemBox } from '@/patterns';

import { accountTextOf, textOf } from '../display';
import { BalanceFigure } from '../parts/BalanceFigure';
import { Note } from '../parts/Note';
import type { StatementRow } from '../records';
import { documentTextOf } from './rules';
import { ToneRow } from './ToneRow';

interface LedgerRowProps {
  row: StatementRow;
  /**
   * Decided once for the whole statement by showsAccountOf, so the rows of a list either all show
   * their account or none does.
   */
  showsAccount: boolean;
}

/**
 * Filtering hands on the same row objects, so a row that stays in the list while the user types is
 * skipped by memo. Copying the rows on the way here would undo that.
 */
export const LedgerRow = memo(function LedgerRow({ row, showsAccount }: LedgerRowProps) {
  return (
    <ItemBox testID={`ledger-row-${row.rowNumber}`}>
      <View>
        <View style={styles.top}>
          <AppText variant="caption" tone="secondary">
            {textOf(row.regDateStr)}
          </AppText>
          <Note text={`ردیف ${textOf(row.rowNumber)}`} />
        </View>
        <AppText variant="label">{documentTextOf(row)}</AppText>
        {!!row.description?.trim() && (
          <AppText variant="caption" tone="secondary">
            {textOf(row.description)}
          </AppText>
        )}
        {showsAccount && <Note text={accountTextOf(row)} />}
      </View>
      <ToneRow label="بدهکار" text={row.debit} value={row.debitVal} tone="danger" />
      <ToneRow label="بستانکار" text={row.credit} value={row.creditVal} tone="success" />
      <FactRow label="مانده" value={<BalanceFigure of={row} />} />
    </ItemBox>
  );
});

const styles = StyleSheet.create({ top: { flexDirection: 'row', justifyContent: 'space-between' } });
