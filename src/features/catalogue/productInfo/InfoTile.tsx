/*
 * Draws a small bordered tile with a glyph and a muted label above a larger value. The label is
 * cut after one line and the value after two, so long server text can't make a tile grow without
 * limit.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, Row } from '@/patterns';

/**
 * The tinted square is larger than the glyph centred in it: 28 against 16 leaves 6 on each side.
 */
const GLYPH_SQUARE = 28;
const GLYPH = 16;

interface InfoTileProps {
  icon: GlyphName;
  label: string;
  value: string;
  /**
   * Moves only the value to the end of the tile; the glyph and the label stay at the start.
   */
  alignEnd?: boolean;
}

/** One fact with its label. The tiles of a row have the same width. */
export function InfoTile({ icon, label, value, alignEnd = false }: InfoTileProps) {
  const { color, component, radius, space } = useTheme();
  return (
    <View
      style={[
        styles.tile,
        {
          gap: space[2],
          padding: space[3],
          borderColor: color.borderSubtle,
          borderRadius: component.cardRadius,
          backgroundColor: color.bgSurface,
        },
      ]}
    >
      <Row>
        <View style={[styles.glyph, { borderRadius: radius.md, backgroundColor: color.accentSubtle }]}>
          <Icon name={icon} size={GLYPH} color={color.accentDefault} />
        </View>
        <AppText variant="caption" tone="muted" numberOfLines={1} style={styles.label}>
          {label}
        </AppText>
      </Row>
      <AppText
        variant="heading5"
        tone="secondary"
        numberOfLines={2}
        style={alignEnd ? styles.atEnd : styles.atStart}
      >
        {value}
      </AppText>
    </View>
  );
}

/**
 * `flexShrink` lets a long label give way beside the fixed square, so that it is cut instead of
 * running out of the tile.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, borderWidth: 1 },
  glyph: { width: GLYPH_SQUARE, height: GLYPH_SQUARE, alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
  atStart: { alignSelf: 'flex-start' },
  atEnd: { alignSelf: 'flex-end' },
});
