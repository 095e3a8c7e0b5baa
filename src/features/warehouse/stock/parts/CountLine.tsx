import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { TextLink } from '@/patterns';

interface CountLineProps {
  text: string;
  /** Given while there are filters to clear. */
  onClear?: () => void;
  testID: string;
}

/** How many rows a list shows; a screen reader tells when that changes. */
export function CountLine({ text, onClear, testID }: CountLineProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.line, { columnGap: space[3] }]}>
      <AppText variant="caption" tone="muted" accessibilityLiveRegion="polite" testID={testID}>
        {text}
      </AppText>
      {onClear && <TextLink label="پاک کردن فیلترها" onPress={onClear} testID={`${testID}-clear`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center' },
});
