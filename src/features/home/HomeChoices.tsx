/*
 * Draws the home filters as chip groups: kind of dashboard, period and, where offered, warehouse.
 * A choice of kind is written straight to `rememberedKind`, and comes back through the `kind`
 * prop, because `useHomeChoices` reads the same store. Period and warehouse go through the
 * callbacks of that hook.
 */
import { View } from 'react-native';

import { PERIOD_PRESETS } from '@/core/format/periods';
import { ChipGroup, useTheme } from '@/design';
import { kindLabel } from '@/features/dashboards/kinds';

import { rememberedKind } from './rememberedKind';
import type { useHomeChoices } from './useHomeChoices';

/**
 * Built once, since the presets don't depend on props; the chips want `value` and `label` instead
 * of `preset` and `title`.
 */
const PERIODS = PERIOD_PRESETS.map(({ preset, title }) => ({ value: preset, label: title }));

export function HomeChoices({ views, kind, preset, onPreset, warehouse }: ReturnType<typeof useHomeChoices>) {
  const { space } = useTheme();
  return (
    <View style={{ gap: space[2] }}>
      {views.length > 1 && (
        <ChipGroup
          testID="home-views"
          accessibilityLabel="داشبوردها"
          options={views.map(view => ({ value: view, label: kindLabel(view) }))}
          value={kind}
          onChange={chosen => void rememberedKind.set(chosen)}
        />
      )}
      <ChipGroup
        testID="home-period"
        accessibilityLabel="بازه زمانی"
        options={PERIODS}
        value={preset}
        onChange={onPreset}
      />
      {warehouse.options.length > 0 && (
        <ChipGroup
          testID="home-warehouse"
          accessibilityLabel="انبار"
          options={warehouse.options}
          value={warehouse.chosen}
          onChange={warehouse.choose}
        />
      )}
    </View>
  );
}
