import { View } from 'react-native';

import { PERIOD_PRESETS, type PeriodPreset } from '@/core/format/periods';
import { type ChipOption, ChipGroup, useTheme } from '@/design';
import { type HomeDashboardKind, kindLabel } from '@/features/dashboards/kinds';

export interface HomeChoicesProps {
  views: HomeDashboardKind[];
  kind: HomeDashboardKind | null;
  onKind: (kind: HomeDashboardKind) => void;
  preset: PeriodPreset;
  onPreset: (preset: PeriodPreset) => void;
  /** Empty where there is nothing to choose. */
  warehouses: ChipOption<string>[];
  warehouse: string;
  onWarehouse: (warehouse: string) => void;
}

const PERIODS = PERIOD_PRESETS.map(({ preset, title }) => ({ value: preset, label: title }));

export function HomeChoices(props: HomeChoicesProps) {
  const { views, kind, onKind, preset, onPreset, warehouses, warehouse, onWarehouse } = props;
  const { space } = useTheme();
  return (
    <View style={{ gap: space[2] }}>
      {views.length > 1 && (
        <ChipGroup
          testID="home-views"
          accessibilityLabel="داشبوردها"
          options={views.map(view => ({ value: view, label: kindLabel(view) }))}
          value={kind}
          onChange={onKind}
        />
      )}
      <ChipGroup
        testID="home-period"
        accessibilityLabel="بازه زمانی"
        options={PERIODS}
        value={preset}
        onChange={onPreset}
      />
      {warehouses.length > 0 && (
        <ChipGroup
          testID="home-warehouse"
          accessibilityLabel="انبار"
          options={warehouses}
          value={warehouse}
          onChange={onWarehouse}
        />
      )}
    </View>
  );
}
