/*
 * Offers a seller's draft baskets as a radio group, so that the buyer can say which one gets the
 * item. The choice itself is held by the caller: a press reports the basket's id through onPick,
 * and the mark moves when the new pickedId comes back.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formatJalaliDateTime } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { AppText, FormSection, useTheme } from '@/design';

import type { BasketRow } from '../rules';

interface BasketOptionsProps {
  baskets: BasketRow[];
  /**
   * Null until the buyer has picked a basket; then no option is marked.
   */
  pickedId: string | null;
  onPick: (orderHeaderId: string) => void;
}

export function BasketOptions({ baskets, pickedId, onPick }: BasketOptionsProps) {
  const { space } = useTheme();
  return (
    <FormSection title="به کدام سبد اضافه شود؟">
      <View accessibilityRole="radiogroup" style={{ gap: space[2] }}>
        {baskets.map(basket => (
          <BasketOption
            key={basket.orderHeaderId}
            basket={basket}
            isPicked={basket.orderHeaderId === pickedId}
            onPick={() => onPick(basket.orderHeaderId)}
          />
        ))}
      </View>
    </FormSection>
  );
}

interface BasketOptionProps {
  basket: BasketRow;
  isPicked: boolean;
  onPick: () => void;
}

/**
 * Shows the picked state by border, background and aria-checked together, so that it reaches
 * screen readers as well as the eye.
 */
function BasketOption({ basket, isPicked, onPick }: BasketOptionProps) {
  const { color, component, space } = useTheme();
  // A missing item count is shown as 0, while a missing or empty total is shown as MISSING.
  const { orderHeaderId, itemCount, totalStr } = basket;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isPicked}
      onPress={onPick}
      testID={`add-to-basket-option-${orderHeaderId}`}
      style={[
        isPicked ? styles.picked : styles.other,
        {
          gap: space[1],
          padding: space[3],
          borderColor: isPicked ? color.accentDefault : color.borderSubtle,
          borderRadius: component.cardRadius,
          backgroundColor: isPicked ? color.accentSubtle : color.bgSurface,
        },
      ]}
    >
      <AppText variant="label">{basketName(basket)}</AppText>
      <AppText variant="caption" tone="secondary">
        {toPersianDigits(`${itemCount ?? 0} قلم · ${totalStr || MISSING}`)}
      </AppText>
    </Pressable>
  );
}

/**
 * Drafts without a title would all look the same in the list, so the date and time of insertion
 * tell them apart. An empty title counts as none.
 */
function basketName({ title, insertDate }: BasketRow): string {
  if (title) return title;
  // Without a date there is nothing to tell the basket by, so it gets a general name.
  if (!insertDate) return 'سبد خرید';
  const { date, time } = formatJalaliDateTime(insertDate);
  // The trim removes the space that would be left at the end if the time is empty.
  return `سبد ${date} ${time}`.trim();
}

const styles = StyleSheet.create({
  picked: { borderWidth: 2 },
  // The margin makes up for the thinner border, so that nothing moves.
  other: { borderWidth: 1, margin: 1 },
});
