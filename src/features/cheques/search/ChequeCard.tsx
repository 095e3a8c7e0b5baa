import { StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { formatCode } from '@/core/format/money';
import { AppText, Badge, Money, useTheme } from '@/design';
import { Icon, IconLine, PressableCard, Row } from '@/patterns';

import { chequeAmountOf, chequeBankLinesOf, type ChequeRow, partyOf } from '../rules';

interface ChequeCardProps {
  row: ChequeRow;
  onPress: (row: ChequeRow) => void;
  testID: string;
}

export function ChequeCard({ row, onPress, testID }: ChequeCardProps) {
  const { color, iconSize, space } = useTheme();
  const serial = formatCode(row.chequeSerial);
  const party = partyOf(row);
  const { bank, account } = chequeBankLinesOf(row);
  return (
    <PressableCard
      testID={testID}
      label={`چک شماره ${serial}${party && `، ${party}`}`}
      onPress={() => onPress(row)}
    >
      <Row canWrap>
        <Icon name="checkbook" size={iconSize.md} color={color.accentDefault} />
        <AppText variant="heading5" numberOfLines={1} style={styles.title}>
          چک {serial}
        </AppText>
        {!!row.chequeStateDesc && (
          <Badge label={row.chequeStateDesc} tone="info" testID={`${testID}-state`} />
        )}
      </Row>
      <View style={[styles.figures, { columnGap: space[2] }]}>
        <View testID={`${testID}-amount`}>
          <Money amount={chequeAmountOf(row)} unit="ریال" kind="review" variant="heading4" />
        </View>
        <AppText variant="label" tone="secondary">
          سررسید {formatJalaliDate(row.chequeDate)}
        </AppText>
      </View>
      <View style={{ gap: space[1] }}>
        <IconLine icon="account-outline" text={party} />
        <IconLine icon="barcode" text={row.chequeSayadi && `صیادی ${formatCode(row.chequeSayadi)}`} />
        <IconLine icon="bank-outline" text={bank} />
        <IconLine icon="bank-outline" text={account} />
      </View>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  // A long state moves below the number, so that the number isn't cut off.
  title: { flexGrow: 1, maxWidth: '85%' },
  figures: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', justifyContent: 'space-between' },
});
