import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/design';

import { Row } from '../layout/Row';

interface FilterRowProps {
  count: number;
  onPress: () => void;
  /** Fills the rest of the row: chips, or a text about the shown rows. */
  children: ReactNode;
  /** The test id of the button. */
  testID: string;
}

export function FilterRow({ children, ...button }: FilterRowProps) {
  return (
    <Row>
      <FilterButton {...button} />
      <View style={styles.rest}>{children}</View>
    </Row>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
});
