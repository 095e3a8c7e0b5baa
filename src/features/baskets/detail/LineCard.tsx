/*
 * Shows one line of a basket with its headline, prices and quantity stepper. The quantity and its
 * saving belong to `useDebouncedQty`, whose `stepper` props go straight into `QtyStepper`, while
 * deleting belongs to the parent. The two meet in `remove` and in the single error message under
 * the stepper.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, Card, InlineMessage, useTheme } from '@/design';
import { FactRow, QtyStepper, Row } from '@/patterns';

import { isSalePolicyLine, minQtyOf, type OrderLine } from '../rules';
import { LineHeadline } from './LineHeadline';
import { netValueTextOf, priceTextOf } from './rules';
import { useDebouncedQty } from './useDebouncedQty';

interface LineCardProps {
  line: OrderLine;
  orderHeaderId: string;
  /** The seller's id. */
  ownerNetworkId: string;
  /** Why the line couldn't be deleted; empty if nothing failed. */
  deleteFailure: string;
  /**
   * Only disables the delete button; the quantity can still be changed.
   */
  canDelete: boolean;
  onDelete: () => void;
  onInfo: () => void;
  /** Called if a new quantity couldn't be saved. The card itself shows the reason. */
  onFailure: () => void;
}

export function LineCard(props: LineCardProps) {
  const { line, orderHeaderId, ownerNetworkId, deleteFailure, canDelete, onDelete, onInfo, onFailure } =
    props;
  const { space } = useTheme();
  const qty = useDebouncedQty(orderHeaderId, line, onFailure);
  const { orderDetailId, itemDesc } = line;
  // Can be 0, and then the caption is the plain word for quantity instead of a minimum order. The
  // hook works out its own limit, which is at least 1.
  const min = minQtyOf(line);
  // There is room for one error, and a failed deletion hides a failed quantity. The warning about
  // the minimum is separate and can show along with it.
  const failure = deleteFailure || qty.failure;

  function remove() {
    // Must come before `onDelete`: a quantity still waiting for the pause would otherwise be sent
    // for a line that is being deleted.
    qty.discard();
    onDelete();
  }

  return (
    <Card testID={`basket-line-${orderDetailId}`}>
      <LineHeadline
        line={line}
        ownerNetworkId={ownerNetworkId}
        onInfo={onInfo}
        onDelete={remove}
        canDelete={canDelete}
      />
      <View style={{ gap: space[1] }}>
        <FactRow
          label="قیمت"
          value={priceTextOf(line)}
          tone={isSalePolicyLine(line) ? 'danger' : undefined}
        />
        <FactRow label="ارزش خالص" value={netValueTextOf(line)} isMain />
      </View>
      <Row canWrap style={styles.qty}>
        <AppText variant="caption" tone="muted">
          {min > 0 ? `حداقل سفارش ${toPersianDigits(min)}` : 'تعداد'}
        </AppText>
        <QtyStepper
          {...qty.stepper}
          min={min}
          accessibilityLabel={`تعداد ${itemDesc ?? ''}`}
          testID={`line-qty-${orderDetailId}`}
        />
      </Row>
      {!!qty.warning && <InlineMessage tone="warning" text={qty.warning} />}
      {!!failure && <InlineMessage tone="danger" text={failure} />}
    </Card>
  );
}

const styles = StyleSheet.create({ qty: { justifyContent: 'space-between' } });
