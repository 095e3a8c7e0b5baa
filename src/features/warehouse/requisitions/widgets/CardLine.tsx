import { StyleSheet } from 'react-native';

import { AppText } from '@/design';
import { Row } from '@/patterns';

import { Code } from '../../kit';

interface CardLineProps {
  label: string;
  /** Without one, there is no line. */
  value: string | null | undefined;
  ltr?: boolean;
}

export function CardLine({ label, value, ltr = false }: CardLineProps) {
  const Value = ltr ? Code : AppText;
  if (!value) return null;
  return (
    <Row gap={1}>
      <AppText variant="caption" tone="muted">
        {label}
      </AppText>
      <Value variant="caption" numberOfLines={1} style={styles.value}>
        {value}
      </Value>
    </Row>
  );
}

const styles = StyleSheet.create({ value: { flexShrink: 1 } });
