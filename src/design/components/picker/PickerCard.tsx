/*
 * Draws one option of a picker as a pressable card with its title and, where there is one, its
 * detail. A press reports the whole option, not just its value. The parent decides what is
 * selected, and `searchText` isn't displayed.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { selectedButton } from '../choice/selectedButton';

export interface PickerOption {
  value: string | number;
  title: string;
  /**
   * An empty detail is handled like a missing one. The card turns it into false first, because
   * React Native rejects a bare string outside a text component.
   */
  detail?: string;
  /** All texts by which a search finds the option: its title, codes, brands. */
  searchText: string;
}

interface PickerCardProps<Option extends PickerOption> {
  option: Option;
  selected: boolean;
  onSelect: (option: Option) => void;
  testID: string;
}

function PickerCardView<Option extends PickerOption>({
  option,
  selected,
  onSelect,
  testID,
}: PickerCardProps<Option>) {
  const { color, component, space } = useTheme();
  // A pressed card takes the background of a selected one at once, but the border waits for
  // `selected`.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={selected ? `${option.title}، انتخاب شده` : option.title}
      {...selectedButton(selected)}
      onPress={() => onSelect(option)}
      testID={testID}
      style={({ pressed }) => [
        styles.card,
        {
          padding: space[3],
          borderRadius: component.cardRadius,
          borderColor: selected ? color.accentDefault : color.borderSubtle,
          backgroundColor: selected || pressed ? color.accentSubtle : color.bgSurface,
        },
      ]}
    >
      <AppText variant="label">{option.title}</AppText>
      {!!option.detail && (
        <AppText variant="caption" tone="secondary" numberOfLines={2}>
          {option.detail}
        </AppText>
      )}
    </Pressable>
  );
}

/** Memoised, because a search box lists 60 of them, and each key should render only the new ones. */
export const PickerCard = memo(PickerCardView) as typeof PickerCardView;

const styles = StyleSheet.create({
  card: { gap: 2, borderWidth: 1 },
});
