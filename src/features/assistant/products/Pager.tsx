/*
 * Shows four buttons that lead to the last, next, previous and first page. The current page
 * belongs to the parent: a tap only passes the target to `onPage`.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/design';
import { Row, SquareButton } from '@/patterns';

interface PagerProps {
  page: number;
  pages: number;
  disabled: boolean;
  onPage: (page: number) => void;
  testID: string;
}

export function Pager({ page, pages, disabled, onPage, testID }: PagerProps) {
  const { color, radius } = useTheme();
  // A button is disabled if its target is the current page or lies outside 1 to `pages`. On page 3
  // of 3, last (3) and next (4) are off, while previous (2) and first (1) work.
  const steps = [
    { name: 'last', icon: 'page-last', label: 'صفحهٔ آخر', to: pages },
    { name: 'next', icon: 'chevron-right', label: 'صفحهٔ بعدی', to: page + 1 },
    { name: 'previous', icon: 'chevron-left', label: 'صفحهٔ قبلی', to: page - 1 },
    { name: 'first', icon: 'page-first', label: 'صفحهٔ اول', to: 1 },
  ] as const;

  return (
    <Row style={styles.pager}>
      {steps.map(({ name, icon, label, to }) => (
        <SquareButton
          key={name}
          icon={icon}
          label={label}
          disabled={disabled || to === page || to < 1 || to > pages}
          onPress={() => onPage(to)}
          style={{ borderRadius: radius.full, backgroundColor: color.bgSurfaceSunken }}
          testID={`${testID}-page-${name}`}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({ pager: { justifyContent: 'center' } });
