/*
 * Shows the top line of a basket card: its name, a badge if it was returned, and the buttons to
 * edit the title and to delete. The name area opens the basket, while the two square buttons
 * report their action through onAct.
 */
import { StyleSheet, View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';
import { Icon, SquareButton } from '@/patterns';

import type { BasketCardProps } from './BasketCard';
import { OpenArea } from './OpenArea';

export function BasketHeadline({ basket, onOpen, onAct }: BasketCardProps) {
  const { color, iconSize, space } = useTheme();
  const { orderHeaderId, title, isRejected } = basket;
  // The `||` also replaces an empty name with the placeholder. With a title, the title is the
  // heading and this name stands below it; without one, this name is the heading and there is no
  // second line. The accessibility label uses the raw name instead, so the placeholder isn't read
  // out.
  const storeName = basket.storeName || MISSING;
  return (
    <View style={[styles.row, { gap: space[1] }]}>
      <View style={[styles.names, { gap: space[2] }]}>
        <OpenArea
          label={title ? `سبد ${title}، ${basket.storeName ?? ''}` : `سبد ${basket.storeName ?? ''}`}
          onPress={onOpen}
          testID={`btn-basket-open-${orderHeaderId}`}
          style={[styles.open, { gap: space[2] }]}
        >
          <Icon name="storefront-outline" size={iconSize.lg} color={color.accentDefault} />
          <View style={styles.texts}>
            <AppText
              variant="heading5"
              numberOfLines={2}
              testID={title ? `basket-title-${orderHeaderId}` : undefined}
            >
              {title || storeName}
            </AppText>
            {!!title && (
              <AppText variant="caption" tone="secondary">
                {storeName}
              </AppText>
            )}
          </View>
        </OpenArea>
        {isRejected && (
          <View>
            <Badge label="برگشت خورده" tone="warning" />
          </View>
        )}
      </View>
      <SquareButton
        icon="pencil-outline"
        label={title ? 'ویرایش عنوان سبد' : 'افزودن عنوان سبد'}
        onPress={() => onAct('title')}
        testID={`btn-basket-title-${orderHeaderId}`}
      />
      <SquareButton
        endsRow
        icon="trash-can-outline"
        label="حذف سبد"
        isDanger
        onPress={() => onAct('delete')}
        testID={`btn-basket-delete-${orderHeaderId}`}
      />
    </View>
  );
}

/**
 * The open area starts at 140 wide and grows into the free space. The badge wraps once 140, the
 * gap and its own width no longer fit in the names column, and maxWidth keeps the open area inside
 * that column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  // If the names need the whole width, the badge moves below them.
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  open: {
    flexGrow: 1,
    flexBasis: 140,
    maxWidth: '100%',
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
  },
  texts: { flex: 1 },
});
