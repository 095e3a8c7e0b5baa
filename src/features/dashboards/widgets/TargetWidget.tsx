/*
 * Shows the progress towards a sales target: the percentage in large type, a bar for the achieved
 * amount, tiles for the target and the rest, and the plan's name with its dates. The remaining
 * amount and the percentage are read from the data and not computed here, so they agree with each
 * other only as far as the data does.
 */
import { StyleSheet, View } from 'react-native';

import { type Maybe, textOf } from '@/core/server/records';
import { AppText, BarList, Card, StatTiles, useMoneyFormat } from '@/design';

import type { TargetProgress } from '../records';
import { digits, nameOf, percent } from '../rules';

interface TargetWidgetProps {
  target: Maybe<TargetProgress>;
  title?: string;
}

export function TargetWidget({ target, title = 'پیشرفت هدف' }: TargetWidgetProps) {
  const money = useMoneyFormat();
  // This return must stay below the hook, because React needs the same hooks in the same order on
  // each render, and `target` may arrive later. Without a target there is no card at all, not an
  // empty one.
  if (!target) return null;

  // A missing percentage reaches the large text as it is, while the bar needs a number and gets 0.
  const { planName, fromDateStr, toDateStr, achievedAmount, achievementPercent } = target;
  return (
    <Card testID="widget-target" title={title} subtitle={textOf(planName)}>
      <View style={styles.centred}>
        <AppText variant="display" tone="accent">
          {percent(achievementPercent)}
        </AppText>
        <AppText variant="caption" tone="muted">
          تحقق هدف
        </AppText>
      </View>
      <BarList
        items={[
          {
            key: 'achieved',
            label: 'مبلغ تحقق یافته',
            valueText: money.display(achievedAmount),
            valueFull: money.review(achievedAmount),
            percent: achievementPercent ?? 0,
            tone: 'success',
          },
        ]}
      />
      <StatTiles
        tiles={[
          { key: 'target', label: 'مبلغ هدف', ...money.kpi(target.targetAmount), tone: 'info' },
          {
            key: 'remaining',
            label: 'مبلغ باقیمانده',
            ...money.kpi(target.remainingAmount),
            tone: 'warning',
          },
        ]}
      />
      <AppText variant="caption" tone="muted">
        {`${nameOf(planName)} — ${digits(fromDateStr)} تا ${digits(toDateStr)}`}
      </AppText>
    </Card>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
