/*
 * Draws the chart components with fixed data, including awkward cases such as negative values,
 * gaps, one row, no rows and thousands of rows. The datasets at the top build on one another: the
 * balance is derived from income and spending, and several charts share a dataset. `CHARTS` pairs
 * datasets with chart kinds, and the page renders each pair in a titled frame after the directly
 * used donut and line charts.
 */
import { type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { SHAMSI_MONTHS } from '@/core/format/dates';
import { formatMoneyCompact } from '@/core/format/money';
import { DonutChart } from '@/design/charts/DonutChart';
import { LineChart } from '@/design/charts/LineChart';
import type { ChartDataset, ChartSpec } from '@/design/charts/model';
import { QandorChart } from '@/design/charts/QandorChart';
import { AppText } from '@/design/theme/AppText';
import { useTheme } from '@/design/theme/ThemeProvider';

/**
 * Written in millions: 820 becomes 820,000,000.
 */
const INCOME = [820, 910, 760, 1240, 1380, 990, 1120, 870, 1450, 1610, 1290, 2400].map(n => n * 1e6);
/**
 * Negative, so that the columns hang below zero and the balance can simply add them. It needs as
 * many months as `INCOME`, because the balance reads both by the same index.
 */
const SPENDING = [-640, -720, -810, -930, -700, -1130, -860, -910, -1020, -1240, -990, -1610].map(
  n => n * 1e6,
);
/**
 * Sums from the first month up to the current one, starting from a debt of 900 million. The first
 * month gives -900 + 820 - 640 = -720 million, the second -720 + 910 - 720 = -530 million. The
 * line crosses zero in the fifth month, at 410 million.
 */
const BALANCE = INCOME.map((_, month) =>
  INCOME.slice(0, month + 1).reduce((sum, income, i) => sum + income + SPENDING[i], -900e6),
);

const CASH_FLOW: ChartDataset = {
  categories: SHAMSI_MONTHS,
  series: [
    { id: 'in', label: 'دریافت', kind: 'column', values: INCOME, appearance: { color: { tone: 'success' } } },
    {
      id: 'out',
      label: 'پرداخت',
      kind: 'column',
      values: SPENDING,
      appearance: { color: { tone: 'danger' } },
    },
    {
      id: 'sum',
      label: 'مانده تجمعی',
      kind: 'line',
      values: BALANCE,
      appearance: { color: { tone: 'accent' } },
    },
  ],
};

/**
 * The margin runs from 9 to 24 while sales are in the hundreds of millions, so it needs the
 * secondary axis to be readable. The `null` is a month without a value, which isn't the same as 0.
 * Categories are padded to two digits, as in `1403/01`.
 */
const WITH_MARGIN: ChartDataset = {
  categories: SHAMSI_MONTHS.map((_, month) => `1403/${String(month + 1).padStart(2, '0')}`),
  series: [
    { id: 'sale', label: 'فروش', kind: 'column', values: INCOME },
    {
      id: 'margin',
      label: 'حاشیه سود',
      kind: 'line',
      axis: 'secondary',
      values: [12, 14, 9, 17, 21, 15, 16, null, 18, 22, 19, 24],
    },
  ],
};

/**
 * The values add up to 10, so the slices should come out at 50%, 30% and 20%.
 */
const SHARES: ChartDataset = {
  categories: ['نقد', 'چک', 'کارت‌خوان'],
  series: [{ id: 'share', label: 'سهم', values: [5, 3, 2] }],
};

/**
 * A slow wave of about 1,885 rows with a small ripple of about 44 rows on top, within ±460
 * million. It uses no random numbers, so the picture is the same on each run.
 */
const MANY = Array.from({ length: 5000 }, (_, i) =>
  Math.round(Math.sin(i / 300) * 4e8 + Math.cos(i / 7) * 6e7),
);
const MANY_ROWS: ChartDataset = {
  categories: MANY.map((_, i) => String(i + 1)),
  series: [{ id: 'many', label: 'گردش روزانه', values: MANY }],
};

const ONE_ROW: ChartDataset = {
  categories: ['فروردین'],
  series: [{ id: 'one', label: 'فروش', values: [42e6] }],
};
/**
 * Keeps a series but gives it no values, so the chart still knows a label with nothing to draw.
 */
const NO_ROWS: ChartDataset = { categories: [], series: [{ id: 'none', label: 'فروش', values: [] }] };

/**
 * The title is also the React key and part of the test ID, so it must be unique.
 */
const CHARTS: { title: string; dataset: ChartDataset; spec: ChartSpec }[] = [
  { title: 'combo, negative values', dataset: CASH_FLOW, spec: { kind: 'combo' } },
  { title: 'combo, second axis', dataset: WITH_MARGIN, spec: { kind: 'combo' } },
  { title: 'column', dataset: CASH_FLOW, spec: { kind: 'column' } },
  { title: 'column, percent stacked', dataset: CASH_FLOW, spec: { kind: 'column', percentStacked: true } },
  { title: 'bar', dataset: WITH_MARGIN, spec: { kind: 'bar' } },
  { title: 'line', dataset: CASH_FLOW, spec: { kind: 'line' } },
  { title: 'pie', dataset: SHARES, spec: { kind: 'pie' } },
  { title: 'line, one row', dataset: ONE_ROW, spec: { kind: 'line' } },
  { title: 'column, one row', dataset: ONE_ROW, spec: { kind: 'column' } },
  { title: 'line, no rows', dataset: NO_ROWS, spec: { kind: 'line' } },
  { title: 'line, 5000 rows', dataset: MANY_ROWS, spec: { kind: 'line' } },
];

/**
 * Adds up to 160 million, which the donut's centre label repeats as fixed text; change both
 * together. The last two values are equal, so the keys come from the index.
 */
const SLICES = [50, 40, 30, 20, 10, 5, 5].map((value, i) => ({
  key: `m${i}`,
  label: `روش پرداخت ${SHAMSI_MONTHS[i]}`,
  value: value * 1e6,
}));

export default function ChartsPage() {
  const theme = useTheme();
  return (
    <ScrollView contentContainerStyle={{ padding: theme.space[4], gap: theme.space[4] }}>
      <Case title="DonutChart">
        <DonutChart
          slices={SLICES}
          formatValue={formatMoneyCompact}
          centerLabel="۱۶۰ میلیون"
          centerCaption="ریال"
        />
      </Case>
      <Case title="DonutChart, nothing above 0">
        <DonutChart
          slices={[{ key: 'a', label: 'نقد', value: 0 }]}
          formatValue={formatMoneyCompact}
          centerLabel="۰"
        />
      </Case>
      <Case title="LineChart">
        <LineChart
          labels={SHAMSI_MONTHS}
          series={[
            { id: 'sale', name: 'فروش', values: INCOME, tone: 'success' },
            { id: 'balance', name: 'مانده', values: BALANCE, tone: 'accent' },
          ]}
          formatValue={formatMoneyCompact}
          testID="chart-trend"
        />
      </Case>
      {CHARTS.map(({ title, dataset, spec }) => (
        <Case key={title} title={title}>
          <QandorChart
            dataset={dataset}
            spec={spec}
            formatValue={formatMoneyCompact}
            testID={`chart-${title}`}
          />
        </Case>
      ))}
    </ScrollView>
  );
}

/**
 * Frames one example under its title, on the surface colour of the theme.
 */
function Case({ title, children }: { title: string; children: ReactNode }) {
  const theme = useTheme();
  return (
    <View style={{ gap: theme.space[2], padding: theme.space[3], backgroundColor: theme.color.bgSurface }}>
      <AppText variant="heading5">{title}</AppText>
      {children}
    </View>
  );
}
