/*
 * Draws a stage pill that can be pressed and looks coloured only while it is selected. It keeps no
 * state: the parent passes `selected` and changes it in `onPress`.
 */
import { Pressable } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { selectedButton } from '../choice/selectedButton';
import { StagePill, type StagePillProps } from './StagePill';

interface FilterChipProps extends StagePillProps {
  selected: boolean;
  onPress: () => void;
  testID: string;
}

/** Filters a history by one stage. Only a selected chip shows the stage's colours. */
export function FilterChip({ label, palette, selected, onPress, testID }: FilterChipProps) {
  const { color, space } = useTheme();
  // Has the same three keys as `palette`, so the pill can take either one without knowing about
  // selection.
  const plain = { background: color.bgSurface, border: color.borderDefault, text: color.textSecondary };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`نمایش ${label}`}
      {...selectedButton(selected)}
      onPress={onPress}
      testID={testID}
      style={{ paddingVertical: space[2] }}
    >
      <StagePill label={label} palette={selected ? palette : plain} />
    </Pressable>
  );
}
