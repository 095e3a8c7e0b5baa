import { View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { IconButton } from './IconButton';

interface CloseButtonProps {
  onPress: () => void;
  testID?: string;
}

/** Takes no more room than its glyph; the touch area reaches over the edges of its row. */
export function CloseButton({ onPress, testID }: CloseButtonProps) {
  const { space } = useTheme();
  return (
    <View style={{ margin: -space[2] }}>
      <IconButton icon="close" label="بستن" onPress={onPress} testID={testID} />
    </View>
  );
}
