/*
 * Draws a receipt's summary from the columns that the server describes, not from a fixed list of
 * fields. The columns are split three ways: plain facts, flags shown as badges, and amounts at the
 * bottom.
 */
import { View } from 'react-native';

import { cellsOf, type LeafColumn } from '@/core/server/columns';
import { AppText, Badge, Card, useTheme } from '@/design';
import { KeyValues, Row } from '@/patterns';

import { AmountsCard } from '../parts/AmountsCard';
import { BankAccounts } from '../parts/BankAccounts';
import { flagColumns, type PaymentReceipt, summaryColumns, VOUCHER_BANKS_FIELD } from '../rules';

interface SummaryTabProps {
  row: PaymentReceipt;
  columns: readonly LeafColumn[];
}

/**
 * Columns are drawn one by one, because the voucher banks column needs a list of accounts in the
 * midst of ordinary facts. An empty column list gives a message in place of the facts.
 */
export function SummaryTab({ row, columns }: SummaryTabProps) {
  const { space } = useTheme();
  // Every flag column gets a badge, whether set or not; only a value of exactly true turns it to
  // the success tone.
  const flags = flagColumns(columns);
  return (
    <Card testID="receipt-summary">
      {columns.length === 0 && <AppText tone="muted">فهرست فیلدهای رسید از سرور نیامد.</AppText>}
      {summaryColumns(columns).map((column, place) =>
        column.field === VOUCHER_BANKS_FIELD ? (
          <BankAccounts key={place} label={column.header} row={row} />
        ) : (
          <KeyValues key={place} rows={cellsOf(row, [column])} />
        ),
      )}
      {flags.length > 0 && (
        <View style={{ gap: space[1] }}>
          <AppText variant="label" tone="muted">
            ابزارهای پرداخت
          </AppText>
          <Row canWrap>
            {flags.map(({ field, header }) => (
              <Badge key={field} label={header} tone={row[field] === true ? 'success' : 'neutral'} />
            ))}
          </Row>
        </View>
      )}
      <AmountsCard row={row} columns={columns} />
    </Card>
  );
}
