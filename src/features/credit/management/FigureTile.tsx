/*
 * Draws one credit figure of a customer as a bordered tile with an icon, title, amount and help
 * button. The `Tile` passed in is only a description: its keys select the amount from the customer
 * and the texts from `CREDIT_HELP`, and its tone selects the colours. The same component thus
 * serves different figures without knowing them.
 */
import { StyleSheet, View } from 'react-native';

import {
  AppText,
  type GlyphName,
  GradientFill,
  InfoHint,
  Money,
  type Tone,
  toneColors,
  useTheme,
} from '@/design';
import { Icon } from '@/patterns';

import type { CreditFigure, CustomerCredit } from '../rules';
import { CREDIT_HELP } from './creditHelp';

export interface Tile {
  /**
   * Name of the customer field that holds the amount. That field may be null or absent, and its
   * value goes to `Money` as it is.
   */
  figure: CreditFigure;
  /**
   * One key gives both the title and the explanation, so the two stay matched.
   */
  help: keyof typeof CREDIT_HELP;
  icon: GlyphName;
  tone: Tone;
  /**
   * Enlarges the icon and the amount; absent means the smaller size.
   */
  isBig?: boolean;
}

interface FigureTileProps {
  tile: Tile;
  customer: CustomerCredit;
  /** The tile shares its line with another one. */
  isWide: boolean;
}

export function FigureTile({ tile, customer, isWide }: FigureTileProps) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  const { fg, bg, border } = toneColors(theme, tile.tone);
  const { title, text } = CREDIT_HELP[tile.help];
  // Goes into the test ids, because several customers can have tiles with the same icon and title.
  const id = customer.ownerNetworkId;
  // `fill` is applied only when tiles stand side by side, where `flex: 1` splits the width. In a
  // stacked column it would act on the height instead.
  return (
    <View
      style={[
        styles.tile,
        isWide && styles.fill,
        {
          gap: space[3],
          paddingHorizontal: space[3],
          paddingVertical: space[2],
          borderRadius: radius.lg,
          borderColor: border,
        },
      ]}
    >
      <GradientFill from={color.bgSurface} to={bg} horizontal />
      <Icon name={tile.icon} size={tile.isBig ? iconSize.lg : iconSize.md} color={fg} />
      <View style={styles.fill}>
        <AppText variant="caption" tone="secondary">
          {title}
        </AppText>
        <Money
          testID={`credit-tile-${id}-${tile.icon}`}
          amount={customer[tile.figure]}
          unit="ریال"
          variant={tile.isBig ? 'heading3' : 'heading5'}
        />
      </View>
      <InfoHint title={title} text={text} testID={`credit-help-${id}-${title}`} />
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the gradient, which would otherwise cover the rounded corners.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, overflow: 'hidden' },
  fill: { flex: 1 },
});
