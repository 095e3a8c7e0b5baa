import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, FilterButton, SearchField, useTheme } from '@/design';

import type { Narrowing } from './useNarrowing';

interface NarrowingBarProps<Filters> {
  narrowing: Narrowing<Filters>;
  /** What one row is called. */
  noun: string;
  placeholder: string;
  shownCount: number;
  loadedCount: number;
  isLoading: boolean;
  onOpenFilters: () => void;
  /** The list's name in its test ids. */
  name: string;
}

/** The search field of a list, and the line that says how much of the list is left. */
export function NarrowingBar<Filters>(props: NarrowingBarProps<Filters>) {
  const { narrowing, noun, placeholder, shownCount, loadedCount, isLoading, onOpenFilters, name } = props;
  const { controlHeight, space } = useTheme();
  const count = shownCount === loadedCount ? loadedCount : `${shownCount} از ${loadedCount}`;

  return (
    <View style={{ gap: space[2] }}>
      <SearchField
        value={narrowing.text}
        onChangeText={narrowing.setText}
        placeholder={placeholder}
        accessibilityLabel={`جستجوی ${noun}`}
        busy={isLoading}
        testID={`input-${name}-search`}
      />
      <View style={[styles.line, { gap: space[2] }]}>
        <View style={[styles.texts, { columnGap: space[3] }]}>
          <AppText variant="caption" tone="muted" aria-live="polite">
            {`${toPersianDigits(count)} ${noun}`}
          </AppText>
          {narrowing.isNarrowed && (
            <Pressable
              accessibilityRole="button"
              onPress={narrowing.clear}
              testID={`btn-${name}-clear-filters`}
              style={[styles.link, { minHeight: controlHeight.md }]}
            >
              <AppText variant="caption" tone="accent">
                پاک کردن فیلترها
              </AppText>
            </Pressable>
          )}
        </View>
        <FilterButton count={narrowing.filterCount} onPress={onOpenFilters} testID={`btn-${name}-filter`} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { justifyContent: 'center' },
});
