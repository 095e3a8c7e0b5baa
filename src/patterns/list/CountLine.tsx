import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText } from '@/design';

import { Row } from '../layout/Row';
import { ClearFiltersLink } from './ClearFiltersLink';

interface CountLineProps {
  /** Undefined until the list is loaded: a count of 0 would mean that it's empty. */
  text: string | undefined;
  /** Only given while there is a search or a filter to clear. */
  onClear?: () => void;
  clearSpoken?: string;
  /** Shown at the end of the line, such as the filter button. The link then stays beside the count. */
  children?: ReactNode;
  testID: string;
  clearTestID?: string;
}

/** The number of rows in a list. A screen reader says when it changes. */
export function CountLine({ text, onClear, clearSpoken, children, testID, clearTestID }: CountLineProps) {
  return (
    <Row>
      <AppText
        testID={testID}
        variant="caption"
        tone="muted"
        accessibilityLiveRegion="polite"
        style={children ? styles.shrinking : styles.filling}
      >
        {text && toPersianDigits(text)}
      </AppText>
      {onClear && (
        <ClearFiltersLink onPress={onClear} accessibilityLabel={clearSpoken} testID={clearTestID} />
      )}
      {!!children && <View style={styles.end}>{children}</View>}
    </Row>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  shrinking: { flexShrink: 1 },
  end: { marginStart: 'auto' },
});
