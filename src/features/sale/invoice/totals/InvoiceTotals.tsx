/*
 * Shows an invoice's sums, either as a closed bar with just the payable amount or as an open panel
 * with the figures, the discount field and the caller's children. `useTotals` asks the server for
 * totals under a key made of the summary's figures, and `shownTotals` picks each amount from that
 * answer or else from the summary. Saving a discount writes the new totals into the cache and
 * marks the summary stale. If the renewed summary has other figures, the key changes and the
 * totals are requested again.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { AppText, Card, useTheme } from '@/design';
import { BeingRenewed, FactRow, Icon, Row, SquareButton, useLastShown } from '@/patterns';

import { useSaleKind } from '../../SaleKindProvider';
import { ClosedCard } from '../parts/ClosedCard';
import { useHeaderDiscount } from './changes';
import { HeaderDiscountField } from './HeaderDiscountField';
import { type SummaryRead, useTotals } from './queries';
import { shownTotals } from './rules';

interface InvoiceTotalsProps {
  orderHeaderId: string;
  summary: SummaryRead;
  /**
   * Makes the discount field read-only and hides the remove button. The panel can still be opened
   * and closed.
   */
  disabled: boolean;
  /** Shown at the bottom of the open panel. */
  children: ReactNode;
}

export function InvoiceTotals({ orderHeaderId, summary, disabled, children }: InvoiceTotalsProps) {
  const { color, iconSize, space } = useTheme();
  const { noun, plural } = useSaleKind();
  const [isOpen, setIsOpen] = useState(false);
  // Runs before the early return below, so the totals are requested even while the panel is
  // closed: the closed bar needs the payable amount.
  const totals = useTotals(orderHeaderId, summary);
  const discount = useHeaderDiscount(orderHeaderId);

  // Each amount falls back on its own, so one answer can mix both sources. With a `totalDiscount`
  // of 500 in the answer, no `headerDiscountAmt`, and a `leakage` of 200 in the summary,
  // `discounts` is 700.
  const { discountBase, discounts, vatText, payableText } = shownTotals(totals.data, summary.data);
  // Undefined means that no totals have come yet; an answer without a discount counts as 0.
  // `useLastShown` needs that difference, so the `|| 0` must stay inside the parentheses. The
  // outer `?? 0` covers the time before the first answer.
  const savedDiscount = useLastShown(totals.data && (totals.data.discountPercent || 0)) ?? 0;
  // A summary of null has loaded but has no row, so its figures show as 0. Only undefined passes
  // false to the rows instead of a number.
  const isSummed = summary.data !== undefined;
  // Blocks both discount buttons during a totals request as well as during a save. The text field
  // gets `discount.isBusy` separately, so that a mere recomputation doesn't interrupt typing.
  const isBusy = totals.isFetching || discount.isBusy;
  // A refetch of a summary that isn't stale doesn't count, so the figures aren't marked as
  // changing when no change is expected.
  const isBeingRenewed = isBusy || (summary.isStale && summary.isFetching);
  const payable = toPersianDigits(payableText);

  // Closing the panel unmounts `HeaderDiscountField`, so a discount that was typed but not saved
  // is dropped. The open state and the queries live in this component and survive.
  if (!isOpen) {
    return (
      <ClosedCard
        testID="sale-invoice-totals"
        label={`باز کردن جمع فاکتور، خالص پرداختی ${payable} ریال`}
        onOpen={() => setIsOpen(true)}
      >
        <BeingRenewed isRenewing={isBeingRenewed}>
          <AppText variant="label">
            {'جمع فاکتور · خالص پرداختی: '}
            <AppText variant="heading5" tone="accent">
              {payable}
            </AppText>
            {'\u00A0ریال'}
          </AppText>
        </BeingRenewed>
      </ClosedCard>
    );
  }
  return (
    <View testID="sale-invoice-totals" role="group" aria-label="جمع فاکتور">
      <Card>
        <Pressable
          testID="btn-totals-close"
          accessibilityRole="button"
          accessibilityLabel="بستن جمع فاکتور"
          aria-expanded
          hitSlop={space[3]}
          onPress={() => setIsOpen(false)}
        >
          <Row style={styles.title}>
            <AppText variant="heading5">جمع فاکتور</AppText>
            <Icon name="chevron-up" size={iconSize.lg} color={color.textMuted} />
          </Row>
        </Pressable>
        <BeingRenewed isRenewing={isBeingRenewed}>
          <FactRow
            label={`تعداد ${noun}`}
            value={isSummed && toPersianDigits(summary.data?.itemCount ?? 0)}
          />
          <FactRow
            label={`مجموع ${plural}`}
            value={isSummed && toPersianDigits(summary.data?.assignmentQty ?? 0)}
          />
          <FactRow
            label={`مجموع قیمت ${plural}`}
            value={isSummed && formatMoney(summary.data?.totalNetAssignmentAmt ?? 0)}
          />
        </BeingRenewed>
        <HeaderDiscountField
          saved={savedDiscount}
          base={discountBase}
          isReadOnly={disabled}
          isSaving={discount.isBusy}
          isBusy={isBusy}
          onSave={discount.run}
        />
        <BeingRenewed isRenewing={isBeingRenewed}>
          <FactRow label="مالیات بر ارزش افزوده" value={toPersianDigits(vatText)} />
          <FactRow
            label="مجموع تخفیف"
            value={
              <Row>
                {savedDiscount > 0 && !disabled && (
                  <SquareButton
                    testID="btn-header-discount-remove"
                    icon="trash-can-outline"
                    label="حذف تخفیف کلی"
                    disabled={isBusy}
                    onPress={() => void discount.run(0)}
                    isDanger
                  />
                )}
                <AppText variant="label">{formatMoney(discounts)}</AppText>
              </Row>
            }
          />
          <FactRow testID="sale-invoice-payable" label="خالص پرداختی" value={payable} isMain isRuled />
        </BeingRenewed>
        <AppText variant="caption" tone="muted">
          همه قیمت‌ها بر اساس ریال است.
        </AppText>
        {children}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ title: { justifyContent: 'space-between' } });
