import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText } from '@/design';

import { ClearFiltersLink } from './ClearFiltersLink';
import { Row } from '../layout/Row';

interface CountLineProps {
  /** Absent until the list has its answer: a count of nought would say that it is empty. */
  text: string | undefined;
  /** Given while there is a search or a filter to clear. */
  onClear?: () => void;
  clearSpoken?: string;
  /** Ends the line: the filter button. */
  children?: ReactNode;
  testID: string;
  clearTestID?: string;
}

/** How many rows a list shows; a screen reader tells when that changes. */
export function CountLine({ text, onClear, clearSpoken, children, testID, clearTestID }: CountLineProps) {
  return (
    <Row>
      <AppText testID={testID} variant="caption" tone="muted" aria-live="polite" style={styles.count}>
        {text && toPersianDigits(text)}
      </AppText>
      {onClear && (
        <ClearFiltersLink onPress={onClear} accessibilityLabel={clearSpoken} testID={clearTestID} />
      )}
      {children}
    </Row>
  );
}

const styles = StyleSheet.create({ count: { flex: 1 } });
