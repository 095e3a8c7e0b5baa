/*
 * Draws the summary card of a basket: the title, a few facts and the buttons that lead to the
 * sheets. It keeps no state and takes only the spacing from the theme; the rest comes in as props.
 * A press just calls `onOpen` with a name from `DetailSheet`, so the parent decides what is shown
 * and does the actual work.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppButton, AppText, Card, FilterButton, useTheme } from '@/design';
import { FactRow, PillButton, Row, SquareButton } from '@/patterns';

import type { BasketHeader } from '../rules';
import { amountText } from '../texts';

/**
 * One button of the card passes each of these names to `onOpen`, so a new sheet needs both a name
 * here and a parent that handles it.
 */
export type DetailSheet = 'send' | 'title' | 'quick' | 'list' | 'filter';

interface BasketSummaryProps {
  title: string;
  /**
   * If false, the button is left out, not just disabled. If true, its label says "add" or "edit"
   * depending on whether `title` is empty.
   */
  canEditTitle: boolean;
  /** Null until the basket has been read. */
  header: BasketHeader | null;
  /**
   * Undefined is formatted as an empty text, but 0 as a Persian zero. Both keep the send button
   * disabled, so a basket can't be sent before its rows are counted or when it has none.
   */
  rowCount: number | undefined;
  kind: ItemKind;
  filterCount: number;
  onOpen: (sheet: DetailSheet) => void;
}

/**
 * While `header` is null, the quantity and the total get null as their value instead of a
 * misleading zero. Once it is there, a missing `totalItems` counts as 0.
 */
export function BasketSummary({
  title,
  canEditTitle,
  header,
  rowCount,
  kind,
  filterCount,
  onOpen,
}: BasketSummaryProps) {
  const { space } = useTheme();
  const tight = { paddingHorizontal: space[2] };
  return (
    <Card testID="card-basket-summary">
      <Row>
        <View style={styles.title} testID="basket-detail-title">
          <AppText variant="caption" tone="muted">
            عنوان سبد
          </AppText>
          <AppText variant="heading5" tone={title ? 'primary' : 'muted'} numberOfLines={2}>
            {title || 'بدون عنوان'}
          </AppText>
        </View>
        {canEditTitle && (
          <SquareButton
            endsRow
            icon="pencil-outline"
            label={title ? 'ویرایش عنوان سبد' : 'افزودن عنوان سبد'}
            onPress={() => onOpen('title')}
            testID="btn-basket-detail-title"
          />
        )}
      </Row>
      <View style={{ gap: space[1] }}>
        <FactRow label="شماره سبد خرید" value={formatCode(header?.basketNumber)} />
        <FactRow label={`${ITEM_KINDS[kind].noun} (ردیف)`} value={toPersianDigits(rowCount ?? '')} />
        <FactRow label="تعداد" value={header && toPersianDigits(header.totalItems ?? 0)} />
        <FactRow
          label="جمع سبد"
          value={header && amountText(header.totalAmountStr, header.totalAmount)}
          isMain
        />
      </View>
      <AppButton
        title="فرستادن سبد"
        disabled={!rowCount}
        onPress={() => onOpen('send')}
        testID="btn-basket-send"
      />
      <Row gap={1} canWrap>
        <FilterButton count={filterCount} onPress={() => onOpen('filter')} testID="btn-basket-line-filter" />
        <PillButton
          look="outlined"
          icon="barcode"
          label="افزودن سریع با کد"
          onPress={() => onOpen('quick')}
          style={tight}
          testID="btn-basket-quick"
        />
        <PillButton
          look="outlined"
          icon="playlist-plus"
          label="از لیست"
          onPress={() => onOpen('list')}
          style={tight}
          testID="btn-basket-from-list"
        />
      </Row>
    </Card>
  );
}

/**
 * The title takes the width that the edit button leaves, so a long one wraps and is cut after two
 * lines instead of pushing the button out.
 */
const styles = StyleSheet.create({ title: { flex: 1 } });
