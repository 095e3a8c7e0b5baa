/*
 * Shows a label with its value on one line of a card, or nothing without a value, so callers can
 * pass optional fields unchecked.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '@/design';
import { Row } from '@/patterns';

interface CardLineProps {
  label: string;
  /** If it is empty, the line isn't shown. */
  value: string | null | undefined;
}

export function CardLine({ label, value }: CardLineProps) {
  if (!value) return null;
  return (
    <Row gap={1}>
      <AppText variant="caption" tone="muted">
        {label}
      </AppText>
      <AppText variant="caption" numberOfLines={1} style={styles.value}>
        {value}
      </AppText>
    </Row>
  );
}

/**
 * Lets a long value shrink and be cut off within the row.
 */
const styles = StyleSheet.create({ value: { flexShrink: 1 } });
