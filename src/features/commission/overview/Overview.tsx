/*
 * Lays out a loaded commission overview: four Rial tiles on top, then the open plans, the pooled
 * forecast, the supervisor's share and the locked results. The lines are divided up by
 * commissionSections, so the sections here filter nothing themselves. PooledForecast gets no
 * props, since it makes its own request and decides by itself whether to appear.
 */
import { KpiGrid } from '@/design';

import { Lines } from '../line/Lines';
import type { MetricLookup } from '../metrics';
import { rialKpi } from '../rialKpi';
import { type CommissionOverview, commissionSections } from '../rules';
import { PooledForecast } from './PooledForecast';
import { Section } from './Section';

interface OverviewProps {
  overview: CommissionOverview;
  lookup: MetricLookup;
}

export function Overview({ overview, lookup }: OverviewProps) {
  // live may be null. The optional chaining below then hands undefined to rialKpi, which shows it
  // as an amount of 0, so all four tiles keep their places.
  const { live, lockedTotal } = overview;
  // The supervisor section needs a line in at least one of its two lists, while the open and
  // locked sections are drawn even without lines and pass a text for that case.
  const { sales, locked, supervisorLive, supervisorLocked } = commissionSections(overview);

  return (
    <>
      <KpiGrid
        testID="commission-kpis"
        items={[
          rialKpi(live?.commission, {
            key: 'commission',
            label: 'پورسانت تا امروز',
            icon: 'cash-multiple',
            note: 'برنامه‌های باز',
            tone: 'accent',
            hero: true,
          }),
          rialKpi(live?.netSales, { key: 'netSales', label: 'فروش خالص', icon: 'chart-line', tone: 'info' }),
          rialKpi(live?.collected, {
            key: 'collected',
            label: 'وصول‌شده',
            icon: 'wallet-outline',
            tone: 'success',
          }),
          rialKpi(lockedTotal, {
            key: 'locked',
            label: 'قفل‌شده',
            icon: 'lock-outline',
            note: 'برنامه‌های بسته',
            tone: 'neutral',
            wide: true,
          }),
        ]}
      />
      <Section testID="commission-open" title="برنامه‌های باز">
        <Lines
          prefix="commission-open"
          lines={sales}
          lookup={lookup}
          empty="امروز برنامه بازی برای شما در جریان نیست."
        />
      </Section>
      <PooledForecast />
      {supervisorLive.length + supervisorLocked.length > 0 && (
        <Section testID="commission-supervisor" title="سهم سرپرستی">
          <Lines prefix="commission-supervisor-live" lines={supervisorLive} lookup={lookup} />
          <Lines locked prefix="commission-supervisor-locked" lines={supervisorLocked} lookup={lookup} />
        </Section>
      )}
      <Section testID="commission-locked" title="نتیجه‌های قفل‌شده">
        <Lines
          locked
          prefix="commission-locked"
          lines={locked}
          lookup={lookup}
          empty="هنوز برنامه بسته‌شده‌ای ندارید."
        />
      </Section>
    </>
  );
}
