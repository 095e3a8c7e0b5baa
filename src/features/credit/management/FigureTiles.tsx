/*
 * Lays out a customer's six credit figures as three pairs of tiles. `TILE_ROWS` fixes the order
 * and look, and the window width decides whether the tiles of a pair stand side by side or one
 * above the other.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/design';

import type { CustomerCredit } from '../rules';
import { FigureTile, type Tile } from './FigureTile';

/**
 * Compared with the window's width, not the parent's, and the limit is included: 640 gives pairs,
 * 639 a single column.
 */
const TWO_ABREAST_FROM = 640;

/**
 * Each row must hold exactly two tiles, since the render reads only the first and second; the type
 * does not enforce this. The first tile's figure is also the React key, so it may not start two
 * rows.
 */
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
  // The hook renders again when the window changes size, so turning the device can switch the
  // layout.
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

const styles = StyleSheet.create({ pair: { flexDirection: 'row' } });
