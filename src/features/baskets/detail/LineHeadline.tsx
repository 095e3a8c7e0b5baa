/*
 * Lays out the top row of a line's card: the favourite heart, the name with its chips, and the
 * delete button. The middle part is one large button that opens the line's information. Nothing is
 * decided here beyond what to leave out when data is missing; presses go to the callbacks of the
 * card.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { FavoriteButton } from '@/features/catalogue/FavoriteButton';
import { ItemChip } from '@/features/catalogue/ItemChip';
import { SquareButton } from '@/patterns';

import type { OrderLine } from '../rules';

interface LineHeadlineProps {
  line: OrderLine;
  ownerNetworkId: string;
  onInfo: () => void;
  onDelete: () => void;
  /**
   * The delete button stays visible when this is false, so the row keeps its layout while deletion
   * is unavailable.
   */
  canDelete: boolean;
}

/**
 * The heart needs `msbiId` and is left out without it, and each chip is left out if its text is
 * empty. The middle part then takes the free width.
 */
export function LineHeadline({ line, ownerNetworkId, onInfo, onDelete, canDelete }: LineHeadlineProps) {
  const { controlHeight, space } = useTheme();
  const { orderDetailId, msbiId, partNumber, producer } = line;
  // Stays empty for the accessibility labels and the heart's title, while the visible heading puts
  // `MISSING` in its place.
  const name = line.itemDesc ?? '';
  return (
    <View style={[styles.row, { gap: space[2] }]}>
      {!!msbiId && (
        <View style={[styles.heart, { minHeight: controlHeight.md }]}>
          <FavoriteButton
            marketSourceBaseItemId={msbiId}
            ownerNetworkId={ownerNetworkId}
            title={name}
            testID={`btn-line-favorite-${orderDetailId}`}
          />
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`اطلاعات ${name}`}
        onPress={onInfo}
        testID={`btn-line-info-${orderDetailId}`}
        style={({ pressed }) => [
          styles.info,
          { gap: space[1], minHeight: controlHeight.md },
          pressed && styles.pressed,
        ]}
      >
        <AppText variant="heading5" numberOfLines={2}>
          {name || MISSING}
        </AppText>
        <View style={[styles.chips, { gap: space[1] }]}>
          {!!partNumber && <ItemChip text={isolateCode(partNumber)} />}
          {!!producer && <ItemChip text={producer} tone="accent" />}
        </View>
      </Pressable>
      <SquareButton
        endsRow
        icon="trash-can-outline"
        label={`حذف ${name}`}
        isDanger
        disabled={!canDelete}
        onPress={onDelete}
        testID={`btn-line-delete-${orderDetailId}`}
      />
    </View>
  );
}

/**
 * `row` aligns its parts at the top, because the name may take two lines and the chips may wrap.
 * The heart and the name share the minimum height `controlHeight.md`, so their centres line up
 * when the name is short.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  heart: { justifyContent: 'center' },
  info: { flex: 1, justifyContent: 'center' },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  pressed: { opacity: 0.7 },
});
