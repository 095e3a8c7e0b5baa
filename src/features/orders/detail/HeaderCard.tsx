/*
 * Shows the top card of an order: number and state, the other party, the time of the request, the
 * net amount and the origin. Texts come ready from the row; the tones are derived from the codes
 * beside them, such as `orderState` for `orderStateStr`.
 */
import { View } from 'react-native';

import { formatMoney, MISSING } from '@/core/format/money';
import { AppText, Badge, Card, useTheme } from '@/design';
import { AmountFigure, PaperNumber } from '@/patterns';

import { madeAtText, type OrderKind, type OrderTrackingRow, PARTY_LABEL } from '../rules';
import { originTone, stateTone } from '../tones';

interface HeaderCardProps {
  row: OrderTrackingRow;
  kind: OrderKind;
}

/**
 * `kind` changes only the label of the party; the name is `sellerBusinessName` for both. An empty
 * name counts as missing, as does an empty origin text, which leaves out the badge.
 */
export function HeaderCard({ row, kind }: HeaderCardProps) {
  const { color } = useTheme();
  return (
    <Card testID="card-order-header">
      <PaperNumber number={row.poNoStr} state={row.orderStateStr} stateTone={stateTone(row.orderState)} />
      <View>
        <AppText>{`${PARTY_LABEL[kind]}: ${row.sellerBusinessName || MISSING}`}</AppText>
        <AppText variant="caption" tone="muted">
          {`تاریخ درخواست: ${madeAtText(row)}`}
        </AppText>
      </View>
      <AmountFigure
        value={formatMoney(row.netAmount)}
        unit="ریال (ارزش خالص)"
        variant="heading3"
        color={color.textLink}
      />
      {!!row.orderOriginTypeDesc && (
        <Badge label={row.orderOriginTypeDesc} tone={originTone(row.orderOriginType)} />
      )}
    </Card>
  );
}
