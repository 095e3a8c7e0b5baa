/*
 * Lists a chart's categories with their values as text, one pressable row for each. The badge
 * carries the number that stands for the category in the drawing, or its colour in a pie. The
 * selection is owned by the parent: a press reports the index through `onSelect`, and `selected`
 * comes back to highlight the row.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { formatMoney, MISSING } from '@/core/format/money';
import { AppText, useTheme } from '@/design';
import { Caption, selectedButton } from '@/patterns';

import { type DrawingProps, seriesColor } from './drawing';

/**
 * The width is left out because rows follow the normal layout and need no coordinates.
 */
interface ValueListProps extends Omit<DrawingProps, 'width'> {
  /** For a pie, which has colours instead of numbers. */
  isColored: boolean;
  testID: string;
}

export function ValueList({
  data: { categories, series },
  selected,
  onSelect,
  isColored,
  testID,
}: ValueListProps) {
  const theme = useTheme();
  const { color, radius, space } = theme;
  // A single series is named once above the list, and its rows show bare values. With series `A`
  // and `B`, each row has one line starting with `A: ` and one starting with `B: `. Values are
  // matched to categories by index, so both arrays must have the same order.
  const hasOneSeries = series.length === 1;

  return (
    <View testID={testID}>
      <Caption text={hasOneSeries && series[0].label} />
      {categories.map((name, category) => (
        <Pressable
          key={category}
          accessibilityRole="button"
          accessibilityLabel={name || MISSING}
          {...selectedButton(category === selected)}
          onPress={() => onSelect(category)}
          style={[
            styles.row,
            { gap: space[2], padding: space[1], borderRadius: radius.md },
            category === selected && { backgroundColor: color.accentSubtle },
          ]}
        >
          <View
            style={[
              styles.badge,
              { backgroundColor: isColored ? seriesColor(theme, category) : color.bgSurfaceSunken },
            ]}
          >
            <Caption text={toPersianDigits(category + 1)} tone={isColored ? 'onAccent' : 'secondary'} />
          </View>
          <View style={styles.texts}>
            <AppText variant="label">{isolateCode(name)}</AppText>
            {series.map(({ label, values }, place) => (
              <Caption
                key={place}
                text={(hasOneSeries ? '' : `${label}: `) + formatMoney(values[category])}
                tone="secondary"
              />
            ))}
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The badge's radius is half its size, which makes it a circle. `texts` takes the remaining width
 * so that long names wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
});
