import { View } from 'react-native';

import { formatMoney, MISSING } from '@/core/format/money';
import { AppText, Badge, Card } from '@/design';
import { PaperNumber } from '@/patterns';

import { madeAtText, type OrderKind, type OrderTrackingRow, PARTY_LABEL } from '../rules';
import { originTone, stateTone } from '../tones';

interface HeaderCardProps {
  row: OrderTrackingRow;
  kind: OrderKind;
}

export function HeaderCard({ row, kind }: HeaderCardProps) {
  return (
    <Card testID="card-order-header">
      <PaperNumber number={row.poNoStr} state={row.orderStateStr} stateTone={stateTone(row.orderState)} />
      <View>
        <AppText>{`${PARTY_LABEL[kind]}: ${row.sellerBusinessName || MISSING}`}</AppText>
        <AppText variant="caption" tone="muted">
          {`تاریخ درخواست: ${madeAtText(row)}`}
        </AppText>
      </View>
      <AppText variant="heading3" tone="accent">
        {formatMoney(row.netAmount)}
        <AppText variant="caption" tone="muted">
          {' ریال (ارزش خالص)'}
        </AppText>
      </AppText>
      {!!row.orderOriginTypeDesc && (
        <Badge label={row.orderOriginTypeDesc} tone={originTone(row.orderOriginType)} />
      )}
    </Card>
  );
}
