/*
 * Puts the name of a key figure and its optional badge in one row that can wrap. Callers may
 * change the text style and the line limit; the default is a caption of two lines.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, type AppTextProps } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { Badge } from './Badge';
import type { KpiItem } from './kpiRows';

type KpiLabelProps = { item: KpiItem } & Pick<AppTextProps, 'variant' | 'numberOfLines'>;

/** The name of a key figure, with a badge if the figure is `live`. */
export function KpiLabel({ item, variant = 'caption', numberOfLines = 2 }: KpiLabelProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { columnGap: space[2] }]}>
      <AppText variant={variant} tone="secondary" numberOfLines={numberOfLines} style={styles.label}>
        {item.label}
      </AppText>
      {item.live && <Badge label="اکنون" tone="info" />}
    </View>
  );
}

/**
 * `flexShrink` lets a long name wrap inside the card instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  label: { flexShrink: 1 },
});
