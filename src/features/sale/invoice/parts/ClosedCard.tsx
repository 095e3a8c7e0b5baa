/*
 * Draws a card that is one large button: a press on it calls `onOpen`. It keeps no state and tells
 * screen readers that it is collapsed, so the parent has to put the open content in its place.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Card, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

interface ClosedCardProps {
  /** For screen readers. */
  label: string;
  onOpen: () => void;
  children: ReactNode;
  testID: string;
}

/** Shows the customer or the totals in one line while they are closed. */
export function ClosedCard({ label, onOpen, children, testID }: ClosedCardProps) {
  const { color, iconSize } = useTheme();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-expanded={false}
      onPress={onOpen}
    >
      <Card>
        <Row>
          <View style={styles.fill}>{children}</View>
          <Icon name="chevron-down" size={iconSize.lg} color={color.textMuted} />
        </Row>
      </Card>
    </Pressable>
  );
}

/**
 * The children take the space that the icon leaves.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
