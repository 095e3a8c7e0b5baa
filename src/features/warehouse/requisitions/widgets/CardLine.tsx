import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

import { Code } from '../../kit';

interface CardLineProps {
  label: string;
  /** Without one, there is no line. */
  value: string | null | undefined;
  ltr?: boolean;
}

export function CardLine({ label, value, ltr = false }: CardLineProps) {
  const { space } = useTheme();
  const Value = ltr ? Code : AppText;
  if (!value) return null;
  return (
    <View style={[styles.line, { gap: space[1] }]}>
      <AppText variant="caption" tone="muted">
        {label}
      </AppText>
      <Value variant="caption" numberOfLines={1} style={styles.value}>
        {value}
      </Value>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row' }, value: { flexShrink: 1 } });
