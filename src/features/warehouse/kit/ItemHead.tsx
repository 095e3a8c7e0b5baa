/*
 * Draws the top of an item: its number in a circle, the part code with an optional badge, the
 * name, a note, and a place for an action at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode, MISSING } from '@/core/format/money';
import { AppText, Badge, type Tone, useTheme } from '@/design';
import { Caption, Copyable, Row } from '@/patterns';

interface ItemHeadProps {
  /** From 0. Without it, the item shows no number. */
  index?: number;
  partNumber: string | null | undefined;
  /**
   * An empty name is treated like a missing one, and `MISSING` is shown instead.
   */
  name: string | null | undefined;
  /**
   * Not drawn if its label is empty.
   */
  badge?: { label: string; tone: Tone };
  note?: string | null;
  action?: ReactNode;
}

export function ItemHead({ index, partNumber, name, badge, note, action }: ItemHeadProps) {
  const { color, radius, space } = useTheme();
  // The index is compared with undefined because 0 is the first item: it is shown as 1, in Persian
  // digits. A plain truth test would hide that number.
  return (
    <View style={[styles.head, { gap: space[2] }]}>
      {index !== undefined && (
        <View style={[styles.ordinal, { borderRadius: radius.full, backgroundColor: color.accentSubtle }]}>
          <AppText variant="heading6" tone="accent">
            {toPersianDigits(index + 1)}
          </AppText>
        </View>
      )}
      <View style={styles.texts}>
        <Row canWrap>
          <Copyable variant="heading4" style={styles.code}>
            {formatCode(partNumber)}
          </Copyable>
          {!!badge?.label && <Badge {...badge} />}
        </Row>
        <AppText variant="label" tone="secondary" numberOfLines={2}>
          {name || MISSING}
        </AppText>
        <Caption text={note} />
      </View>
      {action}
    </View>
  );
}

/**
 * The circle has a minimum width and some padding, so a longer number widens it instead of being
 * squeezed.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  ordinal: { minWidth: 28, height: 28, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  code: { flexShrink: 1 },
});
