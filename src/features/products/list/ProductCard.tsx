/*
 * Draws one item of the product list as a pressable card and passes the whole row to onPress.
 * Headline shows the cover, the texts and the stock badge; below it come the figures, the price
 * display policy and the profit on the last purchase. For screen readers, spokenCard builds one
 * sentence from the same row, with the same formatting helpers as the visible card.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatMoney, MISSING } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppText, Badge, useTheme } from '@/design';
import { Caption, cardSurface, ServerThumbnail } from '@/patterns';

import { codeOf, type ProductRow, profitView, stockStatus } from '../rules';
import { ProductFigure } from './ProductFigure';
import { ProfitLine } from './ProfitLine';

interface ProductCardProps {
  row: ProductRow;
  kind: ItemKind;
  onPress: (row: ProductRow) => void;
}

export function ProductCard({ row, kind, onPress }: ProductCardProps) {
  const theme = useTheme();
  const { color, space } = theme;
  // Based on the last purchase price, not the average. When profitView gives nothing, the profit
  // line is left out.
  const profit = profitView(row.lastPrice);
  // The testID uses itemNumber, and falls back to the part number in Persian digits when that is
  // empty. The label replaces the texts inside for a screen reader, so a new fact on the card is
  // read out only if spokenCard includes it. The stock figure is for goods only, which leaves the
  // price alone in its row for a service.
  return (
    <Pressable
      testID={`product-${row.itemNumber || toPersianDigits(row.itemPartNumber || MISSING)}`}
      accessibilityRole="button"
      accessibilityLabel={spokenCard(row, kind)}
      onPress={() => onPress(row)}
      style={({ pressed }) => [
        cardSurface(theme),
        { gap: space[3], padding: space[3] },
        pressed && { borderColor: color.accentDefault, backgroundColor: color.accentSubtle },
      ]}
    >
      <Headline row={row} kind={kind} />
      <View style={[styles.figures, { gap: space[2] }]}>
        {kind === 'goods' && (
          <ProductFigure icon="cube-outline" caption="موجودی (عدد)" value={formatMoney(row.stock)} />
        )}
        <ProductFigure
          icon="cash-multiple"
          caption="قیمت فروش (ریال)"
          value={formatMoney(row.salePrice)}
          isAccented
        />
      </View>
      {!!row.showPriceStr && <Badge label={row.showPriceStr} />}
      {profit && <ProfitLine profit={profit} />}
    </Pressable>
  );
}

function Headline({ row, kind }: Pick<ProductCardProps, 'row' | 'kind'>) {
  const { space } = useTheme();
  // When there is no status for this row and kind, the badge is omitted and the texts take the
  // full width beside the image.
  const stock = stockStatus(row, kind);
  // Empty parts are removed before joining, so a row with only a producer gets no separator. With
  // neither part, Caption receives an empty string.
  const origin = [row.producer, row.baseItemGroupNames].filter(Boolean).join(' · ');
  return (
    <View style={[styles.row, { gap: space[3] }]}>
      <ServerThumbnail path={row.coverImagePath} size={64} />
      <View style={styles.texts}>
        <AppText variant="heading5" numberOfLines={2}>
          {row.itemDesc || MISSING}
        </AppText>
        <AppText variant="caption" tone="secondary" numberOfLines={1}>
          {codeOf(row)}
        </AppText>
        <Caption text={origin} numberOfLines={1} />
      </View>
      {stock && <Badge label={stock.label} tone={stock.tone} />}
    </View>
  );
}

/**
 * The stock phrase needs a status from stockStatus, and a missing name is dropped instead of being
 * read as a placeholder. A good with a status and 5 in stock ends with the status label followed
 * by its quantity.
 */
function spokenCard(row: ProductRow, kind: ItemKind): string {
  const stock = stockStatus(row, kind);
  return [
    row.itemDesc,
    `کد ${ITEM_KINDS[kind].noun} ${codeOf(row)}`,
    `قیمت فروش ${formatMoney(row.salePrice)} ریال`,
    stock && `${stock.label}، موجودی ${formatMoney(row.stock)}`,
  ]
    .filter(Boolean)
    .join('، ');
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // A long price wraps to the next line instead of being cut.
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
  texts: { flex: 1 },
});
