/*
 * Draws one salesperson of the ranking: badge, initials and name on one side, sales with share and
 * collection rate on the other, and the remaining figures in a line below. The texts are prepared
 * first because the visible captions and the accessibility label use the same ones. Rank and tone
 * come from the caller; the row itself neither sorts nor compares.
 */
import { StyleSheet, View } from 'react-native';

import { AmountValue, AppText, type Tone, toneColors, useMoneyFormat, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { count, percent } from '../rules';
import { RankBadge } from './RankBadge';
import { collectionRate, initialsOf, sellerName, type SellerPerformance } from './rules';

interface SellerRowProps {
  member: SellerPerformance;
  rank: number;
  /**
   * Colours the avatar, the icon beside the amount and the rate bar. It tells rows apart and says
   * nothing about how good the figures are.
   */
  tone: Tone;
}

export function SellerRow({ member, rank, tone }: SellerRowProps) {
  const theme = useTheme();
  const { color, iconSize, radius, space } = theme;
  const { display, review } = useMoneyFormat();
  const { fg, bg } = toneColors(theme, tone);
  const { ownerUserInfoId, saleAmount, invoiceCount, customerCount, profitAmount, commission } = member;
  // Kept apart from `shownName`, so that the initials are taken from the name alone and the
  // supervisor suffix can't become the second initial of a one-word name.
  const name = sellerName(member.name, ownerUserInfoId);
  const shownName = member.isSupervisor ? `${name} (سرپرست)` : name;
  // Null without sales, and above 100 if more was collected than sold. The text shows the rate as
  // it is, but the bar is held between 0 and 100: 1400 collected of 1000 sold reads 140 percent
  // with a full bar, and null draws an empty one.
  const rate = collectionRate(member.collected, saleAmount);
  const shareText = `سهم ${percent(member.sharePercent)}`;
  const rateText = `نرخ وصول ${percent(rate)}`;

  // `accessible` makes the whole row a single element for screen readers, which then read the
  // label instead of the texts inside. A figure that should be heard has to be added to the label
  // too.
  return (
    <View
      testID={`seller-${ownerUserInfoId}`}
      accessible
      accessibilityLabel={`${shownName}، فروش ${display(saleAmount)}، ${rateText}، ${shareText}`}
      style={[styles.block, { gap: space[2], paddingTop: space[3], borderTopColor: color.borderSubtle }]}
    >
      <View style={[styles.row, styles.wrapping, { columnGap: space[2] }]}>
        <View style={[styles.row, styles.person, { gap: space[2] }]}>
          <RankBadge rank={rank} />
          <View style={[styles.avatar, { borderRadius: radius.full, backgroundColor: bg }]}>
            <AppText variant="heading6" style={{ color: fg }}>
              {initialsOf(name)}
            </AppText>
          </View>
          <AppText variant="label" numberOfLines={2} style={styles.name}>
            {shownName}
          </AppText>
        </View>
        <View style={[styles.figures, { gap: space[1] }]}>
          <View style={[styles.row, { gap: space[1] }]}>
            <AmountValue
              compact
              value={display(saleAmount)}
              full={review(saleAmount)}
              testID={`sales-member-amount-${member.ownerNetworkId ?? saleAmount}`}
            />
            <Icon name="database-outline" size={iconSize.xs} color={fg} />
          </View>
          <View>
            <AppText variant="caption" tone="muted">
              {shareText}
            </AppText>
            <AppText variant="caption" tone="muted">
              {rateText}
            </AppText>
          </View>
          <View style={[styles.track, { borderRadius: radius.full, backgroundColor: color.bgSurfaceSunken }]}>
            <View
              style={[
                styles.fill,
                { width: `${Math.min(Math.max(rate ?? 0, 0), 100)}%`, backgroundColor: fg },
              ]}
            />
          </View>
        </View>
      </View>
      <AppText variant="caption" tone="muted">
        {`${count(invoiceCount)} فاکتور · ${count(customerCount)} مشتری · سود ${display(profitAmount)} · پورسانت ${display(commission)}`}
      </AppText>
    </View>
  );
}

/**
 * The `auto` margin pushes the figures to the far end, also when they have wrapped below the name.
 * The hidden overflow of `track` clips the square `fill` to the rounded ends.
 */
const styles = StyleSheet.create({
  block: { borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // On a narrow phone, a long amount wraps to the next line, so that the name has enough room.
  wrapping: { flexWrap: 'wrap' },
  person: { flexGrow: 1, flexBasis: 128 },
  avatar: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
  figures: { minWidth: 96, marginStart: 'auto' },
  track: { height: 4, overflow: 'hidden' },
  fill: { height: '100%' },
});
