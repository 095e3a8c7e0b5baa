/*
 * Shows one commission line as a card: its head, a note about the next tier if there is one, and
 * the calculation behind a toggle. The card owns only the open state; the line, the metric lookup
 * and the locked flag come from the parent and are passed down. Its test id is the stem for those
 * of its parts, so "x-0" gives "x-0-toggle" and "x-0-detail".
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { cardSurface, Icon } from '@/patterns';

import { nextTierText } from '../lineTexts';
import type { MetricLookup } from '../metrics';
import type { CommissionLine } from '../rules';
import { LineDetail } from './LineDetail';
import { LineHead } from './LineHead';
import { NextTierNote } from './NextTierNote';

interface CommissionLineCardProps {
  line: CommissionLine;
  locked?: boolean;
  /** Shows the calculation, without a button to hide it. */
  alwaysOpen?: boolean;
  lookup: MetricLookup;
  testID: string;
}

export function CommissionLineCard({
  line,
  locked = false,
  alwaysOpen = false,
  lookup,
  testID,
}: CommissionLineCardProps) {
  const theme = useTheme();
  const { color, controlHeight, iconSize, space } = theme;
  // Each card starts closed and opens on its own. With `alwaysOpen` this state has no effect,
  // because the toggle isn't drawn.
  const [isExpanded, setIsExpanded] = useState(false);
  const nextTier = nextTierText(line);

  // The detail counts a line as locked if it has a `commissionResultId`, even if the card isn't
  // locked, but the head goes by the card's flag alone. With a commission of 500 and a payable
  // amount of 450, such a card has 500 in its head and 450 in the totals of its detail.
  return (
    <View
      testID={testID}
      style={[
        cardSurface(theme),
        { padding: space[4], gap: space[3] },
        !!line.error && [styles.failed, { borderColor: color.statusDangerBorder }],
      ]}
    >
      <LineHead line={line} locked={locked} testID={testID} />
      {!!nextTier && <NextTierNote text={nextTier} testID={`${testID}-next-tier`} />}
      {!alwaysOpen && (
        <Pressable
          testID={`${testID}-toggle`}
          accessibilityRole="button"
          accessibilityLabel={isExpanded ? 'بستن ریز محاسبه' : 'نمایش ریز محاسبه'}
          aria-expanded={isExpanded}
          hitSlop={space[3]}
          onPress={() => setIsExpanded(!isExpanded)}
          style={[styles.toggle, { minHeight: controlHeight.xs, gap: space[1] }]}
        >
          <AppText variant="caption" tone="accent">
            {isExpanded ? 'بستن ریز محاسبه' : 'ریز محاسبه'}
          </AppText>
          <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={iconSize.sm} color={color.textLink} />
        </Pressable>
      )}
      {(alwaysOpen || isExpanded) && (
        <LineDetail
          line={line}
          locked={locked || !!line.commissionResultId}
          lookup={lookup}
          testID={`${testID}-detail`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { borderStartWidth: 3 },
  toggle: { flexDirection: 'row', alignItems: 'center' },
});
