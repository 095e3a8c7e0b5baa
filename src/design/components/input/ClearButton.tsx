/*
 * A small icon button that an input's row can hold at its end. It knows nothing of the text:
 * `onPress` has to do the clearing. The icon carries no words, so `label` is what a screen reader
 * gets.
 */
import { Pressable } from 'react-native';

import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';

interface ClearButtonProps {
  label: string;
  onPress: () => void;
  testID: string;
}

export function ClearButton({ label, onPress, testID }: ClearButtonProps) {
  const { color, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      // A larger touch area, which takes no more room in the row.
      style={{ padding: space[2], margin: -space[2] }}
    >
      <Icon name="close-circle" size={18} color={color.textMuted} />
    </Pressable>
  );
}
