/*
 * Shows the options that match a query, under a heading with a close button. Options, query and
 * limit go through `useOptionSearch`, and the rows, the message for no match and the count of
 * further matches all follow from its result. The list keeps no state: the caller owns the query
 * and the selection, and hears of a choice through `onChoose`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { type ChoiceOption, ChoiceRow } from './ChoiceRow';
import { type ChoiceMode, optionKey } from './choices';
import { useOptionSearch } from './useOptionSearch';

interface ChoiceListProps<Value extends string | number> {
  mode: ChoiceMode;
  title: string;
  options: readonly ChoiceOption<Value>[];
  /**
   * Compared by value, so the order doesn't matter, and a value without a matching option simply
   * marks no row.
   */
  selected: readonly Value[];
  query: string;
  limit: number;
  onChoose: (value: Value, chosen: boolean) => void;
  onClose: () => void;
  /**
   * The base for the parts: `brand` gives `brand-close`, and `brand-option-7` for the value 7.
   */
  testID: string;
}

/**
 * Outside the component, so the search hook gets the same function at each render.
 */
const labelOf = (option: ChoiceOption) => option.label;

/** The open list under the search box: a heading and the matching options. */
export function ChoiceList<Value extends string | number>({
  mode,
  title,
  options,
  selected,
  query,
  limit,
  onChoose,
  onClose,
  testID,
}: ChoiceListProps<Value>) {
  const { space } = useTheme();
  const { items, total } = useOptionSearch(options, query, labelOf, limit);
  // With a total of 57 and 50 items returned, the caption at the end says that 7 more exist and
  // asks for a narrower search.
  const hidden = total - items.length;
  return (
    <View style={{ gap: space[2] }}>
      <ListHeading title={title} onClose={onClose} testID={`${testID}-close`} />
      {items.length === 0 && <AppText tone="muted">موردی با این جستجو پیدا نشد.</AppText>}
      <View style={{ gap: space[1] }}>
        {items.map((option, place) => (
          <ChoiceRow
            key={optionKey(items, place)}
            option={option}
            mode={mode}
            chosen={selected.includes(option.value)}
            onChoose={onChoose}
            testID={`${testID}-option-${option.value}`}
          />
        ))}
      </View>
      {hidden > 0 && (
        <AppText variant="caption" tone="muted">
          {`و ${toPersianDigits(hidden)} مورد دیگر؛ جستجو را محدودتر کنید.`}
        </AppText>
      )}
    </View>
  );
}

/**
 * The title takes all free width, which keeps the button at the row's end. The button's spoken
 * name includes the title, since its icon has no text, and `hitSlop` widens the touch area beyond
 * the 36-point circle without moving anything.
 */
function ListHeading({ title, onClose, testID }: { title: string; onClose: () => void; testID: string }) {
  const { color, radius, space } = useTheme();
  return (
    <View style={[styles.heading, { gap: space[2] }]}>
      <AppText variant="label" style={styles.title}>
        {title}
      </AppText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`بستن فهرست ${title}`}
        hitSlop={space[2]}
        onPress={onClose}
        testID={testID}
        style={[styles.close, { borderRadius: radius.full, backgroundColor: color.bgSurfaceSunken }]}
      >
        <Icon name="close" size={20} color={color.textSecondary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  close: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
