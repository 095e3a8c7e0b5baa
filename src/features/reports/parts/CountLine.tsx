/*
 * Shows a count with an optional link for clearing the filters; on Android, the polite live region
 * has a changed count announced without interrupting speech.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/design';

import { ClearFiltersLink } from './ClearFiltersLink';

interface CountLineProps {
  text: string;
  /**
   * Decides only whether the link appears; onClear is required either way.
   */
  canClear: boolean;
  onClear: () => void;
  testID: string;
}

export function CountLine({ text, canClear, onClear, testID }: CountLineProps) {
  return (
    <View style={styles.row}>
      <AppText testID={testID} variant="caption" tone="muted" accessibilityLiveRegion="polite">
        {text}
      </AppText>
      {canClear && <ClearFiltersLink onPress={onClear} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the link, so that the rows don't move when it appears.
  row: { minHeight: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
