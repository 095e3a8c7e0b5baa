import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { AppText, Card, useTheme } from '@/design';
import { IconLine } from '@/patterns';

import { AllocationButton } from './AllocationButton';
import { AmountPanel } from './AmountPanel';
import { Box } from './Box';
import { useLineValue } from './changes';
import { CommitField } from './CommitField';
import { DiscountField } from './DiscountField';
import { LineHead } from './LineHead';
import { QtyField } from './QtyField';
import { partNumberOf } from './rules';
import { useTypedValue } from './useTypedValue';
import { canResetToBasePrice, isPriceLocked, parseNumberText } from '../../amounts';
import { Divider } from '../../Divider';
import { IconCaption } from '../../IconCaption';
import { Metric } from '../../Metric';
import type { OrderLine } from '../../records';
import { Row } from '../../Row';
import { useSaleKind } from '../../SaleKindProvider';
import type { LineAction } from '../sheets';

interface InvoiceLineCardProps {
  orderHeaderId: string;
  line: OrderLine;
  /** Unknown until the catalogue has been read, and for an item that isn't in it. */
  basePrice: number | undefined;
  isLocked: boolean;
  onAction: (action: LineAction, line: OrderLine) => void;
}

/** A line whose quantity, price and discount are changed where they stand. */
export function InvoiceLineCard({
  orderHeaderId,
  line,
  basePrice,
  isLocked,
  onAction,
}: InvoiceLineCardProps) {
  const { space } = useTheme();
  const { service } = useSaleKind();
  const price = useLineValue(orderHeaderId, line, 'price');
  const priceField = useTypedValue(price, parseNumberText);
  const hasNoBasePrice = isPriceLocked(service, basePrice);
  const canRestore = !isLocked && canResetToBasePrice(basePrice, line.price ?? 0);
  const column = { gap: space[1] };

  function restore(to: number) {
    priceField.set(to);
    priceField.commit();
  }

  return (
    <View
      testID={`sale-line-${line.orderDetailId}`}
      role="group"
      aria-label={`${partNumberOf(line)} ${line.itemDesc ?? ''}`.trim()}
    >
      <Card>
        <LineHead line={line} isLocked={isLocked} onAction={action => onAction(action, line)} />
        <Divider />
        <Row style={styles.fields}>
          <View style={[styles.qty, column]}>
            <IconCaption icon="cube-outline" text="تعداد" />
            {isLocked ? (
              <Box text={toPersianDigits(line.qty ?? 0)} />
            ) : (
              <QtyField orderHeaderId={orderHeaderId} line={line} />
            )}
          </View>
          <View style={[styles.price, column]}>
            <IconCaption icon="cash-multiple" text="قیمت واحد (ریال)" />
            {isLocked || hasNoBasePrice ? (
              <Box text={formatMoney(line.price ?? 0)} />
            ) : (
              <CommitField
                testID={`input-line-price-${line.orderDetailId}`}
                accessibilityLabel={`قیمت ${partNumberOf(line)}`.trim()}
                field={priceField}
                value={price.value}
              />
            )}
            {hasNoBasePrice && !isLocked && (
              <AppText variant="caption" tone="danger">
                قیمت پایه ثبت نشده است.
              </AppText>
            )}
          </View>
          <View style={[styles.discount, column]}>
            <IconCaption icon="percent-outline" text="تخفیف (ریال)" />
            {isLocked || (line.assignmentAmt ?? 0) <= 0 ? (
              <Box text={formatMoney(line.discount ?? 0)} />
            ) : (
              <DiscountField orderHeaderId={orderHeaderId} line={line} />
            )}
          </View>
        </Row>
        <AmountPanel line={line} basePrice={canRestore ? basePrice : undefined} onRestore={restore} />
        <Row>
          {!service && (
            <AllocationButton line={line} disabled={isLocked} onPress={() => onAction('allocate', line)} />
          )}
          <Metric
            icon="wallet-outline"
            label="ارزش خالص (ریال)"
            value={toPersianDigits((service ? line.netAmountStr : line.netAssignmentAmtStr) || 0)}
            style={styles.net}
          />
        </Row>
        {!service && !!line.warehouseQty && (
          <IconLine icon="map-marker-outline" text={`انبار: ${toPersianDigits(line.warehouseQty)}`} />
        )}
      </Card>
    </View>
  );
}

// Each column starts from what its content needs; on a narrow phone the discount takes a line of its own.
const styles = StyleSheet.create({
  fields: { flexWrap: 'wrap', alignItems: 'flex-start' },
  qty: { flexGrow: 1, width: 112 },
  price: { flexGrow: 1, width: 100 },
  discount: { flexGrow: 1, width: 82 },
  net: { marginStart: 'auto', alignItems: 'flex-end' },
});
