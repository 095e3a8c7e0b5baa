/*
 * Shows one figure of a dashboard as a tile with its label, its value and an optional line below.
 * Money is split into a value and a unit for `AmountValue`, and other types become a single
 * string. Screen readers get the tile as one element with a joined label.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { amountViewOf } from '@/core/format/rial';
import { AmountValue, AppText, useTheme } from '@/design';
import { Caption } from '@/patterns';

import type { DashboardFigure } from '../payloads';
import { formatCell } from '../tables/cells';

function plainValueOf({ type, value }: DashboardFigure): string {
  // `!= null` lets a zero through, so 0 is shown with a percent sign. A percentage without a value
  // goes to `formatCell` like a plain number.
  return type === 'percent' && value != null
    ? `${toPersianDigits(value)}٪`
    : formatCell({ type: 'number' }, value);
}

export function FigureTile({ card, testID }: { card: DashboardFigure; testID: string }) {
  const { color, radius, space } = useTheme();
  const { label, sub, tone } = card;
  // Null for types other than money. The value, the spoken text and the drawing below all branch
  // on it.
  const amount = card.type === 'money' ? amountViewOf(card.value) : null;
  const value = amount?.value ?? plainValueOf(card);
  // Without its unit, an average in millions would sound larger than a total in billions.
  const spoken = amount ? `${value} ${amount.unit}` : value;
  // Without a tone, or with one other than `up` and `down`, this is falsy and the line below keeps
  // its secondary colour.
  const subColor = tone && { up: color.statusSuccessText, down: color.statusWarningText }[tone];

  return (
    <View
      accessible
      role="group"
      accessibilityLabel={[label, spoken, sub].filter(Boolean).join('، ')}
      testID={testID}
      style={[
        styles.tile,
        { gap: space[1], padding: space[2], borderRadius: radius.lg, backgroundColor: color.bgCanvas },
      ]}
    >
      <Caption text={label} numberOfLines={2} />
      {amount ? (
        <AmountValue {...amount} variant="heading5" testID={`${testID}-amount`} />
      ) : (
        <AppText variant="heading5">{value}</AppText>
      )}
      <Caption text={sub} tone="secondary" numberOfLines={2} style={!!subColor && { color: subColor }} />
    </View>
  );
}

/**
 * Two tiles fit in a row, and the remaining 4% becomes the gap between them through the parent's
 * `space-between`.
 */
const styles = StyleSheet.create({ tile: { width: '48%' } });
