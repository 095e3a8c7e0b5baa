/*
 * Lets the buyer check a basket and send it to its seller. `useBasketLines` supplies the figures
 * and the preview, while `useSending` looks after the warehouse and the sending itself. The button
 * stays disabled until earlier edits have settled and the lines are up to date, so that the buyer
 * agrees to current figures. The warehouse choice appears only for goods.
 */
import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppButton, AppText, BottomSheet, FormSection } from '@/design';
import {
  BeingRenewed,
  isOutdated,
  NoAnswer,
  OutdatedNotice,
  SheetButtons,
  useRenewOnOpening,
} from '@/patterns';

import { useBasketLines } from '../queries';
import type { BasketRow } from '../rules';
import { amountText } from '../texts';
import { SendPreview } from './SendPreview';
import { useSending } from './useSending';
import { WarehouseChoice } from './WarehouseChoice';

interface SendBasketSheetProps {
  visible: boolean;
  basket: BasketRow;
  kind: ItemKind;
  onClose: () => void;
  onSent?: () => void;
}

export function SendBasketSheet({ visible, basket, kind, onClose, onSent }: SendBasketSheetProps) {
  const lines = useBasketLines(basket.orderHeaderId);
  const isReading = useRenewOnOpening(lines);
  // The first page's header carries the figures of the basket, so the further pages needn't be
  // loaded. Before it arrives, every field is undefined and the basket's row fills in below.
  const { itemCount, totalItems, totalAmount, totalAmountStr, warehouseId } =
    lines.data?.pages[0].header ?? {};
  const sending = useSending({
    orderHeaderId: basket.orderHeaderId,
    kind,
    savedWarehouseId: warehouseId,
    onSent: leave,
  });
  // Loading a further page is left out: it only adds rows to the preview and mustn't block the
  // sending.
  const isRenewing = !sending.isSettled || (isReading && !lines.isFetchingNextPage);
  const isCurrent = lines.data !== undefined && !isRenewing && !isOutdated(lines);
  // A 0 in the header is kept by `??`, so an emptied basket disables the button even if the row
  // still says 3.
  const count = itemCount ?? basket.itemCount ?? 0;
  const total = amountText(totalAmountStr || basket.totalStr, totalAmount ?? basket.total);

  // Runs both after a successful sending, through `useSending`, and from `close`.
  function leave() {
    onClose();
    onSent?.();
  }

  /** Once the server has accepted the basket, the buyer needn't wait until the lists are renewed. */
  function close() {
    // While the request itself is under way, neither branch applies and the sheet stays open.
    if (!sending.isBusy) onClose();
    else if (!sending.isSending) leave();
  }

  return (
    <BottomSheet
      visible={visible}
      title="فرستادن سبد خرید"
      onClose={close}
      busy={sending.isBusy}
      testID="sheet-basket-send"
      footer={
        <SheetButtons
          message={sending.message}
          messageTestID="basket-send-error"
          above={
            <BeingRenewed isRenewing={isRenewing}>
              <AppText variant="heading5">{`ارزش کل سبد: ${total}`}</AppText>
            </BeingRenewed>
          }
        >
          <AppButton
            title="فرستادن سبد"
            loading={sending.isBusy}
            disabled={!sending.isBusy && (count === 0 || !isCurrent)}
            onPress={sending.send}
            testID="btn-basket-send-confirm"
          />
        </SheetButtons>
      }
    >
      <OutdatedNotice read={lines} />
      {lines.data ? (
        <BeingRenewed isRenewing={isRenewing}>
          <AppText>
            {toPersianDigits(
              `سبد خرید شما شامل ${count} ردیف ${ITEM_KINDS[kind].noun} به تعداد ${totalItems ?? 0} از «${basket.storeName || MISSING}» است و برای فروشنده فرستاده می‌شود.`,
            )}
          </AppText>
          <SendPreview lines={lines} />
        </BeingRenewed>
      ) : (
        <NoAnswer read={lines} heights={[60]} failureText="دریافت اقلام این سبد با خطا مواجه شد." />
      )}
      {kind === 'goods' && (
        <FormSection title="انبار تحویل">
          <WarehouseChoice value={sending.warehouseId} onChange={sending.pickWarehouse} />
        </FormSection>
      )}
    </BottomSheet>
  );
}
