import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { SearchField } from '../input/SearchField';
import { DOUBLE_TAP_MS } from '../sheet/useSheetMotion';
import { ChoiceList } from './ChoiceList';
import type { ChoiceOption } from './ChoiceRow';
import { type ChoiceMode, withChoice } from './choices';
import { ChosenChips } from './ChosenChips';
import { PICKER_LIMIT } from './SearchPicker';

export interface SearchableChoiceListProps<Value extends string | number> {
  mode: ChoiceMode;
  options: readonly ChoiceOption<Value>[];
  /** In the order of choosing. In single mode, at most one. */
  selected: readonly Value[];
  onChange: (selected: Value[]) => void;
  searchPlaceholder: string;
  listTitle: string;
  emptyText: string;
  limit?: number;
  testID: string;
}

export function SearchableChoiceList<Value extends string | number>({
  mode,
  options,
  selected,
  onChange,
  searchPlaceholder,
  listTitle,
  emptyText,
  limit = PICKER_LIMIT,
  testID,
}: SearchableChoiceListProps<Value>) {
  const { space } = useTheme();
  const [query, setQuery] = useState('');
  const [open, setOpen] = useState(false);
  const chosenAt = useRef(0);

  function close() {
    setOpen(false);
    // On a phone, the search box would keep the focus, and the next tap on it wouldn't open the list again.
    Keyboard.dismiss();
  }

  function choose(value: Value, chosen: boolean) {
    // The first choice adds a chip, which moves the options: a second tap would choose the one above.
    if (mode === 'single' && Date.now() - chosenAt.current < DOUBLE_TAP_MS) return;
    chosenAt.current = Date.now();
    onChange(withChoice(mode, selected, value, chosen));
  }

  if (options.length === 0) return <AppText tone="muted">{emptyText}</AppText>;

  return (
    <View testID={testID} style={{ gap: space[2] }}>
      {selected.length > 0 && (
        <ChosenChips
          options={options}
          selected={selected}
          onRemove={value => choose(value, false)}
          testID={testID}
        />
      )}
      <SearchField
        value={query}
        onChangeText={setQuery}
        placeholder={searchPlaceholder}
        accessibilityLabel={searchPlaceholder}
        onFocus={() => setOpen(true)}
        testID={`${testID}-search`}
      />
      {open && (
        <ChoiceList
          mode={mode}
          title={listTitle}
          options={options}
          selected={selected}
          query={query}
          limit={limit}
          onChoose={choose}
          onClose={close}
          testID={testID}
        />
      )}
    </View>
  );
}
