import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

import { Code } from './Code';

interface CardFigure {
  label: string;
  value: string;
  ltr?: boolean;
  /** Its share of the width, where that isn't 1. */
  flex?: number;
}

/** Figures side by side below a rule, each under its caption. Leave one out by `condition && {…}`. */
export function CardFigures({ figures }: { figures: readonly (CardFigure | false)[] }) {
  const { color, space } = useTheme();
  return (
    <View style={[styles.row, { gap: space[2], paddingTop: space[2], borderTopColor: color.borderSubtle }]}>
      {figures
        .filter(figure => !!figure)
        .map(({ label, value, ltr, flex = 1 }) => {
          const Value = ltr ? Code : AppText;
          return (
            <View key={label} style={[styles.figure, { flex }]}>
              <AppText variant="caption" tone="muted">
                {label}
              </AppText>
              <Value variant="label">{value}</Value>
            </View>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1 },
  figure: { alignItems: 'flex-start' },
});
