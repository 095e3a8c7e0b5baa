import { View } from 'react-native';

import { toPersianDigits } from '@/core/digits';
import { AppButton, AppText, BottomSheet, FormSection, InlineMessage, Skeleton, useTheme } from '@/design';

import { useIsBasketChanging } from '../changes';
import { useBasketLines } from '../queries';
import { type BasketRow, type ItemKind, kindLabel } from '../rules';
import { amountText } from '../texts';
import { SendPreview } from './SendPreview';
import { useSending } from './useSending';
import { WarehouseChoice } from './WarehouseChoice';

interface SendBasketSheetProps {
  basket: BasketRow;
  kind: ItemKind;
  onClose: () => void;
  onSent?: () => void;
}

/** Shows what will be sent and where it is to be delivered, and sends it. */
export function SendBasketSheet({ basket, kind, onClose, onSent }: SendBasketSheetProps) {
  const { space } = useTheme();
  const lines = useBasketLines(basket.orderHeaderId);
  const { itemCount, totalItems, totalAmount, totalAmountStr, warehouseId } =
    lines.data?.pages[0].header ?? {};
  const sending = useSending({
    orderHeaderId: basket.orderHeaderId,
    kind,
    savedWarehouseId: warehouseId,
    onSent() {
      onClose();
      onSent?.();
    },
  });
  const isChanging = useIsBasketChanging();
  const count = itemCount ?? basket.itemCount ?? 0;
  const total = amountText(totalAmountStr || basket.totalStr, totalAmount ?? basket.total);

  return (
    <BottomSheet
      visible
      title="فرستادن سبد خرید"
      // Whoever has pressed the button also learns what came of it.
      onClose={() => !sending.isSending && onClose()}
      testID="sheet-basket-send"
      footer={
        <View style={{ gap: space[2] }}>
          {/* Below a long basket nobody would see it. */}
          {!!sending.message && (
            <InlineMessage tone="danger" text={sending.message} testID="basket-send-error" />
          )}
          <AppText variant="heading5">{`ارزش کل سبد: ${total}`}</AppText>
          <AppButton
            title="فرستادن سبد"
            loading={sending.isSending}
            // A quantity or a warehouse still on its way has to be there first.
            disabled={count === 0 || (isChanging && !sending.isSending)}
            onPress={sending.send}
            testID="btn-basket-send-confirm"
          />
        </View>
      }
    >
      {lines.isPending ? (
        <Skeleton height={60} />
      ) : (
        <AppText>
          {toPersianDigits(
            `سبد خرید شما شامل ${count} ردیف ${kindLabel(kind)} به تعداد ${totalItems ?? 0} از «${basket.storeName || '—'}» است و برای فروشنده فرستاده می‌شود.`,
          )}
        </AppText>
      )}
      <SendPreview lines={lines} />
      {kind === 'goods' && (
        <FormSection title="انبار تحویل">
          <WarehouseChoice value={sending.warehouseId} onChange={sending.pickWarehouse} />
        </FormSection>
      )}
    </BottomSheet>
  );
}
