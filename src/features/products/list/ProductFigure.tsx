/*
 * Shows one captioned value beside an icon, with the value already formatted by the caller.
 * flexGrow lets neighbouring figures share the spare width of a row, and isAccented changes only
 * the colour of the value.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { IconTile } from '@/patterns';

interface ProductFigureProps {
  icon: GlyphName;
  caption: string;
  value: string;
  isAccented?: boolean;
}

export function ProductFigure({ icon, caption, value, isAccented = false }: ProductFigureProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.figure, { gap: space[2] }]}>
      <IconTile icon={icon} />
      <View>
        <AppText variant="caption" tone="muted">
          {caption}
        </AppText>
        <AppText variant="heading5" tone={isAccented ? 'accent' : 'primary'}>
          {value}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
});
