import { View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { IconButton } from './IconButton';

interface CloseButtonProps {
  onPress: () => void;
  testID?: string;
}

/** Takes only as much room as its icon. The touch area is larger, and extends over the edges of the row. */
export function CloseButton({ onPress, testID }: CloseButtonProps) {
  const { space } = useTheme();
  return (
    <View style={{ margin: -space[2] }}>
      <IconButton icon="close" label="بستن" onPress={onPress} testID={testID} />
    </View>
  );
}
