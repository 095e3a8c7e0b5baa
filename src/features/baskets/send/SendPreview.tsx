/*
 * Shows the loaded lines of a basket as a small table, with a button for the next page as long as
 * there is one. The query belongs to the parent, so a page fetched here also lands in the parent's
 * data. `PreviewRow` draws the heading as well as the lines, which keeps the columns in step.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppButton, AppText, InlineMessage, useTheme } from '@/design';
import { UnbrokenText } from '@/patterns';

import type { useBasketLines } from '../queries';
import { amountText } from '../texts';

interface SendPreviewProps {
  /**
   * The whole query result rather than an array of lines, because the paging and its failure are
   * shown here too.
   */
  lines: ReturnType<typeof useBasketLines>;
}

/** The lines that have been loaded, as the seller will get them. */
export function SendPreview({ lines }: SendPreviewProps) {
  const { color, component, space } = useTheme();
  const rows = lines.data?.pages.flatMap(page => page.lines) ?? [];
  // Without lines there is no table at all, not even its heading. This also covers data that
  // hasn't arrived.
  if (rows.length === 0) return null;
  return (
    <View
      testID="basket-send-preview"
      style={[styles.table, { borderColor: color.borderSubtle, borderRadius: component.cardRadius }]}
    >
      <PreviewRow name="نام" qty="تعداد" value="ارزش خالص" isHead />
      {rows.map(({ orderDetailId, itemDesc, qty, amountStr, amount }) => (
        <PreviewRow
          key={orderDetailId}
          name={itemDesc || MISSING}
          qty={toPersianDigits(qty ?? 0)}
          value={amountText(amountStr, amount)}
        />
      ))}
      {lines.hasNextPage && (
        <View style={{ gap: space[2], padding: space[2] }}>
          {lines.isFetchNextPageError && <InlineMessage tone="danger" text="دریافت ادامهٔ فهرست انجام نشد." />}
          <AppButton
            title="ردیف‌های بیشتر"
            variant="secondary"
            // Loading a further page would cancel a renewal that is under way.
            loading={lines.isFetching}
            onPress={() => void lines.fetchNextPage()}
            testID="btn-basket-send-more"
          />
        </View>
      )}
    </View>
  );
}

interface PreviewRowProps {
  name: string;
  qty: string;
  value: string;
  isHead?: boolean;
}

/**
 * The heading gets a background and the other rows a line above them. The bottom edge comes from
 * the table's own border.
 */
function PreviewRow({ name, qty, value, isHead = false }: PreviewRowProps) {
  const { color, space } = useTheme();
  const tone = isHead ? 'muted' : 'primary';
  return (
    <View
      style={[
        styles.row,
        { gap: space[2], padding: space[2], borderColor: color.borderSubtle },
        isHead ? { backgroundColor: color.bgSurfaceSunken } : styles.ruled,
      ]}
    >
      <AppText variant="caption" tone={tone} numberOfLines={2} style={styles.name}>
        {name}
      </AppText>
      <AppText variant="caption" tone={tone} isTabular style={styles.qty}>
        {qty}
      </AppText>
      <UnbrokenText variant="caption" tone={tone} isTabular style={styles.value}>
        {value}
      </UnbrokenText>
    </View>
  );
}

/**
 * Each row shares out its width by itself, so the columns only align because every row has the
 * same gap, padding and flex shares. Of 240 free points, the name gets 100, the quantity 40 and
 * the value 100. The hidden overflow clips the heading's background to the rounded corners.
 */
const styles = StyleSheet.create({
  table: { borderWidth: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  ruled: { borderTopWidth: 1 },
  name: { flex: 5 },
  qty: { flex: 2, textAlign: 'center' },
  value: { flex: 5 },
});
