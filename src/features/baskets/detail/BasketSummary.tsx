import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/digits';
import { AppButton, AppText, Card, FilterButton, useTheme } from '@/design';

import { ActionPill } from '../ActionPill';
import { FigureRow } from '../FigureRow';
import { IconButton } from '../IconButton';
import { type BasketHeader, type ItemKind, kindLabel } from '../rules';
import { amountText } from '../texts';

/** The sheets that the summary opens. */
export type DetailSheet = 'send' | 'title' | 'quick' | 'list' | 'filter';

interface BasketSummaryProps {
  title: string;
  canEditTitle: boolean;
  header: BasketHeader;
  rowCount: number;
  kind: ItemKind;
  filterCount: number;
  onOpen: (sheet: DetailSheet) => void;
}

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
  const { basketNumber, totalItems = 0, totalAmount, totalAmountStr } = header;
  return (
    <Card testID="card-basket-summary">
      <View style={[styles.row, { gap: space[2] }]}>
        <View style={styles.title} testID="basket-detail-title">
          <AppText variant="caption" tone="muted">
            عنوان سبد
          </AppText>
          <AppText variant="heading5" tone={title ? 'primary' : 'muted'} numberOfLines={2}>
            {title || 'بدون عنوان'}
          </AppText>
        </View>
        {canEditTitle && (
          <IconButton
            icon="pencil-outline"
            label={title ? 'ویرایش عنوان سبد' : 'افزودن عنوان سبد'}
            onPress={() => onOpen('title')}
            testID="btn-basket-detail-title"
          />
        )}
      </View>
      <View style={{ gap: space[1] }}>
        <FigureRow label="شماره سبد خرید" value={toPersianDigits(basketNumber ?? '—')} />
        <FigureRow label={`${kindLabel(kind)} (ردیف)`} value={toPersianDigits(rowCount)} />
        <FigureRow label="تعداد" value={toPersianDigits(totalItems)} />
        <FigureRow label="جمع سبد" value={amountText(totalAmountStr, totalAmount)} isMain />
      </View>
      <AppButton
        title="فرستادن سبد"
        disabled={rowCount === 0}
        onPress={() => onOpen('send')}
        testID="btn-basket-send"
      />
      <View style={[styles.tools, { gap: space[2] }]}>
        <FilterButton count={filterCount} onPress={() => onOpen('filter')} testID="btn-basket-line-filter" />
        <ActionPill
          icon="barcode"
          label="افزودن سریع با کد"
          onPress={() => onOpen('quick')}
          testID="btn-basket-quick"
        />
        <ActionPill
          icon="playlist-plus"
          label="از لیست"
          onPress={() => onOpen('list')}
          testID="btn-basket-from-list"
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  tools: { flexDirection: 'row', flexWrap: 'wrap' },
});
