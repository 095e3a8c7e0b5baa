import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, FilterButton, SearchField, useTheme } from '@/design';
import { Row, TextLink } from '@/patterns';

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
  const { space } = useTheme();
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
      <Row>
        <Row canWrap style={styles.texts}>
          <AppText variant="caption" tone="muted" aria-live="polite">
            {`${toPersianDigits(count)} ${noun}`}
          </AppText>
          {narrowing.isNarrowed && (
            <TextLink
              label="پاک کردن فیلترها"
              onPress={narrowing.clear}
              testID={`btn-${name}-clear-filters`}
            />
          )}
        </Row>
        <FilterButton count={narrowing.filterCount} onPress={onOpenFilters} testID={`btn-${name}-filter`} />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
