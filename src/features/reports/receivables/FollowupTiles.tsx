/*
 * Lays out the six summary figures as three rows of two tiles. `tilePairsOf` turns the summary
 * into tile props with ready texts, and the component only adds keys, spacing and test IDs. The
 * summary may be null; the layout then stays the same, with a placeholder for the values, so
 * loading doesn't change the number of tiles.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatMoney, MISSING } from '@/core/format/money';
import { amountViewOf } from '@/core/format/rial';
import { SummaryTile, useTheme } from '@/design';

import { formatPenaltyRate, type ReceivableFollowupSummary } from './rules';

/**
 * `name` takes the place of the test ID: the component takes it out of the props and uses it for
 * the React key and the ID's ending, so it must be unique among the tiles.
 */
type Tile = Omit<ComponentProps<typeof SummaryTile>, 'testID'> & { name: string };

interface FollowupTilesProps {
  summary: ReceivableFollowupSummary | null;
  isLoading: boolean;
}

/**
 * The placeholder is an ellipsis while loading and `MISSING` afterwards, so a figure still on its
 * way can be told from one that the answer lacks. The first tile's name serves as the key of its
 * pair.
 */
export function FollowupTiles({ summary, isLoading }: FollowupTilesProps) {
  const { space } = useTheme();
  return (
    <View style={{ gap: space[2] }}>
      {tilePairsOf(summary, isLoading ? '…' : MISSING).map(pair => (
        <View key={pair[0].name} style={[styles.pair, { gap: space[2] }]}>
          {pair.map(({ name, ...tile }) => (
            <SummaryTile key={name} testID={`receivables-summary-${name}`} {...tile} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Returns pairs in display order; the tuple type makes a row with one or three tiles a type error.
 */
function tilePairsOf(summary: ReceivableFollowupSummary | null, absent: string): [Tile, Tile][] {
  // Sets both props at once: the placeholder in `value` and the formatted view in `money`.
  const money = (amount: unknown) => ({ value: absent, money: amountViewOf(amount) });
  // The loose comparison catches null and undefined but not 0, so a real count of zero is shown as
  // a figure.
  const count = (value: number | null | undefined) => (value == null ? absent : formatMoney(value));
  // Notes are left out entirely without a summary, so no noun stands beside an unknown number
  // while loading.
  const note = (value: number | null | undefined, noun: string) =>
    summary ? `${formatMoney(value)} ${noun}` : undefined;

  return [
    [
      {
        name: 'total',
        label: 'جمع مطالبات',
        icon: 'coins',
        tone: 'accent',
        ...money(summary?.totalAmount),
        note: 'بدون چک وصول‌نشده',
      },
      {
        name: 'cheques',
        label: 'چک‌های وصول‌نشده',
        icon: 'moneyCheckDollar',
        tone: 'info',
        ...money(summary?.openChequeAmount),
        note: note(summary?.openChequeCount, 'فقره'),
      },
    ],
    [
      {
        name: 'overdue',
        label: 'سررسیدگذشته',
        icon: 'arrowTrendUp',
        tone: 'danger',
        ...money(summary?.overdueAmount),
        note: note(summary?.overdueCount, 'قلم سررسیدگذشته'),
      },
      {
        name: 'items',
        label: 'تعداد مطالبات',
        icon: 'cube',
        tone: 'neutral',
        value: count(summary?.itemCount),
        unit: 'قلم',
        note: note(summary?.partyCount, 'طرف مقابل'),
      },
    ],
    [
      {
        name: 'delay',
        label: 'حداکثر تأخیر',
        icon: 'calendarClock',
        tone: 'warning',
        value: count(summary?.maxOverdueDays),
        unit: 'روز',
      },
      {
        name: 'penalty',
        label: 'جریمه دیرکرد',
        icon: 'arrowDown',
        tone: 'warning',
        ...money(summary?.penaltyAmount),
        note:
          summary?.penaltyRate == null ? undefined : `نرخ ماهانه ${formatPenaltyRate(summary.penaltyRate)}`,
      },
    ],
  ];
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row' } });
