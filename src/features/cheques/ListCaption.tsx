/*
 * Shows the line above a list: the count, a link that clears the filters, and the filter button.
 * It keeps no state of its own; texts and numbers come in as props, and presses go out through the
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, FilterButton, useTheme } from '@/design';
import { TextLink } from '@/patterns';

interface ListCaptionProps {
  countText: string;
  filterCount: number;
  searchText: string;
  onClear: () => void;
  onFilter: () => void;
  /** The test ids are made of it. */
  subject: 'cheque' | 'reminder';
}

export function ListCaption({
  countText,
  filterCount,
  searchText,
  onClear,
  onFilter,
  subject,
}: ListCaptionProps) {
  const { space } = useTheme();
  // The link appears for a filter or a search text, but spaces alone don't count as a search.
  return (
    <View style={[styles.line, { gap: space[3] }]}>
      <View style={[styles.line, styles.texts, { columnGap: space[3] }]}>
        <AppText variant="label" tone="muted" testID={`${subject}-count`}>
          {countText}
        </AppText>
        {(filterCount > 0 || searchText.trim() !== '') && (
          <TextLink label="پاک کردن فیلترها" onPress={onClear} testID={`btn-${subject}-clear-filters`} />
        )}
      </View>
      <FilterButton count={filterCount} onPress={onFilter} testID={`btn-${subject}-filter`} />
    </View>
  );
}

/**
 * `texts` takes the width that the button leaves, and its link can wrap below the count.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, flexWrap: 'wrap' },
});
