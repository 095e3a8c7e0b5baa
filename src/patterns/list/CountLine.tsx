import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText } from '@/design';

import { Row } from '../layout/Row';
import { ClearFiltersLink } from './ClearFiltersLink';

interface CountLineProps {
  /** Absent until the list has its answer: a count of nought would say that it is empty. */
  text: string | undefined;
  /** Given while there is a search or a filter to clear. */
  onClear?: () => void;
  clearSpoken?: string;
  /** Ends the line: the filter button. The link then stays beside the count. */
  children?: ReactNode;
  testID: string;
  clearTestID?: string;
}

/** How many rows a list shows; a screen reader tells when that changes. */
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
