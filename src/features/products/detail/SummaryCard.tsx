/*
 * Draws the head of a product's detail page from a row that is already loaded: name, code, cover,
 * sale price, badges and the last price change. It reads nothing from the server itself. The
 * wording and the stock badge depend on the item kind, through ITEM_KINDS and stockStatus.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney, MISSING } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppText, Badge, Card, useTheme } from '@/design';
import { AmountFigure, Row } from '@/patterns';

import { codeOf, type ProductRow, stockStatus } from '../rules';
import { ProductCover } from './ProductCover';

interface SummaryCardProps {
  row: ProductRow;
  kind: ItemKind;
}

export function SummaryCard({ row, kind }: SummaryCardProps) {
  const { color, space } = useTheme();
  // May be empty, in which case the stock badge is left out.
  const stock = stockStatus(row, kind);
  // The user name appears only together with a date; a name without a date shows nothing.
  const { lastPriceChangeDateStr: changedAt, lastPriceChangeUserName: changedBy } = row;
  // Optional texts are tested with `!!`, since a bare empty string inside a View is not valid in
  // React Native. Joined lines drop their empty parts first, so a row without a producer shows
  // just its code, with no separator left hanging.
  return (
    <Card testID="card-summary">
      <View style={[styles.row, { gap: space[3] }]}>
        <View style={[styles.texts, { gap: space[1] }]}>
          <AppText variant="heading3">{row.itemDesc || MISSING}</AppText>
          <AppText variant="label" tone="secondary">
            {[`کد ${ITEM_KINDS[kind].noun}: ${codeOf(row)}`, row.producer].filter(Boolean).join(' · ')}
          </AppText>
          {!!row.baseItemGroupNames && (
            <AppText variant="caption" tone="muted">{`گروه: ${row.baseItemGroupNames}`}</AppText>
          )}
        </View>
        <ProductCover path={row.coverImagePath} title={row.itemDesc || 'تصویر کالا'} />
      </View>
      <AmountFigure
        value={formatMoney(row.salePrice)}
        unit="ریال"
        variant="heading1"
        color={color.textLink}
      />
      <Row canWrap>
        {stock && <Badge label={stock.label} tone={stock.tone} />}
        {!!row.showPriceStr && <Badge label={`نمایش قیمت: ${row.showPriceStr}`} />}
      </Row>
      {!!changedAt && (
        <AppText variant="caption" tone="muted">
          {[`آخرین تغییر قیمت: ${toPersianDigits(changedAt)}`, changedBy].filter(Boolean).join(' · ')}
        </AppText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { flex: 1 },
});
