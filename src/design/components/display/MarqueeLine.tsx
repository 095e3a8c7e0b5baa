/*
 * Renders the items of a marquee side by side, as plain texts or as toned pills. `Marquee` uses it
 * for the resting line, the hidden copy that it measures and the two moving copies, so all of them
 * have to look the same.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { AppText } from '../../theme/AppText';
import type { TextVariant } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';

export interface MarqueeItem {
  /**
   * The React key of the item, so it has to be unique in the line.
   */
  id: string;
  label: string;
  /**
   * Colours a pill, with `info` as the default. Plain texts ignore it.
   */
  tone?: Tone;
}

export interface MarqueeLook {
  /** Plain texts instead of pills. */
  plain?: boolean;
  /** Only for plain texts. */
  textVariant?: TextVariant;
  /**
   * Read only for plain texts, like `textVariant`.
   */
  muted?: boolean;
}

interface MarqueeLineProps extends MarqueeLook, ViewProps {
  items: readonly MarqueeItem[];
}

/** All items in one row, each with its natural width. */
export function MarqueeLine({ items, plain, textVariant, muted, style, ...rest }: MarqueeLineProps) {
  // `rest` passes on `onLayout` and `aria-hidden`. The caller's `style` comes last, so it can set
  // a fixed width.
  const { space } = useTheme();
  return (
    <View {...rest} style={[styles.line, { gap: space[2] }, style]}>
      {items.map(item =>
        plain ? (
          <AppText
            key={item.id}
            variant={textVariant}
            tone={muted ? 'muted' : 'primary'}
            numberOfLines={1}
            style={styles.item}
          >
            {item.label}
          </AppText>
        ) : (
          <MarqueePill key={item.id} item={item} />
        ),
      )}
    </View>
  );
}

function MarqueePill({ item: { label, tone = 'info' } }: { item: MarqueeItem }) {
  const theme = useTheme();
  const colors = toneColors(theme, tone);
  return (
    <View
      style={[
        styles.item,
        styles.pill,
        {
          paddingHorizontal: theme.space[3],
          paddingVertical: theme.space[1],
          borderRadius: theme.radius.full,
          borderColor: colors.border,
          backgroundColor: colors.bg,
        },
      ]}
    >
      <AppText variant="label" numberOfLines={1} style={{ color: colors.fg }}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * `flex-start` stops the line from stretching to its parent, so the measured width is that of the
 * items. `flexShrink: 0` keeps them from being squeezed when there is less room.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignSelf: 'flex-start' },
  item: { flexShrink: 0 },
  pill: { borderWidth: 1 },
});
