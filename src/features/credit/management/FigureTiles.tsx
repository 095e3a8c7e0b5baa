import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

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

import { CREDIT_HELP } from './creditHelp';
import type { CreditFigure, CustomerCredit } from '../rules';

const TWO_ABREAST_FROM = 640;

interface Tile {
  figure: CreditFigure;
  help: keyof typeof CREDIT_HELP;
  icon: GlyphName;
  tone: Tone;
  isBig?: boolean;
}

const TILE_ROWS: Tile[][] = [
  [
    {
      figure: 'remainingActiveCredit',
      help: 'remaining',
      icon: 'credit-card-multiple-outline',
      tone: 'accent',
      isBig: true,
    },
    { figure: 'activeCredit', help: 'active', icon: 'wallet-outline', tone: 'accent', isBig: true },
  ],
  [
    { figure: 'creditorBalance', help: 'creditor', icon: 'sigma', tone: 'neutral' },
    { figure: 'usedCredit', help: 'used', icon: 'trending-up', tone: 'success' },
  ],
  [
    { figure: 'reservedCredit', help: 'reserved', icon: 'lock-outline', tone: 'info' },
    { figure: 'debtWithUnclearedCheque', help: 'cheques', icon: 'checkbook', tone: 'warning' },
  ],
];

export function FigureTiles({ customer }: { customer: CustomerCredit }) {
  const { space } = useTheme();
  const isWide = useWindowDimensions().width >= TWO_ABREAST_FROM;
  return (
    <View style={{ gap: space[2] }}>
      {TILE_ROWS.map(([first, second]) => (
        <View key={first.figure} style={[isWide && styles.pair, { gap: space[2] }]}>
          <FigureTile tile={first} customer={customer} isWide={isWide} />
          <FigureTile tile={second} customer={customer} isWide={isWide} />
        </View>
      ))}
    </View>
  );
}

function FigureTile({ tile, customer, isWide }: { tile: Tile; customer: CustomerCredit; isWide: boolean }) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  const { fg, bg, border } = toneColors(theme, tile.tone);
  const { title, text } = CREDIT_HELP[tile.help];
  const id = customer.ownerNetworkId;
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
      <MaterialCommunityIcons name={tile.icon} size={tile.isBig ? iconSize.lg : iconSize.md} color={fg} />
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

const styles = StyleSheet.create({
  pair: { flexDirection: 'row' },
  tile: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, overflow: 'hidden' },
  fill: { flex: 1 },
});
